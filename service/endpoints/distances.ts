const MILES_PER_DEGREE = 69;

/** Near enough for a search around a town. */
export function milesBetween([long, lat]: [number, number], [otherLong, otherLat]: [number, number]) {
  const width = Math.cos((lat * Math.PI) / 180);
  return Math.hypot(lat - otherLat, (long - otherLong) * width) * MILES_PER_DEGREE;
}

type Place = [long: number, lat: number] | null;
/** Who or what has no place is near to everybody. */
export const isNear = (one: Place | undefined, other: Place | undefined, miles: number) =>
  !one || !other || milesBetween(one, other) <= miles;
