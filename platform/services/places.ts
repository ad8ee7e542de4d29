/*
 * Asks the places service for suggestions to a text, then for the details of one place by its id.
 */
import {askForJson} from './ask';
import {serviceAddress} from './serviceAddress';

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

/** Looks up addresses while a member types. */
export const places = {
  // Encoding keeps the text in one parameter: 'A & B' becomes 'A%20%26%20B'.
  suggest: (text: string) =>
    askForJson<PlaceSuggestion[]>(`${serviceAddress('places')}?text=${encodeURIComponent(text)}`),

  details: (id: string) => askForJson<Place>(`${serviceAddress('places')}/${encodeURIComponent(id)}`),
};
