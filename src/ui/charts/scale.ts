const TICKS = 6;
const roundSteps = [1, 2, 5, 10];

/** Round numbers at equal distances, from 0 to at least the highest value. */
export function ticksTo(highest: number): readonly number[] {
  const wanted = Math.max(1, highest / TICKS);
  const power = 10 ** Math.floor(Math.log10(wanted));
  const step = power * (roundSteps.find(round => round * power >= wanted) ?? 10);
  return Array.from({ length: Math.max(1, Math.ceil(highest / step)) + 1 }, (_, at) => at * step);
}

/** How many labels share the room of one, so that they don't collide. */
export const labelsPerText = (unit: number, room: number) =>
  [1, 2, 5, 10, 20, 50].find(count => count * unit >= room) ?? 100;
