import {EVENT} from '@/constants/AppConstants/EVENT';
import type {ChosenLocation} from '@/controllers/Projects/chosenLocation';
import {AppEventBus} from '@/core/AppEventBus';
import {Log} from '@/core/Log';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {OpportunitiesController} from './OpportunitiesController';

export async function saveOwnLocation(place: ChosenLocation) {
  const {city, state, location} = place;
  try {
    await OpportunitiesController.updateUser({coordinates: [location.lng, location.lat], city: place.name, state});
    const rawLocation = {city, state, lat: location.lat, long: location.lng};
    void AppEventBus.asyncEmit(EVENT.COMMUNITY._USER_LOCATION_HAS_BEEN_CHANGED, {rawLocation});
  } catch (error) {
    Log.log('The location was not saved', error);
    notifyFailure(error, 'Your location could not be saved', () => saveOwnLocation(place));
  }
}
