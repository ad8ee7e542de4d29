/*
 * Makes the working state of a smart file the one that clients see, by dropping the separate
 * published revision. Sending is publishing with a few more changes, which are spread last and so
 * win over the rest.
 */
import type {Records} from '../storage/Records';
import {type SmartFile, smartFiles} from './smartFiles';

/** From now on clients see the latest work. */
export function publish(records: Records, file: SmartFile, changes: Partial<SmartFile> = {}) {
  // Kept from the first time on, so publishing again does not prolong an expiry that counts from
  // the sending.
  const first_published_at = file.first_published_at ?? new Date().toISOString();
  const {auto_expiration, ...configuration} = file.configuration;
  const counts = auto_expiration?.state === 'active' && auto_expiration.start_expire_condition === 'after_sent';
  return records.change(smartFiles, file._id, {
    first_published_at,
    published_revision: undefined,
    configuration: {
      ...configuration,
      ...(auto_expiration && {
        auto_expiration: counts ? {...auto_expiration, started_on: first_published_at} : auto_expiration,
      }),
    },
    ...changes,
  });
}

/** The file has reached its clients. */
export const markSent = (records: Records, file: SmartFile) =>
  publish(records, file, {
    status: file.status === 'draft' ? 'sent' : file.status,
    shared_at: new Date().toISOString(),
    scheduled_to_be_sent: null,
  });
