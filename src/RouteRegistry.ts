import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {SNACKBAR} from '@/navigation/snackbar';
import {inGestureRoot} from '@/platform/gestureRoot';
import {Navigation} from '@/platform/navigation';
import {type Binding, privateBindings, publicBindings} from '@/src/routes/bindings';

export function registerPublicRoutes() {
  register(PublicRoutes, publicBindings);
  Navigation.registerComponent(SNACKBAR, () => import('@/src/app/Components/Snackbar').then(module => module.Snackbar));
}

export const registerPrivateRoutes = () => register(PrivateRoutes, privateBindings);

function register<Key extends string>(names: Record<Key, string>, bindings: Record<Key, Binding>) {
  for (const key in bindings) {
    const {load, hasGestureRoot} = bindings[key];
    Navigation.registerComponent(names[key], hasGestureRoot ? inGestureRoot(load) : load);
  }
}
