/*
 * Remembers the service given to `openInjector`; `$().injector()` stays undefined until then.
 */
import {appWindow} from './appWindow';

let service: Parameters<typeof appWindow.openInjector>[0] | undefined;

appWindow.$ = () => ({injector: () => service && {get: () => service as NonNullable<typeof service>}});
appWindow.openInjector = given => {
  service = given;
};
