import type { TeamVO } from './TeamVO';

/** The sides of a fight, by id, and as a list in the order of their ids. */
export class TeamMap {
  teams: TeamVO[] = [];
  private readonly byId = new Map<number, TeamVO>();

  clear(): void {
    this.byId.clear();
  }

  add(team: TeamVO): void {
    this.byId.set(team.id, team);
    this.refreshTeams();
  }

  remove(team: TeamVO): void {
    this.byId.delete(team.id);
    this.refreshTeams();
  }

  getTeam(id: number): TeamVO | null {
    return this.byId.get(id) ?? null;
  }

  getOtherTeams(id: number): TeamVO[] {
    return this.teams.filter((team) => team.id !== id);
  }

  refreshTeams(): void {
    this.teams = [...this.byId.values()].sort((a, b) => a.id - b.id);
  }
}
