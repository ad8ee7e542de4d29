import {formPart} from './formPart';
import type {Upload, UploadRequest} from './types';

/**
 * In which no upload begins, moves or ends. It is that of all together: phones and browsers send five or six at a time
 * to one host, and the others wait for these.
 */
const IDLE_TIMEOUT_MS = 60_000;
/** By which timers are late on a busy phone. */
const MAX_MS_LATE = 2000;

/** What ends each upload that is on its way. */
const onTheirWay = new Set<() => void>();
let silence: ReturnType<typeof setTimeout>;

function listen() {
  clearTimeout(silence);
  if (!onTheirWay.size) return;
  const latestEnd = Date.now() + IDLE_TIMEOUT_MS + MAX_MS_LATE;
  // Later than that, the app has slept in the background: what has come meanwhile is told only now.
  silence = setTimeout(() => (Date.now() > latestEnd ? listen() : haltAll()), IDLE_TIMEOUT_MS);
}

function haltAll() {
  for (const halt of onTheirWay) halt();
}

/** Sends a form with files from storage and tells how far it has come: `fetch` cannot. */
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
