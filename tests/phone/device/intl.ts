/**
 * Phones take these from the system, and the engine's own build for Linux has none. Only what the app asks for is
 * here: whole numbers in its two languages, and clocks in other zones, without any summer time.
 */
const OWN = 'Asia/Ho_Chi_Minh';

class DateTimeFormat {
  private readonly ahead: number;
  constructor(_?: string, { timeZone = OWN }: { readonly timeZone?: string } = {}) {
    const ahead = ZONES[timeZone];
    if (ahead === undefined) throw new RangeError(`Invalid time zone specified: ${timeZone}`);
    this.ahead = ahead;
  }
  format(instant: number) {
    const at = new Date(Number(instant) + this.ahead * 60_000);
    const day = `${at.getUTCMonth() + 1}/${at.getUTCDate()}/${at.getUTCFullYear()}`;
    return `${day}, ${at.getUTCHours()}:${at.getUTCMinutes()}`;
  }
  resolvedOptions() {
    return { timeZone: OWN };
  }
}

class NumberFormat {
  constructor(private readonly locale = 'en') {}
  format(value: number) {
    return String(value).replace(/\B(?=(\d{3})+$)/g, this.locale === 'vi' ? '.' : ',');
  }
}

/** Also called without `new`. */
function toFormat(locale?: string, options?: object) {
  return new DateTimeFormat(locale, options);
}

// Node has the real ones, which then must show the same.
if (!('Intl' in globalThis)) {
  Object.assign(globalThis, { Intl: { DateTimeFormat: toFormat, NumberFormat } });
  Object.assign(Date.prototype, {
    toLocaleString(this: Date, _: string, { timeZone = OWN }: { readonly timeZone?: string } = {}) {
      const clock = new Date(this.getTime() + (ZONES[timeZone] ?? Number.NaN) * 60_000);
      return clock.toISOString().slice(0, 19).replace('T', ' ');
    },
  });
  Object.assign(Number.prototype, {
    toLocaleString(this: number, locale?: string) {
      return new NumberFormat(locale).format(Number(this));
    },
  });
}
