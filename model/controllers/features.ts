import type {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import type {SetupGuideDataKeys} from '@/constants/SetupGuideDataKeys';
import type {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NonRealmEvent} from '@/model/entities/NonRealmEvent';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {Photo} from '@/platform/photos/types';
import type {ConnectedUser} from './user/ConnectedUser';

type UiPersistence = {key: string; value: unknown};

export type ShowWorkspace = {
  /** Of the screen that opens it. */
  componentId?: string;
  workspace: NonRealmWorkspace;
  appPath?: string;
  selectedView?: string;
  order?: string;
  isNewInquiry?: boolean;
};

/**
 * What the model's controllers set off in features that stand above them.
 * Start-up hands these over; until then they do nothing.
 */
export const features = {
  setupGuide: {
    init(_isSignedIn: boolean) {},
    onVisitDesktop() {},
    onFetchedUiPersistence(_entries: UiPersistence[]) {},
    setItemCompleted(_step: SetupGuideStepsKeys) {},
    async setSetupGuideUiPersistenceData(_key: SetupGuideDataKeys, _value: string | undefined) {},
  },
  calendar: {
    syncCalendarVisibility() {},
    checkForGoogleProviders(_userId: string) {},
    /** The days of a project are new, or have been saved. */
    invalidateEvent(_event: NonRealmEvent) {},
  },
  birthday: {
    /** Shows the card when today is the day and the member has not seen it this year. */
    greet(_entries: UiPersistence[], _user: ConnectedUser) {},
    isGreeting: () => false,
  },
  pushNotifications: {
    onStart() {},
    /** Drops the push that will tell the member what they have just done themselves. */
    ignorePushesForWorkspace(_workspaceId: string) {},
  },
  terms: {
    showTOSBlockingScreen(_text: string) {},
    showTOSWebScreen() {},
  },
  emailTemplates: {
    async initTemplateEmails(_companyId: string, _templates: RawRecord[], _isFreshCompany: boolean) {},
  },
  photos: {
    /** Resolves with what the image host says of the picture. */
    async uploadIcon(_photo: Photo, _companyId: string, _onProgress: (percentage: number) => void): Promise<RawRecord> {
      return {};
    },
  },
  rateApp: {
    onTriggerInitiated(_trigger: ERateAppTriggers) {},
  },
  projects: {
    async showWorkspaceModal(_request: ShowWorkspace) {},
  },
  files: {
    async sendFileEmailPreview(_fileId: string) {},
  },
};

type Features = typeof features;

export function configureFeatures(given: {[Name in keyof Features]?: Partial<Features[Name]>}) {
  for (const [name, functions] of Object.entries(given)) Object.assign(features[name as keyof Features], functions);
}
