/*
 * Finds places for a typed text and loads the details of one place by its id. Both calls encode
 * their input for the URL and reject on an error status.
 */
import {fetchJson} from './sendRequest';
import {serviceUrl} from './serviceUrl';

export interface PlaceSuggestion {
  placeID: string;
  fullText: string;
}

export interface Place {
  placeID: string;
  address: string;
  name: string;
  state: string;
  location: {latitude: number; longitude: number};
}

export const places = {
  suggest: (text: string) => fetchJson<PlaceSuggestion[]>(`${serviceUrl('places')}?text=${encodeURIComponent(text)}`),

  details: (id: string) => fetchJson<Place>(`${serviceUrl('places')}/${encodeURIComponent(id)}`),
};
