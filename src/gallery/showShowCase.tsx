import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import type {PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {Gallery} from './Gallery';
import {loadGallery} from './loadGallery';

/** The showcase is none of the app's routes; this one of them is opened without data, too. */
type OwnRoute = typeof PublicRoutes.Playground;

function ShowCase({componentId}: {componentId: string}) {
  const close = () => NavigationAdapter.dismissModal(componentId, 'show case');
  useNavigationScreen(componentId, {}, close, close);
  return <Gallery />;
}

/** The gallery over the running app. */
export function showShowCase() {
  loadGallery();
  Navigation.registerComponent(Screens._SHOWCASE, async () => ShowCase);
  return openModal({name: Screens._SHOWCASE as OwnRoute, title: 'show case', closeId: 'close'});
}
