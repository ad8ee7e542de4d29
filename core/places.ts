export interface Place {
  id?: string | null;
  city?: string | null;
  state?: string | null;
  cityState?: string | null;
  lat?: number | null;
  long?: number | null;
}

/** Converts a place to the format of posts in the community. */
export const postPlace = ({city, state, lat, long}: Place) => ({
  location: {lat, lng: long},
  name: city,
  state: {value: state},
});

/** Converts a place to the format of the results of a search for places. */
export const foundPlace = ({city, state, lat, long}: Place) => ({
  description: [city, state].filter(Boolean).join(', '),
  structured_formatting: {main_text: city},
  terms: ['', state],
  state: {value: state},
  geometry: {location: {lat, lng: long}},
});
