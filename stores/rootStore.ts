/*
 * Builds the object through which the app reaches its stores, and does the work that concerns them
 * together. Reading a store by its name creates it on first use and keeps it in `made`. Until
 * `hydrateStores` is called, a new store starts with its defaults. That call restores the stores
 * already made, and from then on a store is restored as soon as it is created. One shared instance
 * goes to `StoreAccess` and the React context.
 */
import {reaction, runInAction} from 'mobx';
import {createContext, useContext} from 'react';
import {Log} from '@/core/Log';
import {StoreAccess} from '@/core/StoreAccess';
import {storage} from '@/platform/storage';
import {AlternateOnboardingStore} from './AlternateOnboardingStore';
import {ApiKeyStore} from './ApiKeyStore';
import {BrandingStore} from './BrandingStore';
import {CalendarStore} from './CalendarStore';
import {ClientWorkspaceStore} from './ClientWorkspaceStore';
import {ColorsStore} from './ColorsStore';
import {CompanyStore} from './CompanyStore';
import {ContentStore} from './ContentStore';
import {CountStore} from './CountStore';
import {DeepLinkingStore} from './DeepLinkingStore';
import {DevSettingsStore} from './DevSettingsStore';
import {DiscountStore} from './DiscountStore';
import {EditLinkStore} from './EditLinkStore';
import {FeatureFlagStore} from './FeatureFlagStore';
import {FinanceStore} from './FinanceStore';
import {FlowStore} from './FlowStore';
import {FlowTemplates} from './FlowTemplates';
import {InquiryStore} from './InquiryStore';
import {InvoicePaymentsScheduleStore} from './InvoicePaymentsScheduleStore';
import {LeadFormsStore} from './LeadFormsStore';
import {LoginStore} from './LoginStore';
import {NotificationsStore} from './NotificationsStore';
import {PersistenceStore} from './PersistenceStore';
import {PipelineStagesStore} from './PipelineStagesStore';
import {PreferencesStore} from './PreferencesStore';
import {ProjectsStore} from './ProjectsStore';
import {hydrate} from './persistence';
import {RateAppStore} from './RateAppStore';
import {RateMeStore} from './RateMeStore';
import {ReusableSmartFileTemplatesStore} from './ReusableSmartFileTemplatesStore';
import {reset} from './reset';
import {SessionStore} from './SessionStore';
import {SettingsStore} from './SettingsStore';
import {SetupGuideStore} from './SetupGuideStore';
import {SmartFileBuilderStore} from './SmartFileBuilderStore';
import {TaxStore} from './TaxStore';
import {TimeTrackStore} from './TimeTrackStore';
import {UserStore} from './UserStore';
import {WebviewStore} from './WebviewStore';

/**
 * The names become the properties of the root store, and a logout goes through the stores in this
 * order.
 */
const STORES = {
  brandingStore: BrandingStore,
  alternateOnboardingStore: AlternateOnboardingStore,
  loginStore: LoginStore,
  sessionStore: SessionStore,
  settingsStore: SettingsStore,
  deepLinkingStore: DeepLinkingStore,
  flowStore: FlowStore,
  countStore: CountStore,
  webviewStore: WebviewStore,
  pipelineStagesStore: PipelineStagesStore,
  preferencesStore: PreferencesStore,
  editLinkStore: EditLinkStore,
  discountStore: DiscountStore,
  taxStore: TaxStore,
  calendarStore: CalendarStore,
  timeTrackStore: TimeTrackStore,
  userStore: UserStore,
  rateMeStore: RateMeStore,
  rateAppStore: RateAppStore,
  featureFlagStore: FeatureFlagStore,
  devSettingsStore: DevSettingsStore,
  flowTemplatesStore: FlowTemplates,
  leadForms: LeadFormsStore,
  colorsStore: ColorsStore,
  companyStore: CompanyStore,
  reusableSmartFileTemplatesStore: ReusableSmartFileTemplatesStore,
  apiKeyStore: ApiKeyStore,
  invoicePaymentsScheduleStore: InvoicePaymentsScheduleStore,
  smartFileBuilderStore: SmartFileBuilderStore,
  notificationsStore: NotificationsStore,
  projectsStore: ProjectsStore,
  inquiryStore: InquiryStore,
  clientWorkspaceStore: ClientWorkspaceStore,
  setupGuideStore: SetupGuideStore,
  financeStore: FinanceStore,
  contentStore: ContentStore,
  persistenceStore: PersistenceStore,
};

/** The stores that are saved on the device, with their keys in the storage. */
const SNAPSHOTS: {readonly [name: string]: string} = {
  pipelineStagesStore: 'PipelineStagesStore',
  timeTrackStore: 'TimeTrackStore',
  preferencesStore: 'PreferencesStore',
  calendarStore: 'CalendarStore',
  userStore: 'UserStore',
  rateMeStore: 'RateMeStore',
  countStore: 'CountStore',
  featureFlagStore: 'FeatureFlagStore',
  colorsStore: 'ColorsStore',
  apiKeyStore: 'ApiKeyStore',
  companyStore: 'CompanyStore',
  devSettingsStore: 'DevSettingsStore',
  loginStore: 'LoginStore',
} satisfies {[Name in StoreName as (typeof STORES)[Name] extends {readonly kept: unknown} ? Name : never]: string};

/**
 * `satisfies` above uses this type: a class with a static `kept` doesn't compile without a key in
 * `SNAPSHOTS`.
 */
type StoreName = keyof typeof STORES;
type Stores = {readonly [Name in StoreName]: InstanceType<(typeof STORES)[Name]>};

export type RootStore = Stores & {
  /** A store that can't be read keeps its default values, and the others are still restored. */
  hydrateStores(): Promise<void>;
  /** Resets all stores except those that have `belongsToDevice`. */
  logout(): Promise<void>;
  /** Calls `tell` now and whenever the value changes. Returns a function that stops this. */
  follow<Value>(read: (stores: RootStore) => Value, tell: (value: Value) => void): () => void;
};

/**
 * The error ends here, so the getter that creates a store still returns it. By then `hydrate` has
 * already started saving.
 */
function restore(name: string, store: object) {
  if (!(name in SNAPSHOTS)) return;
  try {
    hydrate(SNAPSHOTS[name], store);
  } catch (error) {
    Log.error(`${SNAPSHOTS[name]} could not be restored`, error);
  }
}

/**
 * Asks only if the static property exists, so even `belongsToDevice = false` would count.
 */
const belongsToDevice = (store: object) => 'belongsToDevice' in store.constructor;

function hasSnapshot(name: string) {
  try {
    return name in SNAPSHOTS && storage.getItem(SNAPSHOTS[name]) !== null;
  } catch {
    return false;
  }
}

/** Each store is created when it is first used, so that the app starts faster. */
export function createRootStore(): RootStore {
  const made = new Map<StoreName, Stores[StoreName]>();
  let isRestoring = false;

  function get(name: StoreName) {
    const known = made.get(name);
    if (known) return known;
    const store = new STORES[name]();
    // The store is known before it is restored, so reading it by name during the restore doesn't
    // create a second one.
    made.set(name, store);
    if (isRestoring) restore(name, store);
    return store;
  }

  const names = Object.keys(STORES) as StoreName[];
  const stores: Omit<RootStore, StoreName> = {
    async hydrateStores() {
      isRestoring = true;
      for (const [name, store] of made) restore(name, store);
    },

    async logout() {
      // A store that is neither made nor saved has nothing to reset. A saved one must be created
      // even if nobody has used it: it is restored, and its reset then replaces the snapshot.
      // Otherwise the next start would bring back the earlier member's values.
      const used = names.filter(name => made.has(name) || hasSnapshot(name));
      // In one action, so that no reaction sees some stores reset and others not.
      runInAction(() => {
        for (const store of used.map(get)) {
          // A store with `dispose` decides itself what to clear. The webview store, for example,
          // keeps its list of screens.
          if ('dispose' in store) store.dispose();
          else if (!belongsToDevice(store)) reset(store);
        }
      });
    },

    // Results are compared by identity, so a `read` that builds a new object calls `tell` after
    // each change it depends on, even if the contents are equal.
    follow: (read, tell) => reaction(() => read(rootStore), tell, {fireImmediately: true}),
  };
  const rootStore = stores as RootStore;
  // Defining the getters creates no store, but spreading the root store would read them all and
  // create every one.
  for (const name of names) Object.defineProperty(stores, name, {enumerable: true, get: () => get(name)});
  return rootStore;
}

export const rootStore = createRootStore();
StoreAccess.set(rootStore);

/**
 * As the default value, the shared instance also reaches components without a provider.
 */
export const RootStoreContext = createContext(rootStore);

export const useRootStore = () => useContext(RootStoreContext);
