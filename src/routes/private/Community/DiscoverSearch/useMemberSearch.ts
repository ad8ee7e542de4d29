import {useState} from 'react';
import {filterCount, filterQuery, type MemberFilter} from '@/controllers/Community/memberFilter';
import {OpportunitiesController} from '@/controllers/Community/OpportunitiesController';
import {OpportunitiesUsersController} from '@/controllers/Community/OpportunitiesUsersController';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';

/** Searches for members by text and filters. Without both, returns the members whose profiles were opened last. */
export function useMemberSearch() {
  const [term, setTerm] = useState('');
  const [filter, setFilter] = useState<MemberFilter>({types: []});
  const recent = OpportunitiesUsersController.getDiscoverHits();
  const count = filterCount(filter);
  const isForEverybody = !term && !count;
  /**
   * True after the list of all members was shown. Opening a profile from it starts the history of recent profiles.
   * Without this, the history would replace the list when the member comes back.
   */
  const [isEverybodyShown, setEverybodyShown] = useState(false);
  const isRecent = isForEverybody && !isEverybodyShown && recent.length > 0;

  const found = useLoaded(async () => {
    const members = isRecent ? [] : await OpportunitiesController.getVendors(term, filterQuery(filter));
    return {members, isEverybody: isForEverybody && members.length > 0};
  }, [term, filter, isRecent]);
  if (found.data?.isEverybody && !isEverybodyShown) setEverybodyShown(true);
  const hasFailed = found.status === 'failed';
  const members = isRecent ? recent : (!hasFailed && found.data?.members) || [];

  const title = () => {
    if (isRecent) return 'Recent';
    if (found.status === 'loading') return 'Searching...';
    if (hasFailed) return 'Results';
    if (members.length || count || term.length > 2) return `${members.length} Results`;
    return recent.length ? 'Recent' : 'Searching...';
  };

  return {term, setTerm, filter, setFilter, count, members, title: title(), status: found.status, reload: found.reload};
}
