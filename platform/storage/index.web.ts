import {overLocalStorage} from './overLocalStorage';

// Reading the global itself throws where the browser forbids storage.
export const storage = overLocalStorage(() => window.localStorage);
