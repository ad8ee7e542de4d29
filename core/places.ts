export interface Place {
  id?: string | null;
  city?: string | null;
  state?: string | null;
  /** Both in one, as the service words it. */
  cityState?: string | null;
  lat?: number | null;
  long?: number | null;
}

/** A place as the community's posts and their feed take it. */
export const postPlace = ({city, state, lat, long}: Place) => ({
  location: {lat, lng: long},
  name: city,
  state: {value: state},
});

/** A place as a search for places answers. */
export const foundPlace = ({city, state, lat, long}: Place) => ({
  description: [city, state].filter(Boolean).join(', '),
  structured_formatting: {main_text: city},
  terms: ['', state],
  state: {value: state},
  geometry: {location: {lat, lng: long}},
});
