const DAY_MS = 86_400_000;

/** The device's calendar. Dates are strings like 2026-03-05, whose alphabetical order is that of the days. */
export class Time {
  static getDate(): string {
    return Time.getSevenDaysDate(0);
  }

  /** The date `days` days from today. */
  static getSevenDaysDate(days: number): string {
    const date = new Date();
    date.setDate(date.getDate() + days);
    return dateText(date);
  }

  /** The next Sunday. On a Sunday it is the one a week later. */
  static getSundayDate(): string {
    const now = new Date();
    return dateText(new Date(now.getTime() + (7 - now.getDay()) * DAY_MS));
  }

  static getDay(): number {
    return new Date().getDate();
  }

  /** Milliseconds since 1970. */
  static getTime(): number {
    return Date.now();
  }

  /** From 1 to 12. */
  static getMonth(): number {
    return new Date().getMonth() + 1;
  }

  /** From 0 for Sunday to 6 for Saturday. */
  static getDayOfWeek(): number {
    return new Date().getDay();
  }
}

const dateText = (date: Date): string =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
