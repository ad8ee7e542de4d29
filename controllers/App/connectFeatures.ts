/*
 * Connects the features to the layers below them by handing over functions. `configureFeatures`
 * receives one group for each feature, and the model calls them later, so nothing but the handover
 * happens here. Several functions import their module at the first call, which keeps it from being
 * loaded at the start. The only state is the pending birthday greeting, which a newer greeting
 * replaces.
 */
import {when} from 'mobx';
import {BirthdayCardHelper} from '@/controllers/Birthday/BirthdayCardHelper';
import {showBirthdayOverlay} from '@/controllers/Birthday/showBirthdayOverlay';
import {GoogleCalendarProviders} from '@/controllers/Calendar/GoogleCalendarProviders';
import {syncCalendarVisibility} from '@/controllers/Calendar/syncCalendarVisibility';
import {showTOSBlockingScreen, showTOSWebScreen} from '@/controllers/Contacts/termsScreens';
import {showWorkspaceModal} from '@/controllers/Projects/openProject';
import {PushNotificationsController} from '@/controllers/PushNotifications/PushNotificationsController';
import {RateAppController} from '@/controllers/RateApp/RateAppController';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {withSetupGuide} from '@/controllers/SetupGuide/withSetupGuide';
import {PersistenceController} from '@/core/PersistenceController';
import {configureFeatures} from '@/model/controllers/features';
import {rootStore} from '@/stores/rootStore';

/**
 * Cancels the greeting that is still waiting for the login, if there is one.
 */
let stopWaitingToGreet: (() => void) | undefined;

/** `model/` can't import `controllers/`, so it calls these functions through `features`. */
export function connectFeatures() {
  // `core/` gets this function by assignment, since it is not part of the `features` object.
  PersistenceController.forgetSetupGuide = () => SetupGuideController.removeAll();

  configureFeatures({
    setupGuide: {
      // `void` drops the promise: the caller goes on without waiting for the guide to be ready.
      init: isSignedIn => void SetupGuideController.init(isSignedIn),
      onVisitDesktop: () => SetupGuideController.onVisitDesktop(),
      onFetchedUiPersistence: entries => SetupGuideController.onFetchedUiPersistence(entries),
      setItemCompleted: step => void withSetupGuide(newer => newer.setItemCompleted(step)),
      async setSetupGuideUiPersistenceData(key, value) {
        // Awaited, unlike `setItemCompleted`, so a caller can make two changes one after the
        // other.
        await withSetupGuide(newer => newer.setSetupGuideUiPersistenceData(key, value));
      },
    },
    calendar: {
      syncCalendarVisibility,
      checkForGoogleProviders: GoogleCalendarProviders.checkForGoogleProviders,
      async invalidateEvent(event) {
        if (!rootStore.calendarStore.minDate) return; // the calendar has not been opened yet
        // Inside this function the imported name hides the method of the same name, so the call
        // below is no recursion.
        const {invalidateEvent} = await import('@/controllers/Calendar/invalidateEvent');
        await invalidateEvent(event);
      },
    },
    birthday: {
      greet(entries, user) {
        // If no card is due, this returns before the cancellation below, and a greeting that is
        // already waiting stays in place.
        if (!BirthdayCardHelper.onFetchedUiPersistence(entries, user)) return;
        // Wait until the tabs are shown. The member may be fetched again meanwhile, and must not be greeted twice.
        stopWaitingToGreet?.();
        // `when` runs its effect once and then stops watching. If the condition already holds, the
        // card opens immediately. Comparing the ids keeps the card closed when someone else signs
        // in: a wait for member 'a' does nothing while the store holds 'b'.
        stopWaitingToGreet = when(
          () => rootStore.loginStore.isLoggedIn && rootStore.userStore.id === user.id,
          () => void showBirthdayOverlay(),
        );
      },
      // A function rather than a value, so that `isShown` is read at the time of the question.
      isGreeting: () => BirthdayCardHelper.isShown,
    },
    pushNotifications: {
      onStart: () => PushNotificationsController.onStart(),
      ignorePushesForWorkspace: PushNotificationsController.ignorePushesForWorkspace,
    },
    rateApp: {onTriggerInitiated: trigger => void RateAppController.onTriggerInitiated(trigger)},
    terms: {showTOSBlockingScreen, showTOSWebScreen},
    projects: {showWorkspaceModal},
    emailTemplates: {
      async initTemplateEmails(...given) {
        // Loaded on first use. The arguments are passed on unchanged, so the signature is defined
        // by the controller alone.
        const {EmailTemplateController} = await import('@/controllers/Emails/EmailTemplateController');
        await EmailTemplateController.initTemplateEmails(...given);
      },
    },
    files: {
      async sendFileEmailPreview(fileId) {
        const {sendFileEmailPreview} = await import('@/controllers/ClassicFiles/sendFileEmailPreview');
        await sendFileEmailPreview(fileId);
      },
    },
    photos: {
      async uploadIcon(photo, companyId, onProgress) {
        const {startUpload} = await import('@/controllers/Photos/startUpload');
        const upload = startUpload({images: [photo], modelType: 'icon', modelId: companyId});
        // Subscribed before the wait for `completion`, because progress is reported while the
        // upload is still running.
        upload.moved.subscribe(({progress}) => onProgress(progress));
        // One photo goes in, so the first result is the icon. If the upload fails, the rejection
        // reaches the caller.
        const [icon] = await upload.completion;
        return icon;
      },
    },
  });
}
