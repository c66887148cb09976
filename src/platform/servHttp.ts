import { Http } from '../engine/Http';
import { Store } from '../engine/Store';
import { Login } from './Login';
import { sdkConfig } from './sdkConfig';

const RESULT_COUNT_KEY = 'pve_result_times';

/** Requests to the makers' server. If it has no address, nothing is sent and the answers are null. */
export class servHttp {
  /** Reports an event for the statistics. Doesn't wait for an answer. */
  static visit(type: string, value = 0): void {
    void servHttp.ask({ visit_type: type, value });
  }

  /** Reports the result of this player's match, and counts it on the device. */
  static visitResult(won: boolean): void {
    servHttp.visit(won ? 'pve_success' : 'pve_failor');
    Store.set(RESULT_COUNT_KEY, String(Number(Store.get(RESULT_COUNT_KEY) ?? 0) + 1));
  }

  /** Returns where adverts may be shown, in the form that `sdk` reads. */
  static adverts(): Promise<string | null> {
    return servHttp.ask({ scene: Login.sceneID });
  }

  /** Sends the player's feedback. Returns null if it has not arrived. */
  static async write(content: string): Promise<string | null> {
    if (!sdkConfig.server) return null;
    return Http.post(`${sdkConfig.server}/serv/recommend_post.php`, signed({ content }));
  }

  private static async ask(what: Readonly<Record<string, string | number>>): Promise<string | null> {
    return sdkConfig.server ? Http.get(`${sdkConfig.server}/tt.php?${signed({ ad: 1, ...what })}`) : null;
  }
}

/** Encodes a request, and adds the player's id, the edition and the version. */
function signed(what: Readonly<Record<string, string | number>>): string {
  const { channel, version } = sdkConfig;
  const request = { ...what, file: 'ad_fighter', channel, openid: Login.openid, version };
  return new URLSearchParams(Object.entries(request).map(([key, value]) => [key, String(value)])).toString();
}
