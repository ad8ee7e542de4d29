import {useCallback, useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';

/**
 * The changes that a sheet has sent to the web page, without those that the web page has rejected. For changes that the
 * web page only accepts or rejects, and doesn't report. It confirms or rejects them in their order.
 */
export function useSentChanges<Change>() {
  const [sent, setSent] = useState<readonly {change: Change; isTaken?: true}[]>([]);
  const answer = (isTaken: boolean) =>
    setSent(all => {
      const answered = all.find(one => !one.isTaken);
      return isTaken
        ? all.map(one => (one === answered ? {...one, isTaken} : one))
        : all.filter(one => one !== answered);
    });
  useAppEvent(EVENT.FLOW._CHANGE_TAKEN, () => answer(true));
  useAppEvent(EVENT.FLOW._SERVER_ERROR, () => answer(false));

  const add = useCallback((change: Change) => setSent(all => [...all, {change}]), []);
  return [sent.map(({change}) => change), add] as const;
}
