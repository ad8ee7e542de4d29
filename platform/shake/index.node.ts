/*
 * Passes on shakes through shared listeners, without any sensor.
 */
import {Listeners} from '../Listeners';

export const shakes = new Listeners<void>();

export const subscribeToShakes = (listener: () => void) => shakes.subscribe(listener);
