import {runInAction} from 'mobx';
import {createContext, useContext} from 'react';
import {Log} from '@/core/Log';
import {AlternateOnboardingStore} from './AlternateOnboardingStore';
import {ApiKeyStore} from './ApiKeyStore';
import {BrandingStore} from './BrandingStore';
import {BuilderActionSheetsStore} from './BuilderActionSheetsStore';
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
import {SessionStore} from './SessionStore';
import {SettingsStore} from './SettingsStore';
import {SetupGuideStore} from './SetupGuideStore';
import {SmartFileBuilderStore} from './SmartFileBuilderStore';
import {TaxStore} from './TaxStore';
import {TimeTrackStore} from './TimeTrackStore';
import {UserStore} from './UserStore';
import {WebviewStore} from './WebviewStore';

/** Every store that the app shares. Made with the process and never replaced. */
export class RootStore {
  readonly brandingStore = new BrandingStore();
  readonly alternateOnboardingStore = new AlternateOnboardingStore();
  readonly loginStore = new LoginStore();
  readonly sessionStore = new SessionStore();
  readonly settingsStore = new SettingsStore();
  readonly deepLinkingStore = new DeepLinkingStore();
  readonly flowStore = new FlowStore();
  readonly countStore = new CountStore();
  readonly webviewStore = new WebviewStore();
  readonly pipelineStagesStore = new PipelineStagesStore();
  readonly preferencesStore = new PreferencesStore();
  readonly editLinkStore = new EditLinkStore();
  readonly discountStore = new DiscountStore();
  readonly taxStore = new TaxStore();
  readonly calendarStore = new CalendarStore();
  readonly timeTrackStore = new TimeTrackStore();
  readonly userStore = new UserStore();
  readonly rateMeStore = new RateMeStore();
  readonly rateAppStore = new RateAppStore();
  readonly featureFlagStore = new FeatureFlagStore();
  readonly devSettingsStore = new DevSettingsStore();
  readonly flowTemplatesStore = new FlowTemplates();
  readonly leadForms = new LeadFormsStore();
  readonly colorsStore = new ColorsStore();
  readonly companyStore = new CompanyStore();
  readonly reusableSmartFileTemplatesStore = new ReusableSmartFileTemplatesStore();
  readonly apiKeyStore = new ApiKeyStore();
  readonly builderActionSheetsStore = new BuilderActionSheetsStore();
  readonly invoicePaymentsScheduleStore = new InvoicePaymentsScheduleStore();
  readonly smartFileBuilderStore = new SmartFileBuilderStore();
  readonly notificationsStore = new NotificationsStore();
  readonly projectsStore = new ProjectsStore();
  readonly inquiryStore = new InquiryStore();
  readonly clientWorkspaceStore = new ClientWorkspaceStore();
  readonly setupGuideStore = new SetupGuideStore();
  readonly financeStore = new FinanceStore();
  readonly contentStore = new ContentStore();
  readonly persistenceStore = new PersistenceStore();

  /** Brings back the stores that outlive the process. One that cannot be read keeps its defaults and stops no other. */
  readonly hydrateStores = async () => {
    for (const [key, name] of Object.entries(SNAPSHOTS)) {
      try {
        hydrate(key, this[name]);
      } catch (error) {
        Log.error(`${key} could not be restored`, error);
      }
    }
  };

  /** Empties the stores that belong to the member. The others, and what these keep, are the device's. */
  readonly logout = async () => {
    runInAction(() => {
      for (const store of Object.values(this)) store.dispose?.();
    });
  };
}

/** The stores that outlive the process, by the keys of their snapshots. */
const SNAPSHOTS = {
  PipelineStagesStore: 'pipelineStagesStore',
  TimeTrackStore: 'timeTrackStore',
  PreferencesStore: 'preferencesStore',
  CalendarStore: 'calendarStore',
  UserStore: 'userStore',
  RateMeStore: 'rateMeStore',
  CountStore: 'countStore',
  FeatureFlagStore: 'featureFlagStore',
  ColorsStore: 'colorsStore',
  ApiKeyStore: 'apiKeyStore',
  CompanyStore: 'companyStore',
  DevSettingsStore: 'devSettingsStore',
  LoginStore: 'loginStore',
} satisfies Record<string, keyof RootStore>;

export const rootStore = new RootStore();

export const RootStoreContext = createContext(rootStore);

export const useRootStore = () => useContext(RootStoreContext);
