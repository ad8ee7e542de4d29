import {EVENT} from '@/constants/AppConstants/EVENT';
import type {AppEvents} from '@/core/AppEvents';
import {NonRealmLocation} from '@/model/entities/NonRealmLocation';
import {rootStore} from '@/stores/rootStore';
import {BaseController} from './BaseController';

/** The one way to change the member's community preferences. */
export class PreferencesController extends BaseController {
  static readonly instance = new PreferencesController();

  private preferencesStore = rootStore.preferencesStore;

  addListeners() {
    this.addListener(EVENT.PREFERENCES._NAME, this._handlePreferencesEvent);
  }

  _handlePreferencesEvent = ({type, data}: AppEvents[typeof EVENT.PREFERENCES._NAME]) => {
    if (type !== EVENT.PREFERENCES.TYPE._LOCATION) return;
    const [first, second] = data.coordinates;
    this.preferencesStore.addIsoLocation(new NonRealmLocation({_id: `${first},${second}`, network: data}));
  };

  updateCheckedVendorTypes(types: string[]) {
    this.preferencesStore.updateCheckedVendorTypes(types);
  }

  updateFilteredVendorTypes(types: string[]) {
    this.preferencesStore.updateFilteredVendorTypes(types);
  }

  updateNotificationRadius(radius: number) {
    this.preferencesStore.updateNotificationRadius(radius);
  }

  updateShakeAndScreenShotReports(isOn: boolean) {
    this.preferencesStore.updateShakeAndScreenShotReports(isOn);
  }

  /** Unset until the member has answered. */
  get isShakeAndScreenShotOn() {
    return this.preferencesStore.isShakeAndScreenShotOn;
  }
}
