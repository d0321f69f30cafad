let last = 0;
let shown = 0;

/** The place of something that begins now, and that will tell the clock status. */
export const takePlace = () => ++last;

/** Whether the status is newer than the shown one: loads may overtake each other, and clock events overtake them. */
export function isNewest(place: number) {
  if (place < shown) return false;
  shown = place;
  return true;
}
