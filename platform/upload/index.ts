import {formPart} from './formPart';
import type {Upload, UploadRequest} from './types';

/**
 * If no upload starts, makes progress or ends for this time, all running ones are stopped. They share one timeout,
 * because phones and browsers only send five or six requests to a host at once, and the others have to wait for these.
 */
const IDLE_TIMEOUT_MS = 60_000;
/** How late timers may be on a busy phone. */
const MAX_MS_LATE = 2000;

/** A function for each running upload that stops it. */
const onTheirWay = new Set<() => void>();
let silence: ReturnType<typeof setTimeout>;

function listen() {
  clearTimeout(silence);
  if (!onTheirWay.size) return;
  const latestEnd = Date.now() + IDLE_TIMEOUT_MS + MAX_MS_LATE;
  // If the timer fires after `latestEnd`, the app was suspended in the background, and only now gets the events of that
  // time. So the timeout begins again.
  silence = setTimeout(() => (Date.now() > latestEnd ? listen() : haltAll()), IDLE_TIMEOUT_MS);
}

function haltAll() {
  for (const halt of onTheirWay) halt();
}

/** `fetch` can't report the progress. */
export function startUpload({url, parts, onProgress}: UploadRequest): Upload {
  const request = new XMLHttpRequest();
  let isCancelled = false;

  const send = async () => {
    const form = new FormData();
    for (const [name, value] of parts) {
      if (typeof value === 'string') form.append(name, value);
      else await formPart(form, name, value);
    }
    return new Promise<{status: number; body: string}>((resolve, reject) => {
      if (isCancelled) return reject(new Error('The upload was cancelled'));
      const halt = () => {
        reject(new Error('The upload came to a halt'));
        request.abort();
      };
      request.upload.onprogress = ({loaded, total}) => {
        listen();
        onProgress?.(loaded, total);
      };
      request.onloadend = () => {
        onTheirWay.delete(halt);
        listen();
      };
      request.onload = () => resolve({status: request.status, body: request.responseText});
      request.onerror = () => reject(new Error('The upload broke off'));
      request.onabort = () => reject(new Error('The upload was cancelled'));
      request.open('POST', url);
      request.send(form);
      onTheirWay.add(halt);
      listen();
    });
  };

  return {
    completion: send(),
    cancel() {
      isCancelled = true;
      request.abort();
    },
  };
}
