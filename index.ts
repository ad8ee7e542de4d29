/*
 * Starts the app, or one of the test pages if the settings name one, and then starts the
 * navigation in either case.
 */
import '@/platform/codeSplitting/debugServer';
import {startUp} from '@/controllers/App/startUp';
import {disableFontScaling} from '@/platform/fontScaling';
import {startNavigation} from '@/platform/navigation';
import {settings} from '@/platform/settings';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {registerPrivateRoutes, registerPublicRoutes} from '@/src/RouteRegistry';

disableFontScaling();
// Test pages are imported on demand, so their modules run only when chosen. The import isn't
// awaited, and startNavigation is called before a page opens.
if (settings.testPage === 'navigation') {
  void import('@/platform/navigation/testPage').then(page => page.openTestPage());
} else if (settings.testPage === 'gallery') {
  void import('@/src/gallery/openGallery').then(page => page.openGallery());
} else if (settings.testPage === 'bareList') {
  void import('@/src/gallery/openBareList').then(page => page.openBareList());
} else if (settings.testPage === 'bareEditor') {
  void import('@/src/gallery/openBareEditor').then(page => page.openBareEditor());
} else {
  startUp(() => {
    registerPublicRoutes();
    registerPrivateRoutes();
  });
}
// Icon and ScreenFailure are imported when their loaders are called. Spinner is already imported
// above, so its loader only wraps it in a promise.
startNavigation({
  loadIcon: () => import('@/src/app/Components/images/Icon').then(module => module.Icon),
  loadSpinner: async () => Spinner,
  loadFailure: () => import('@/src/app/Components/screens/ScreenFailure').then(module => module.ScreenFailure),
});
