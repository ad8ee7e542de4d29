import {debounce} from 'es-toolkit/function/debounce';
import {reaction} from 'mobx';
import {useState} from 'react';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ClientWorkspaceController} from '@/controllers/ClientWorkspace/ClientWorkspaceController';
import {LatestRequest} from '@/core/LatestRequest';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import type {ContactDetails} from '@/stores/ClientWorkspaceStore';

const PAUSE_MS = 300;

/** Loads the contact again when its projects may have changed, and calls `take` after each load. */
export function useContactUpdates(contactId: string, take: (contact: ContactDetails) => void) {
  const [requests] = useState(() => new LatestRequest());
  useOnMount(() =>
    reaction(ClientWorkspaceController.getContactDetails, latest => {
      if (latest.id !== contactId) return;
      requests.invalidate();
      take(latest);
    }),
  );

  // The store only holds one contact, but pages of several contacts may be open above each other.
  const reload = useLatestCallback(async () => {
    const isCurrent = requests.startLatest();
    const latest = await ClientWorkspaceController.fetchData(contactId);
    if (latest && isCurrent()) take(latest);
  });
  // Many push messages can arrive at once, and each of them reports a change.
  const [refresh] = useState(() => debounce(reload, PAUSE_MS, {edges: ['leading', 'trailing']}));
  useOnMount(() => refresh.cancel);
  useAppEvent(EVENT.WORKSPACE._DELETED, refresh);
  useAppEvent(EVENT.PIPELINE._UPDATED, refresh);
}
