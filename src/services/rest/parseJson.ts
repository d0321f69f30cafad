const DATE_TIME = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?(Z|[+-][\d:]+)?$/;

function reviveDate(_: string, value: unknown) {
  if (typeof value !== 'string' || !DATE_TIME.test(value)) return value;
  const date = new Date(value);
  return Number.isNaN(date.getTime()) ? value : date;
}

/** Turns date-times with a "T" into dates. The service's own "YYYY-MM-DD HH:mm:ss" stays text. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text, reviveDate);
  } catch {
    throw new Error('JSON content could not be parsed');
  }
}
