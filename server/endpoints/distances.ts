type Place = [long: number, lat: number];

const MILES_PER_DEGREE = 69;

/** An approximate distance, which is good enough for a search around a town. */
export function milesBetween([long, lat]: Place, [otherLong, otherLat]: Place) {
  const width = Math.cos((lat * Math.PI) / 180);
  return Math.hypot(lat - otherLat, (long - otherLong) * width) * MILES_PER_DEGREE;
}

/** Members and posts without a place are near everyone. */
export const isNear = (one: Place | null | undefined, other: Place | null | undefined, miles: number) =>
  !one || !other || milesBetween(one, other) <= miles;
