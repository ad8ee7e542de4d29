import {configurationFor} from './builtIn';

/** Without other settings, all requests go to the server that the page comes from. */
export const buildConfiguration = configurationFor(location.origin, __DEV__);
