/** The mode being played, and what the fight asks of it. */
export class GameMode {
  static readonly TEAM_ACRADE = 10;
  static readonly TEAM_VS_PEOPLE = 11;
  static readonly TEAM_VS_CPU = 12;
  static readonly SINGLE_ACRADE = 20;
  static readonly SINGLE_VS_PEOPLE = 21;
  static readonly SINGLE_VS_CPU = 22;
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
    return GameMode.isOneOf(10, 11, 12, 51);
  }
  static isSingleMode(): boolean {
    return GameMode.isOneOf(20, 21, 22, 50);
  }
  static isVsPeople(): boolean {
    return GameMode.isOneOf(11, 21, 50, 51);
  }
  static isVsCPU(trainingCounts = true): boolean {
    return GameMode.isOneOf(12, 22) || (trainingCounts && GameMode.isOneOf(40));
  }
  static isAcrade(): boolean {
    return GameMode.isOneOf(10, 20, 30);
  }
  static isRealPersonBattle(): boolean {
    return GameMode.isOneOf(21, 50, 51);
  }
  static isLan(): boolean {
    return GameMode.isOneOf(50, 51);
  }
  static isNetwork(): boolean {
    return GameMode.isOneOf(21);
  }

  private static isOneOf(...modes: number[]): boolean {
    return modes.includes(GameMode.currentMode);
  }
}
