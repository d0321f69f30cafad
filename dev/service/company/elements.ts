const numbers = (firstId: number, count: number) =>
  Array.from({ length: count }, (_, value) => ({
    id: firstId + value,
    value: String(value),
    name: String(value).padStart(2, '0'),
  }));

/** The choices for fields in forms, by kind. Hours from 24 on are on the next day. */
export const elements = { hour_working: numbers(300, 48), minute_working: numbers(400, 60) };

export const elementOf = (kind: keyof typeof elements, id: unknown) =>
  elements[kind].find(element => element.id === Number(id));

export const elementAt = (kind: keyof typeof elements, value: number) => elements[kind][value];
