import {useEffect, useState} from 'react';
import {argsToString} from '@/core/argsToString';
import {FirebaseController} from '@/core/FirebaseController';
import {LatestRequest} from '@/core/LatestRequest';
import {Log} from '@/core/Log';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';

export type LoadStatus = 'loading' | 'ready' | 'failed';

export interface LoadOptions {
  /** When a search fails, what the former term had found goes. */
  isSearch?: boolean;
  /** Begins the crash report of a failure. */
  report?: string;
}

/**
 * Loads when the screen comes, and anew when one of `keys` changes. What is there stays until newer data has come, also
 * when that fails, but for a search. An answer that a later load has overtaken is dropped.
 */
export function useLoaded<Data>(
  load: () => Promise<Data>,
  keys: readonly unknown[] = [],
  {isSearch = false, report}: LoadOptions = {},
) {
  const [data, setData] = useState<Data>();
  const [status, setStatus] = useState<LoadStatus>('loading');
  const [answers] = useState(() => new LatestRequest());

  /** Resolves when the load is over, with whether it has brought something new. */
  const reload = useLatestCallback(async () => {
    const isCurrent = answers.askAnew();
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
    return () => answers.renew();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the load depends on
  }, keys);

  return {data, status, reload, setData};
}
