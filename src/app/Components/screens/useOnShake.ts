import {wait} from '@/core/wait';
import {useOnMount} from './useOnMount';

/** Members don't shake the phone right after the start, and loading the script then would slow down the first taps. */
const MS_BEFORE = 2000;

async function follow() {
  await wait(MS_BEFORE);
  const {followShakes} = await import('@/controllers/Support/followShakes');
  return followShakes();
}

/** Offers help if the member shakes the phone while the screen is mounted. */
export const useOnShake = () =>
  useOnMount(() => {
    const following = follow().catch(() => () => {}); // the member hasn't asked for help yet, so needs no message
    return async () => (await following)();
  });
