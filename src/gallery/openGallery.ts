import {AnalyticsController} from '@/core/AnalyticsController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {defaultOptions} from '@/navigation/defaultOptions';
import {Navigation} from '@/platform/navigation';
import {registerPrivateRoutes, registerPublicRoutes} from '@/src/RouteRegistry';
import {loadGallery} from './loadGallery';

/** Shows the gallery instead of the app. Only loaded if the page's settings ask for it. */
export function openGallery() {
  AnalyticsController.init(QNAnalyticsController.sharedInstance);
  Navigation.setDefaultOptions(defaultOptions);
  registerPublicRoutes();
  registerPrivateRoutes();
  Navigation.registerComponent('gallery', async () => loadGallery());
  Navigation.events().subscribe('launched', () =>
    Navigation.setRoot({root: {component: {name: 'gallery', options: {topBar: {visible: false}}}}}),
  );
}
