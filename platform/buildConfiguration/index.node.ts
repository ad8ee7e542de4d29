import {configurationFor} from './builtIn';

/** A test sets the addresses of the service that it has started. */
export const buildConfiguration = configurationFor('http://127.0.0.1:8080', false);
