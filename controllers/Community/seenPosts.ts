import {sessionCaches} from '@/core/sessionCaches';
import {tryAndLog} from '@/core/tryAndLog';
import {OpportunitiesManager} from '@/model/entities/OpportunitiesManager';
import {CommunityService} from './CommunityService';

const QUIET_MS = 3000;

const watchList = new Set<string>();
let timer: ReturnType<typeof setTimeout> | undefined;

sessionCaches.add(() => {
  clearTimeout(timer);
  watchList.clear();
});

async function report() {
  const ids = [...watchList];
  if (!ids.length) return;
  await CommunityService.addOppsViewdByUser(ids);
  for (const id of ids) watchList.delete(id);
}

/** Reports each visible post once. Waits until no new one has appeared for 3 seconds, to send them together. */
export function watchedOpp(opportunityId: string) {
  const post = OpportunitiesManager.instance.getById(opportunityId);
  if (!post || post.watchedThisSession) return;
  post.watchedThisSession = true;
  watchList.add(opportunityId);
  clearTimeout(timer);
  timer = setTimeout(() => void tryAndLog('Reporting seen posts', report), QUIET_MS);
}
