/*
 * Feeds accelerometer readings, which are in g, to a separate `Shakes` for each subscriber.
 */
import {Accelerometer} from 'expo-sensors';
import {Shakes} from './Shakes';

export function subscribeToShakes(listener: () => void) {
  const shakes = new Shakes(listener);
  // In milliseconds, so about ten readings fit into a second.
  Accelerometer.setUpdateInterval(100);
  const subscription = Accelerometer.addListener(({x, y, z}) => shakes.feel(x, y, z));
  return () => subscription.remove();
}
