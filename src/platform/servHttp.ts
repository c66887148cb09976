import { Http } from '../engine/Http';
import { Store } from '../engine/Store';
import { Login } from './Login';
import { sdkConfig } from './sdkConfig';

const RESULTS = 'pve_result_times';

/** The makers' server. Without one nobody is told, and nothing answers. */
export class servHttp {
  /** Counts what is played. Nobody waits for an answer. */
  static visit(type: string, value = 0): void {
    void servHttp.ask({ visit_type: type, value });
  }

  /** A match has ended for whoever plays here. */
  static visitResult(won: boolean): void {
    servHttp.visit(won ? 'pve_success' : 'pve_failor');
    Store.set(RESULTS, String(Number(Store.get(RESULTS) ?? 0) + 1));
  }

  /** Where adverts may stand, as `sdk` reads it. */
  static adverts(): Promise<string | null> {
    return servHttp.ask({ scene: Login.sceneID });
  }

  /** A letter from the player; nothing when it has not arrived. */
  static async write(content: string): Promise<string | null> {
    if (!sdkConfig.server) return null;
    return Http.post(`${sdkConfig.server}/serv/recommend_post.php`, signed({ content }));
  }

  private static async ask(what: Readonly<Record<string, string | number>>): Promise<string | null> {
    return sdkConfig.server ? Http.get(`${sdkConfig.server}/tt.php?${signed({ ad: 1, ...what })}`) : null;
  }
}

/** A request says who asks. */
function signed(what: Readonly<Record<string, string | number>>): string {
  const { channel, version } = sdkConfig;
  const request = { ...what, file: 'ad_fighter', channel, openid: Login.openid, version };
  return new URLSearchParams(Object.entries(request).map(([key, value]) => [key, String(value)])).toString();
}
