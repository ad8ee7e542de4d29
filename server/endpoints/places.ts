/**
 * Builds a fixed list of Californian addresses and American cities, each with an id, a full
 * address and coordinates. The id is the name in lower case with every run of other characters
 * turned into a hyphen, so "12 Juniper Lane, Sausalito" becomes "12-juniper-lane-sausalito". The
 * state isn't part of the id, so names must stay unique across states.
 */
const place = (name: string, state: string, latitude: number, longitude: number) => ({
  placeID: name.toLowerCase().replace(/\W+/g, '-'),
  name,
  state,
  address: `${name}, ${state}, USA`,
  location: {latitude, longitude},
});

/** The towns and addresses that the stand-in for the places service knows. */
export const places = [
  place('12 Juniper Lane, Sausalito', 'CA', 37.859, -122.485),
  place('400 Orchard Road, Napa', 'CA', 38.297, -122.287),
  place('88 Harbor Street, Oakland', 'CA', 37.804, -122.271),
  place('Atlanta', 'GA', 33.749, -84.388),
  place('Austin', 'TX', 30.267, -97.743),
  place('Berkeley', 'CA', 37.871, -122.273),
  place('Boston', 'MA', 42.36, -71.059),
  place('Chicago', 'IL', 41.878, -87.63),
  place('Denver', 'CO', 39.739, -104.99),
  place('Los Angeles', 'CA', 34.052, -118.244),
  place('Miami', 'FL', 25.762, -80.192),
  place('Napa', 'CA', 38.297, -122.287),
  place('Nashville', 'TN', 36.163, -86.782),
  place('New Orleans', 'LA', 29.951, -90.072),
  place('New York', 'NY', 40.713, -74.006),
  place('Oakland', 'CA', 37.804, -122.271),
  place('Portland', 'OR', 45.515, -122.678),
  place('San Diego', 'CA', 32.716, -117.161),
  place('San Francisco', 'CA', 37.775, -122.419),
  place('San Jose', 'CA', 37.338, -121.886),
  place('Santa Rosa', 'CA', 38.44, -122.714),
  place('Sausalito', 'CA', 37.859, -122.485),
  place('Seattle', 'WA', 47.606, -122.332),
];
