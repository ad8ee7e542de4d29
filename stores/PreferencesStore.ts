/*
 * Holds the member's recent places, vendor type filters, notification radius and shake setting.
 * Adding a place updates the list and the id of the last choice together, and the readers look
 * that id up in the list and convert what they find with the helpers for places.
 */
import {makeAutoObservable} from 'mobx';
import {LOCATION} from '@/constants/AppConstants/LOCATION';
import {foundPlace, type Place, postPlace} from '@/core/places';
import type {Kept} from './persistence';
import {reset} from './reset';

type VendorType = {value: string};

const MAX_PLACES = 5;
/**
 * Added when the list is read, so it takes up none of the five places.
 */
const EVERYWHERE = {...LOCATION._EVERYWHERE, terms: '', state: ''};

const valuesOf = (types: readonly string[]): VendorType[] => types.map(value => ({value}));

export class PreferencesStore {
  static readonly kept: Kept<PreferencesStore> = [
    'isoLocations',
    'lastSetLocationId',
    'notificationRadius',
    'isShakeAndScreenShotOn',
    'checkedVendorTypes',
    'filteredVendorTypes',
  ];

  /** The places that the member has chosen recently, the newest first. */
  isoLocations: readonly Place[] = [];
  lastSetLocationId?: string | null = undefined;
  /** In miles. */
  notificationRadius?: number = undefined;
  /** `undefined` until the member has chosen. */
  isShakeAndScreenShotOn?: boolean = undefined;
  checkedVendorTypes: readonly VendorType[] = [];
  filteredVendorTypes: readonly VendorType[] = [];

  constructor() {
    // With `deep` off, MobX tracks the assignment of a field but not changes inside its value. A
    // list must therefore be replaced, as pushing to it would not notify observers.
    makeAutoObservable(this, {}, {deep: false});
  }

  get _lastSetLocation() {
    // Null if no held place has the stored id, and `getLastSetLocation` then returns undefined.
    return this.isoLocations.find(({id}) => id === this.lastSetLocationId) ?? null;
  }

  getUserLocations(includeEverywhere: boolean) {
    const places = this.isoLocations.map(foundPlace);
    return includeEverywhere ? [EVERYWHERE, ...places] : places;
  }

  /** New posts and the feed use the same place. */
  getLastSetLocation(_use: 'iso' | 'feed') {
    return this._lastSetLocation ? postPlace(this._lastSetLocation) : undefined;
  }

  addIsoLocation({id, state, city, cityState, lat, long}: Place) {
    // Taking the place out first keeps its id unique. Choosing C again from F, E, D, C, B leaves
    // F, E, D, B, and all four still fit behind C.
    const others = this.isoLocations.filter(place => place.id !== id);
    this.isoLocations = [{id, state, city, cityState, lat, long}, ...others.slice(0, MAX_PLACES - 1)];
    this.lastSetLocationId = id;
  }

  updateCheckedVendorTypes(types: readonly string[]) {
    this.checkedVendorTypes = valuesOf(types);
  }

  updateFilteredVendorTypes(types: readonly string[]) {
    this.filteredVendorTypes = valuesOf(types);
  }

  updateNotificationRadius(radius: number) {
    this.notificationRadius = radius;
  }

  updateShakeAndScreenShotReports(isOn: boolean) {
    this.isShakeAndScreenShotOn = isOn;
  }

  dispose() {
    reset(this, {keep: ['isShakeAndScreenShotOn']});
  }
}
