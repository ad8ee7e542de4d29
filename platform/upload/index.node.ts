/*
 * Uploads with `fetch` under Node, after opening the files one by one as blobs. `cancel` aborts a
 * signal that is checked before the request and also given to it, so `completion` rejects in both
 * phases.
 */
import {openAsBlob} from 'node:fs';
import type {Upload, UploadRequest} from './types';

export function startUpload({url, parts, onProgress}: UploadRequest): Upload {
  const limit = new AbortController();

  const send = async () => {
    const body = new FormData();
    for (const [name, value] of parts) {
      if (typeof value === 'string') body.append(name, value);
      else body.append(name, await openAsBlob(value.path, {type: value.type}), value.name);
    }
    // After a cancellation, `fetch` of Node 26 would throw an error that can't be caught.
    limit.signal.throwIfAborted();
    const response = await fetch(url, {method: 'POST', body, signal: limit.signal});
    // Reports the progress just once, when the response begins.
    onProgress?.(1, 1);
    return {status: response.status, body: await response.text()};
  };

  return {completion: send(), cancel: () => limit.abort()};
}
