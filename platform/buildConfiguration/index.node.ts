import {configurationFor} from './builtIn';

/** Tests replace the URLs with those of the server that they start. */
export const buildConfiguration = configurationFor('http://127.0.0.1:8080', false);
