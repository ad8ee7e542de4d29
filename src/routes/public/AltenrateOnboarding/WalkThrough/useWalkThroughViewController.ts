/*
 * Holds the logic of the first screen: what starts on mount, which pages get reported, and how
 * login and sign-up open. Work that a visitor doesn't need at once is delayed or imported on
 * demand, so the first screen and its buttons come first. Refs carry the visibility, the reached
 * pages and the stored email from the mount code to the handlers without a new render. The email
 * must be read before `runAfterMount` runs.
 */
import {useRef} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {followLinks} from '@/controllers/DeepLinks/followLinks';
import {withFailureAlert} from '@/controllers/Login/withFailureAlert';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {Navigation} from '@/navigation/Navigation';
import {supportChat} from '@/platform/integrations/supportChat';
import {storage} from '@/platform/storage';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useOnShake} from '@/src/app/Components/screens/useOnShake';
import {useStored} from '@/src/app/Components/screens/useStored';

export interface WalkThroughProps {
  componentId: string;
  /** The last part of a logout, which runs when this screen is mounted. */
  runAfterMount?: () => unknown;
  extraData?: {isSessionError?: boolean};
}

const page = 'walkthrough';
/**
 * `properties` comes last, so an entry named `page` would replace the default.
 */
const track = (event: string, action: string, properties = {}) =>
  QNAnalyticsController.newTrackWithProperties(event, action, {page, ...properties});

async function showSessionAlert() {
  // The wait and the import run side by side, so the alert comes after 300 ms, or later if the
  // import takes longer.
  const [{SessionHandshake}] = await Promise.all([import('@/controllers/Login/SessionHandshake'), wait(300)]);
  SessionHandshake.showLogoutAlert('there was an error');
}

/** Waits before it loads its code, so that the buttons work earlier. */
async function checkForUpdate() {
  await wait(2000);
  const {checkIfNeedToUpdateApp} = await import('@/controllers/App/checkIfNeedToUpdateApp');
  await checkIfNeedToUpdateApp();
}

/** Loads the animations of the next pages. Waits first, so that the buttons respond at once. */
async function fetchAnimations() {
  await wait(1000);
  // The lazy pages of `WalkThrough` import the same modules, so a page that opens later finds them
  // already loaded.
  await Promise.all([import('./CommunicationAnimation'), import('./ContractAnimation')]);
}

export function useWalkThroughViewController({componentId, runAfterMount, extraData}: WalkThroughProps) {
  const isVisible = useRef(false);
  // Page 0 counts as reached from the start, because the event sent on mount already reports it.
  const reached = useRef(new Set([0]));
  const email = useRef('');
  // While this is true, `WalkThrough` turns transparent but stays mounted, so the subscriptions
  // below go on.
  const isLoginInProgress = useStored(({loginStore}) => loginStore.isLoginInProgress);

  useOnShake();
  useOnMount(() => {
    void checkForUpdate();
    void tryAndLog('The next pages', fetchAnimations);
    track(ANALYTICS_EVENT_NAMES._LOAD, 'walkthrough_screen', {reached: '0'});

    const follow = (event: 'appeared' | 'disappeared') =>
      Navigation.events().subscribe(event, screen => {
        // The events come for other screens too, so those with a different id are ignored.
        if (screen.componentId === componentId) isVisible.current = event === 'appeared';
      });
    const stopFollowing = [follow('appeared'), follow('disappeared'), followLinks(false)];

    // Read first, because `runAfterMount` may delete it.
    const known = (async () => storage.getItem(ASYNC_STORAGE._USER_EMAIL) ?? '')().catch(() => '');
    // A failed read gives an empty text, so `runAfterMount` still runs. Until then the email is
    // empty, and a quick tap on login goes on without it.
    void known.then(text => {
      email.current = text;
      runAfterMount?.();
    });
    if (extraData?.isSessionError) void showSessionAlert();
    // Calls the chat directly, because loading its controller would delay a visitor's first screen
    supportChat.setUser({});

    return () => {
      for (const stop of stopFollowing) stop();
    };
  });

  return {
    isLoginInProgress,

    onChangePage(index: number) {
      // With this screen visible, stops at 0, 1, 2, 0 and 1 send just '1' and '2'. The carousel
      // keeps turning under other screens, and those turns send nothing.
      if (isVisible.current && !reached.current.has(index)) {
        track(ANALYTICS_EVENT_NAMES._LOAD, 'walkthrough_screen', {reached: String(index)});
      }
      // Also marks a page reached while hidden, so that page isn't reported later either.
      reached.current.add(index);
    },

    onNewSignupInit() {
      track(ANALYTICS_EVENT_NAMES._ACTION, 'sign_up');
      // The import is inside the callback, so a failure to load the code is handled by
      // `withFailureAlert` as well.
      return withFailureAlert(async () => {
        const {startSignUp} = await import('@/controllers/Onboarding/startSignUp');
        await startSignUp(componentId);
      });
    },

    onLoginActivated() {
      track(ANALYTICS_EVENT_NAMES._ACTION, 'login');
      return withFailureAlert(async () => {
        const [{LoginNavigation}, {LocalConfigController}] = await Promise.all([
          import('@/controllers/Login/LoginNavigation'),
          import('@/core/LocalConfigController'),
          // Loaded in parallel, because it would otherwise only load after the other two
          import('@/src/routes/public/AltenrateOnboarding/Login/Login'),
        ]);
        // Read from the ref at the time of the tap, so it includes an email that arrived after the
        // last render.
        await LoginNavigation.onLoginClicked({email: LocalConfigController.getDefaultEmail(email.current)});
      });
    },
  };
}
