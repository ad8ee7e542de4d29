import {LOCATION} from '@/constants/AppConstants/LOCATION';
import type {Place} from '@/platform/integrations/places';

/** A place as those who asked for one receive it. */
export interface ChosenLocation {
  /** The whole address. */
  name: string;
  location: {lat: number; lng: number};
  city: string;
  state: string;
  country: string;
}

/** Nothing for an address that names no more than one thing. */
export function chosenLocation({address, location}: Pick<Place, 'address' | 'location'>): ChosenLocation | undefined {
  const [city, state, country = ''] = address.split(',').map(part => part.trim());
  if (state === undefined) return;
  return {name: address, location: {lat: location.latitude, lng: location.longitude}, city, state, country};
}

const {description, geometry} = LOCATION._EVERYWHERE;
export const EVERYWHERE: ChosenLocation = {name: description, city: '', state: '', country: '', ...geometry};
