import {defaultOptions} from '@/navigation/defaultOptions';
import {Navigation} from '@/platform/navigation';
import {registerPrivateRoutes, registerPublicRoutes} from '@/src/RouteRegistry';
import {Gallery} from './Gallery';

/** Shows the kit in place of the app. Only a page whose settings ask for it loads this. */
export function openGallery() {
  Navigation.setDefaultOptions(defaultOptions);
  registerPublicRoutes();
  registerPrivateRoutes();
  Navigation.registerComponent('gallery', async () => Gallery);
  Navigation.events().subscribe('launched', () =>
    Navigation.setRoot({root: {component: {name: 'gallery', options: {topBar: {visible: false}}}}}),
  );
}
