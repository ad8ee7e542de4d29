import {formPart} from './formPart';
import type {Upload, UploadRequest} from './types';

/** Between two steps forward, and until the answer. */
const MOST_MS_OF_SILENCE = 60_000;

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
      let silence: ReturnType<typeof setTimeout>;
      const listen = () => {
        clearTimeout(silence);
        silence = setTimeout(() => {
          reject(new Error('The upload came to a halt'));
          request.abort();
        }, MOST_MS_OF_SILENCE);
      };
      request.upload.onprogress = ({loaded, total}) => {
        listen();
        onProgress?.(loaded, total);
      };
      request.onloadend = () => clearTimeout(silence);
      request.onload = () => resolve({status: request.status, body: request.responseText});
      request.onerror = () => reject(new Error('The upload broke off'));
      request.onabort = () => reject(new Error('The upload was cancelled'));
      request.open('POST', url);
      request.send(form);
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
