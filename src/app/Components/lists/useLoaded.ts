import {useEffect, useState} from 'react';
import {argsToString} from '@/core/argsToString';
import {FirebaseController} from '@/core/FirebaseController';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';

export type LoadStatus = 'loading' | 'ready' | 'failed';

export interface LoadOptions {
  /** If loading fails, the old data is removed, because it belongs to another search term. */
  isSearch?: boolean;
  /** The first words of the error report that is sent if loading fails. */
  report?: string;
}

/**
 * Loads data when the screen opens, and again when one of `keys` changes. The old data stays until the new data has
 * loaded. It also stays if loading fails, except for searches. The result of an outdated request is ignored.
 */
export function useLoaded<Data>(
  load: () => Promise<Data>,
  keys: readonly unknown[] = [],
  {isSearch = false, report}: LoadOptions = {},
) {
  const [data, setData] = useState<Data>();
  const [status, setStatus] = useState<LoadStatus>('loading');
  const [requests] = useState(() => new LatestRequest());

  /** Resolves when loading has ended, with true if there is new data. */
  const reload = useLatestCallback(async () => {
    const isCurrent = requests.startLatest();
    setStatus('loading');
    try {
      const loaded = await load();
      if (!isCurrent()) return false;
      setData(() => loaded);
      setStatus('ready');
      return true;
    } catch (error) {
      Log.log('A list did not load', error);
      if (report) FirebaseController.firebaseRecordError(`${report} (${argsToString(error)})`);
      if (!isCurrent()) return false;
      if (isSearch) setData(undefined);
      setStatus('failed');
      return false;
    }
  });

  useEffect(() => {
    void reload();
    return () => requests.invalidate();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the load depends on
  }, keys);

  return {data, status, reload, setData};
}
