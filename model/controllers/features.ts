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
  /** The id of the screen that opens the project. */
  componentId?: string;
  workspace: NonRealmWorkspace;
  appPath?: string;
  selectedView?: string;
  order?: string;
  isNewInquiry?: boolean;
};

/** Functions that the controllers call, but can't import. They do nothing until `configureFeatures` sets them. */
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
    /** Called when the dates of a project are new or were saved. */
    invalidateEvent(_event: NonRealmEvent) {},
  },
  birthday: {
    /** Shows the birthday card on the member's birthday, unless the member has already seen it this year. */
    greet(_entries: UiPersistence[], _user: ConnectedUser) {},
    isGreeting: () => false,
  },
  pushNotifications: {
    onStart() {},
    /** Ignores the next push message about a project, because it's about the member's own change. */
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
    /** Resolves with the data of the uploaded image from the image host. */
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
