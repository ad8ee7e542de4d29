/*
 * Holds the place from a user's profile and formats it for display. The fields are read from paths
 * below `network`, so an update has to wrap the profile under that key, as `updateLocation` does.
 */
import {foundPlace, postPlace} from '@/core/places';
import {entityWith} from './base/entityWith';
import {always, whenNotNull, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';

/**
 * Empty texts are skipped, but a coordinate may be 0 and is skipped only when null or missing.
 */
export class NonRealmLocation extends entityWith({
  id: always<string>(),
  state: whenTruthy<string>({from: 'network.state.value'}),
  city: whenTruthy<string>({from: 'network.city'}),
  cityState: whenTruthy<string>({from: 'network.cityState'}),
  // The server gives the longitude first.
  long: whenNotNull<number>({from: 'network.coordinates.0'}),
  lat: whenNotNull<number>({from: 'network.coordinates.1'}),
}) {
  static readonly schema = {
    name: 'NonRealmLocation',
    primaryKey: 'id',
    properties: {
      id: 'string',
      state: 'string?',
      city: 'string?',
      cityState: 'string?',
      lat: 'double?',
      long: 'double?',
    },
  } as const;

  /** Fields that are missing in the profile stay as they are. */
  static updateLocation(location: NonRealmLocation, network?: RawRecord | null) {
    // The current id is sent along, so that the record has a value for the `id` field.
    if (network) location.updateFromRawData({id: location.id, network});
  }

  getLocationStr() {
    // For Austin and TX this gives "Austin, TX", even if `cityState` has another text.
    if (this.city && this.state) return `${this.city}, ${this.state}`;
    return this.cityState || this.city || this.state || null;
  }

  getLocationFormatted() {
    return foundPlace(this);
  }

  getLocationFormattedForFeed() {
    return postPlace(this);
  }

  getLocationFormattedForIso() {
    return postPlace(this);
  }
}
