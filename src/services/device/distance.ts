/** A degree has 60 nautical miles, each of 1.1515 statute miles. */
const KM_PER_DEGREE = 60 * 1.1515 * 1.609344;
const DEGREE = Math.PI / 180;

/** Kilometres between two points on the earth, given in degrees. */
export function distance(latitude1: number, longitude1: number, latitude2: number, longitude2: number) {
  if (latitude1 === latitude2 && longitude1 === longitude2) return 0;
  const from = latitude1 * DEGREE;
  const to = latitude2 * DEGREE;
  const turn = (longitude1 - longitude2) * DEGREE;
  const cosine = Math.sin(from) * Math.sin(to) + Math.cos(from) * Math.cos(to) * Math.cos(turn);
  return (Math.acos(Math.min(cosine, 1)) / DEGREE) * KM_PER_DEGREE;
}
