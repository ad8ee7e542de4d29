/*
 * Passes the member's preferences on to the preferences store. Most are written by direct calls,
 * but locations arrive as events, which are handled only after addListeners has run.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';
import {withInstance} from '@/core/withInstance';
import {NonRealmLocation} from '@/model/entities/NonRealmLocation';
import {rootStore} from '@/stores/rootStore';

/**
 * Taken once when the module loads, so rootStore must be complete by then.
 */
const {preferencesStore} = rootStore;

export const PreferencesController = withInstance({
  addListeners() {
    AppEventBus.instance.addListener(EVENT.PREFERENCES._NAME, ({type, data}) => {
      if (type !== EVENT.PREFERENCES.TYPE._LOCATION) return;
      const [first, second] = data.coordinates;
      // The id is built from the coordinates: 10 and 20 give "10,20", so the same place has the
      // same id each time.
      preferencesStore.addIsoLocation(new NonRealmLocation({_id: `${first},${second}`, network: data}));
    });
  },

  updateCheckedVendorTypes(types: string[]) {
    preferencesStore.updateCheckedVendorTypes(types);
  },

  updateFilteredVendorTypes(types: string[]) {
    preferencesStore.updateFilteredVendorTypes(types);
  },

  updateNotificationRadius(radius: number) {
    preferencesStore.updateNotificationRadius(radius);
  },

  updateShakeAndScreenShotReports(isOn: boolean) {
    preferencesStore.updateShakeAndScreenShotReports(isOn);
  },

  /** Undefined until the member has made a choice. */
  get isShakeAndScreenShotOn() {
    return preferencesStore.isShakeAndScreenShotOn;
  },
});
