/** Sends requests to servers outside of the game. Returns null if a request fails. */
export class Http {
  static get(url: string): Promise<string | null> {
    return Http.send(url);
  }

  static post(url: string, body: string, type = 'application/x-www-form-urlencoded'): Promise<string | null> {
    return Http.send(url, { method: 'POST', body, headers: { 'Content-Type': type } });
  }

  private static async send(url: string, request?: RequestInit): Promise<string | null> {
    try {
      const response = await fetch(url, request);
      return response.ok ? await response.text() : null;
    } catch {
      return null;
    }
  }
}
