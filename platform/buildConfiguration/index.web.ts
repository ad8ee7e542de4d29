import {configurationFor} from './builtIn';

/** The page's own server answers everything that no setting sends elsewhere. */
export const buildConfiguration = configurationFor(location.origin, __DEV__);
