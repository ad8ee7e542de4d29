import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {ConnectedUser} from './user/ConnectedUser';

type UiPersistence = {key: string; value: unknown};

type PhotoUpload = {
  images: object[];
  modelType: string;
  modelId: string;
  onProgressEvent: string;
  analyticsParams: object;
  onFinishCallback(images: NonRealmCoverImage[]): unknown;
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
    setItemCompleted(_step: string) {},
  },
  calendar: {
    syncCalendarVisibility() {},
    checkForGoogleProviders(_userId: string) {},
  },
  birthday: {
    /** Shows the card when today is the day and the member has not seen it this year. */
    greet(_entries: UiPersistence[], _user: ConnectedUser) {},
  },
  pushNotifications: {
    removeAllPermissions() {},
    onStart() {},
  },
  terms: {
    showTOSBlockingScreen(_text: string) {},
    showTOSWebScreen() {},
  },
  emailTemplates: {
    initTemplateEmails(_companyId: string, _templates: object[], _isFreshCompany: boolean) {},
  },
  photos: {
    uploadDevicePhotos(_upload: PhotoUpload) {},
  },
  pipeline: {
    async updatePipelineStages() {},
  },
};

export function configureFeatures(given: Partial<typeof features>) {
  Object.assign(features, given);
}
