import {Listeners} from '../Listeners';

/** For tests. */
export const shakes = new Listeners<void>();

export const subscribeToShakes = (listener: () => void) => shakes.subscribe(listener);
