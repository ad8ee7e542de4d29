import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import type {PublicRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {Gallery} from './Gallery';
import {loadGallery} from './loadGallery';

/** This screen isn't in the app's list of routes. `Playground` also opens without data, so its type is used here. */
type OwnRoute = typeof PublicRoutes.Playground;

function ShowCase({componentId}: {componentId: string}) {
  const close = () => NavigationAdapter.dismissModal(componentId, 'show case');
  useNavigationScreen(componentId, {}, close, close);
  return <Gallery />;
}

export function showShowCase() {
  loadGallery();
  Navigation.registerComponent(Screens._SHOWCASE, async () => ShowCase);
  return openModal({name: Screens._SHOWCASE as OwnRoute, title: 'show case', closeId: 'close'});
}
