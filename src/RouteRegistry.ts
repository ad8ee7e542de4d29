/*
 * Ties route names to the screens behind them. Public routes are registered at once, while private
 * ones wait in a callback that first imports their names and bindings.
 */
import {PublicRoutes} from '@/navigation/PublicRoutes';
import {SNACKBAR} from '@/navigation/snackbar';
import {Navigation} from '@/platform/navigation';
import type {Binding} from '@/src/routes/Binding';
import {publicBindings} from '@/src/routes/publicBindings';

export function registerPublicRoutes() {
  register(PublicRoutes, publicBindings);
  Navigation.registerComponent(SNACKBAR, () =>
    import('@/src/app/Components/notices/Snackbar').then(module => module.Snackbar),
  );
}

/** Most routes of the app. Their table is only loaded when the first of them is opened. */
export const registerPrivateRoutes = () =>
  Navigation.registerLater(async () => {
    const [{PrivateRoutes}, {privateBindings}] = await Promise.all([
      import('@/navigation/PrivateRoutes'),
      import('@/src/routes/privateBindings'),
    ]);
    register(PrivateRoutes, privateBindings);
  });

function register<Key extends string>(names: Record<Key, string>, bindings: Record<Key, Binding>) {
  // Both tables share their keys, so one key finds the name and its binding. The loader is handed
  // over uncalled, so registering a route does not load its screen.
  for (const key in bindings) Navigation.registerComponent(names[key], bindings[key].load);
}
