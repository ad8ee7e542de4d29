import {LOCATION} from '@/constants/AppConstants/LOCATION';
import type {Place} from '@/platform/integrations/places';

export interface ChosenLocation {
  /** The whole address. */
  name: string;
  location: {lat: number; lng: number};
  city: string;
  state: string;
  country: string;
}

/** Returns undefined if the address has only one part, such as a country. */
export function chosenLocation({address, location}: Pick<Place, 'address' | 'location'>): ChosenLocation | undefined {
  const [city, state, country = ''] = address.split(',').map(part => part.trim());
  if (state === undefined) return;
  return {name: address, location: {lat: location.latitude, lng: location.longitude}, city, state, country};
}

const {description, geometry} = LOCATION._EVERYWHERE;
export const EVERYWHERE: ChosenLocation = {name: description, city: '', state: '', country: '', ...geometry};
