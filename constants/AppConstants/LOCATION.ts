/**
 * Stands for "All Locations" in the shape of a place result. Latitude and longitude -1 are a
 * marker but also a valid point on the map, so check for this value before using the coordinates.
 */
export const LOCATION = {
  _EVERYWHERE: {
    description: 'All Locations',
    geometry: {
      location: {
        lat: -1,
        lng: -1,
      },
    },
  },
} as const;
