/*
 * Opens the company library as a modal, and single files and images from it. Files leave the app
 * through `openLink`, while images go to the app's own photo screen. An entry without a web
 * address ends in an error notice, and a photo screen that fails to open is logged.
 */
import {openLink} from '@/bridge/openLink';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {showPhotoScreen} from '@/controllers/Photos/showPhotoScreen';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {InAppNotification} from '@/navigation/InAppNotification';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import type {RouteName} from '@/navigation/ScreenProps';
import {IS_IPHONE} from '@/platform/device';
import type {TopBarOptions} from '@/platform/navigation/types';

interface CompanyLibrary {
  screen: RouteName;
  passProps?: object;
  topBarOptions?: TopBarOptions;
}

/**
 * The URL may be missing or null, so each opener has to cope with that itself.
 */
type InLibrary = {url?: string | null};

/**
 * The caller's `topBarOptions` are spread last, so `leftButtons` given there win over the empty
 * list for iPhones.
 */
export const openCompanyLibrary = ({screen, passProps, topBarOptions}: CompanyLibrary) =>
  openModal({
    name: screen,
    passProps,
    title: 'Library',
    closeId: Screens.COMPANY_LIBRARY._CLOSE,
    testID: TestIds.COMPANY._LIBRARY._CLOSE_BUTTON,
    // On iPhones, the member closes this modal with a swipe, so it needs no close button.
    options: {modalPresentationStyle: 'pageSheet', topBar: {...(IS_IPHONE && {leftButtons: []}), ...topBarOptions}},
  });

/** Opens the file outside of the app, so the server that hosts it doesn't get the session's credentials. */
export async function openFile(file?: InLibrary) {
  // The scheme may be in capitals, but a missing URL or another scheme, such as `file:`, leads to
  // the notice.
  if (file?.url && /^https?:\/\//i.test(file.url)) await openLink(file.url, 'file');
  else displayFileNotSupportError();
}

const displayFileNotSupportError = () =>
  new InAppNotification()
    .text('The file can’t be opened since it isn’t supported.')
    .error()
    .thickBarIOS()
    .duration(4)
    .show();

export async function displayImage(image: InLibrary | undefined, componentId: string) {
  try {
    // Awaited, so the load is tracked only after the screen call has succeeded.
    await showPhotoScreen(componentId, {url: image?.url ?? ''}, NavigationAdapter.ORDER._MODAL);
    const page = ANALYTICS_PAGES._IMAGE_FULL_SCREEN;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, page, {page, source: 'library'});
  } catch (error) {
    Log.log('error displaying image', error);
  }
}
