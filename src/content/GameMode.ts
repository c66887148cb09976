/** The game modes, the current one, and checks for groups of modes. */
export class GameMode {
  static readonly TEAM_ACRADE = 10;
  static readonly TEAM_VS_PEOPLE = 11;
  static readonly TEAM_VS_CPU = 12;
  static readonly SINGLE_ACRADE = 20;
  static readonly SINGLE_VS_PEOPLE = 21;
  static readonly SINGLE_VS_CPU = 22;
  /** No screen leads to it yet. */
  static readonly CPU_VS_CPU = 23;
  static readonly SURVIVOR = 30;
  static readonly TRAINING = 40;
  static readonly LAN_VS = 50;
  static readonly LAN_TEAM_VS = 51;

  /** Online matching: 0 free, 1 by room number. */
  static SINGLE_VS_PEOPLE_TYPE = 0;
  static currentMode: number = GameMode.SINGLE_VS_CPU;

  static getTeams(): { id: number; name: string }[] {
    return [
      { id: 1, name: 'P1' },
      { id: 2, name: 'P2' },
    ];
  }

  static isTeamMode(): boolean {
    return isOneOf('TEAM_ACRADE', 'TEAM_VS_PEOPLE', 'TEAM_VS_CPU', 'LAN_TEAM_VS');
  }
  static isSingleMode(): boolean {
    return isOneOf('SINGLE_ACRADE', 'SINGLE_VS_PEOPLE', 'SINGLE_VS_CPU', 'LAN_VS');
  }
  static isVsPeople(): boolean {
    return isOneOf('TEAM_VS_PEOPLE', 'SINGLE_VS_PEOPLE', 'LAN_VS', 'LAN_TEAM_VS');
  }
  static isVsCPU(trainingCounts = true): boolean {
    return isOneOf('TEAM_VS_CPU', 'SINGLE_VS_CPU') || (trainingCounts && isOneOf('TRAINING'));
  }
  static isAcrade(): boolean {
    return isOneOf('TEAM_ACRADE', 'SINGLE_ACRADE', 'SURVIVOR');
  }
  /** True when the players fight over a connection, not at the same device. */
  static isRealPersonBattle(): boolean {
    return GameMode.isNetwork() || GameMode.isLan();
  }
  static isLan(): boolean {
    return isOneOf('LAN_VS', 'LAN_TEAM_VS');
  }
  static isNetwork(): boolean {
    return isOneOf('SINGLE_VS_PEOPLE');
  }
}

const isOneOf = (...modes: (keyof typeof GameMode)[]): boolean =>
  modes.some((mode) => GameMode[mode] === GameMode.currentMode);
