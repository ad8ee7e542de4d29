type Place = [long: number, lat: number];

const MILES_PER_DEGREE = 69;

/** Near enough for a search around a town. */
export function milesBetween([long, lat]: Place, [otherLong, otherLat]: Place) {
  const width = Math.cos((lat * Math.PI) / 180);
  return Math.hypot(lat - otherLat, (long - otherLong) * width) * MILES_PER_DEGREE;
}

/** Who or what has no place is near to everybody. */
export const isNear = (one: Place | null | undefined, other: Place | null | undefined, miles: number) =>
  !one || !other || milesBetween(one, other) <= miles;
