import {wait} from '@/core/wait';
import {useOnMount} from './useOnMount';

/** Nobody shakes a phone in the first moments, and the script would keep the first buttons waiting. */
const MS_BEFORE = 2000;

async function follow() {
  await wait(MS_BEFORE);
  const {followShakes} = await import('@/controllers/Support/followShakes');
  return followShakes();
}

/** While the screen is there, a shaken phone offers help. */
export const useOnShake = () =>
  useOnMount(() => {
    const following = follow().catch(() => () => {}); // nobody has asked for it yet
    return async () => (await following)();
  });
