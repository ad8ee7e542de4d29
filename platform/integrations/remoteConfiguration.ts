import {fetchJson} from './sendRequest';
import {serviceUrl} from './serviceUrl';

let values: Record<string, string> = {};
let loading: {userId: string; hasChanged: Promise<boolean>} | undefined;

/** Resolves with true if a value has changed. */
async function fetchFor(userId: string) {
  const query = userId && `?user_id=${encodeURIComponent(userId)}`;
  const fresh = await fetchJson<Record<string, string>>(serviceUrl('remote_config') + query);
  const hasChanged = JSON.stringify(fresh) !== JSON.stringify(values);
  values = fresh;
  return hasChanged;
}

export const remoteConfiguration = {
  /** Loads the values once for each member. After a failure, the next call tries again. */
  load(userId = '') {
    if (loading?.userId !== userId) {
      const started = {userId, hasChanged: fetchFor(userId)};
      loading = started;
      started.hasChanged.catch(() => {
        if (loading === started) loading = undefined;
      });
    }
    return loading.hasChanged;
  },

  reload: (userId = '') => fetchFor(userId),

  value(key: string) {
    const value: unknown = values[key];
    return typeof value === 'string' || value === undefined ? (value ?? '') : JSON.stringify(value);
  },
};
