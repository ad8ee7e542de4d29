/*
 * Feeds the browser's motion events to `Shakes`, converted from m/s² to g.
 */
import {Shakes} from './Shakes';

const EARTH = 9.81;

export function subscribeToShakes(listener: () => void) {
  const shakes = new Shakes(listener);
  const onMotion = ({accelerationIncludingGravity}: DeviceMotionEvent) => {
    // Devices without a sensor report null, which counts as 0.
    const {x, y, z} = accelerationIncludingGravity ?? {};
    shakes.feel((x ?? 0) / EARTH, (y ?? 0) / EARTH, (z ?? 0) / EARTH);
  };
  addEventListener('devicemotion', onMotion);
  return () => removeEventListener('devicemotion', onMotion);
}
