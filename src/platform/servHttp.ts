import { Http } from '../engine/Http';
import { Store } from '../engine/Store';
import { Login } from './Login';
import { sdkConfig } from './sdkConfig';

const RESULTS = 'pve_result_times';

/** Counts what is played, for the makers. Nobody waits for an answer, and without a server nobody is told. */
export class servHttp {
  /** Where the counting server stands; empty for none. */
  static address = '';

  static visit(type: string, value = 0): void {
    if (!servHttp.address) return;
    const query = new URLSearchParams({
      ad: '1',
      visit_type: type,
      channel: sdkConfig.channel,
      openid: Login.openid,
      version: String(sdkConfig.version),
      value: String(value),
    });
    void Http.get(`${servHttp.address}/tt.php?${query}`);
  }

  /** A match has ended for whoever plays here. */
  static visitResult(won: boolean): void {
    servHttp.visit(won ? 'pve_success' : 'pve_failor');
    Store.set(RESULTS, String(Number(Store.get(RESULTS) ?? 0) + 1));
  }
}
