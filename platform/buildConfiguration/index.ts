import {configurationFor} from './builtIn';

/** The setting `serverUrl` names another server, such as one on the developer's own machine. */
export const buildConfiguration = configurationFor('https://app.quillnest.example', __DEV__);
