/*
 * Supplies the company rows together with a loading status, reading the store first and refreshing
 * the user when it has nothing.
 */
import {useState} from 'react';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import type {ValueOf} from '@/constants/ValueOf';
import type {CompanyRow} from '@/controllers/Company/CompanyViewController';
import {Log} from '@/core/Log';
import {UserController} from '@/model/controllers/UserController';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** Returns the businesses from the store. If there are none, loads the member's data from the server first. */
export function useCompanies(read: () => CompanyRow[] | undefined) {
  // Passing read itself makes it the initialiser, so it runs for the first render and not on later
  // ones.
  const [companies, setCompanies] = useState(read);
  const [status, setStatus] = useState<ValueOf<typeof SCREEN_STATES>>(
    companies ? SCREEN_STATES._IDLE : SCREEN_STATES._LOADING,
  );

  useOnMount(async () => {
    // An empty array is truthy and counts as loaded, so undefined alone leads to a request.
    if (companies) return;
    try {
      await UserController.refreshConnectedUser();
      const fetched = read();
      // A refresh that succeeds but leaves the store without rows joins the failure path below, so
      // the spinner can't stay forever.
      if (!fetched) throw new Error('Could not fetch user data');
      setCompanies(fetched);
      setStatus(SCREEN_STATES._IDLE);
    } catch (error) {
      Log.error('The companies did not load', error);
      setStatus(SCREEN_STATES._ERROR);
    }
  });

  return {companies, status};
}
