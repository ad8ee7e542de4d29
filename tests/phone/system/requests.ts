/*
 * Carries the app's network traffic to `network.send`, for `expo/fetch` as well as for
 * `XMLHttpRequest`. The first fills a response object that the app then reads; the second returns
 * nothing and reports its progress as engine events with the request's id. Both keep an abort
 * controller per request. Blobs of both live in the one map `network.blobs`, so a blob made on one
 * path can be sent on the other, and cookies are kept in `network` too.
 */
import {randomUUID} from 'node:crypto';
import {readFile} from 'node:fs/promises';
import {fileURLToPath} from 'node:url';
import type {Phone} from '../Phone';
import {SharedObject} from './expoClasses';

type FormPart = {fieldName: string; string?: string; uri?: string; headers: [string, string][]};
/**
 * The forms a request body can take. `bodyOf` picks the first one it finds, in its own order and
 * not in the order given here.
 */
type Sent = {string?: string; base64?: string; blob?: {blobId: string}; formData?: FormPart[]; uri?: string};

/** The native part of `expo/fetch`. The package's classes extend the two classes in here. */
export function fetchModule({engine, network}: Phone) {
  class NativeResponse extends SharedObject {
    /**
     * Undefined until the request's `start` has finished. Before that, the status and the URL are
     * undefined and the list of headers is empty.
     */
    received?: Response;
    get _rawHeaders() {
      return engine.own([...(this.received?.headers ?? [])]);
    }
    get status() {
      return this.received?.status;
    }
    get statusText() {
      return this.received?.statusText;
    }
    get url() {
      return this.received?.url;
    }
    get redirected() {
      return this.received?.redirected;
    }
    /**
     * Delivers the whole body at once and not in chunks. A response body can be read a single
     * time, so only one of `startStreaming`, `arrayBuffer` and `text` may be used per response.
     */
    async startStreaming() {
      return engine.ownBytes(new Uint8Array((await this.received?.arrayBuffer()) ?? []));
    }
    cancelStreaming() {}
    async arrayBuffer() {
      return (await this.startStreaming()).buffer;
    }
    text() {
      return this.received?.text();
    }
  }

  class NativeRequest extends SharedObject {
    private readonly aborted = new AbortController();
    /**
     * The response exists before the request starts. `start` fills this same object and returns
     * it, so the app can hold on to it from the beginning.
     */
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(
      url: string,
      {method, headers}: {method?: string; headers?: [string, string][]},
      body: Uint8Array | null,
    ) {
      // Copies the bytes, so later changes to the app's array don't reach the request. A null body
      // stays null.
      const sent = body && new Uint8Array(body);
      this.response.received = await network.send({url, method, headers, body: sent, signal: this.aborted.signal});
      return this.response;
    }
    cancel() {
      this.aborted.abort();
    }
  }

  return {
    NativeRequest,
    NativeResponse,
    // Stores a copy of the bytes under a new id. They stay there until the blob is released by
    // that id.
    async unstable_createBlobData(bytes: Uint8Array) {
      const id = randomUUID();
      network.blobs.set(id, Buffer.from(bytes));
      return id;
    },
  };
}

/** The native part of `XMLHttpRequest`, with which the app uploads files, and of blobs and cookies. */
export function requests({engine, network}: Phone) {
  const {blobs} = network;
  // The requests in progress by id, so that `abortRequest` can find them.
  const running = new Map<number, AbortController>();

  async function formOf(parts: FormPart[]) {
    const form = new FormData();
    for (const {fieldName, string, uri, headers} of parts) {
      // A part without a URI is a text field; one with a URI is a file, which is read from disk in
      // full.
      if (uri === undefined) form.append(fieldName, string ?? '');
      else {
        // Header names are compared in lower case, as their case carries no meaning.
        const of = Object.fromEntries(headers.map(([name, value]) => [name.toLowerCase(), value]));
        // From `form-data; name="photo"; filename="a.png"` this takes `a.png`. Without a quoted
        // file name, the part is called `file`.
        const name = of['content-disposition']?.match(/filename="([^"]*)"/)?.[1] ?? 'file';
        form.append(fieldName, new Blob([await readFile(fileURLToPath(uri))], {type: of['content-type']}), name);
      }
    }
    return form;
  }

  // The comparison with undefined lets an empty base64 text through as an empty body. Only the
  // form comes as a promise, so the caller has to await the result.
  const bodyOf = ({string, base64, blob, formData}: Sent) => {
    if (formData) return formOf(formData);
    if (base64 !== undefined) return Buffer.from(base64, 'base64');
    if (blob) return blobs.get(blob.blobId);
    return string;
  };

  // Sends one request and emits its events in a fixed order: sent, response, data, complete. The
  // status and headers are thus known to the app before the data arrives.
  async function send(id: number, method: string, url: string, headers: [string, string][], sent: Sent, type: string) {
    const aborted = new AbortController();
    running.set(id, aborted);
    try {
      const body = await bodyOf(sent);
      // A form's content type has to name the boundary between its parts, which is only chosen
      // when the form is encoded. The app's own header would lack it, so it is removed.
      const kept = sent.formData ? headers.filter(([name]) => name.toLowerCase() !== 'content-type') : headers;
      const response = await network.send({url, method, headers: kept, body, signal: aborted.signal});
      engine.emit('didSendNetworkData', [id, 1, 1]);
      engine.emit('didReceiveNetworkResponse', [
        id,
        response.status,
        Object.fromEntries(response.headers),
        response.url,
      ]);
      const bytes = Buffer.from(await response.arrayBuffer());
      // A blob answer stays on this side: request 7 stores its bytes as `answer 7`, and the app
      // receives that id with the size. Other answers are sent as text, in base64 if asked for.
      if (type === 'blob') {
        blobs.set(`answer ${id}`, bytes);
        engine.emit('didReceiveNetworkData', [id, {blobId: `answer ${id}`, offset: 0, size: bytes.length}]);
      } else engine.emit('didReceiveNetworkData', [id, bytes.toString(type === 'base64' ? 'base64' : 'utf8')]);
      engine.emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      // After an abort no event follows, as the app has ended the request itself. Other failures
      // complete the request with the error as text.
      if (!aborted.signal.aborted) engine.emit('didCompleteNetworkResponse', [id, String(error), false]);
    } finally {
      running.delete(id);
    }
  }

  // A blob can be a slice of stored bytes: offset 10 and size 5 give bytes 10 to 14. An unknown or
  // released id gives an empty buffer.
  const partOf = ({blobId, offset, size}: {blobId: string; offset: number; size: number}) =>
    blobs.get(blobId)?.subarray(offset, offset + size) ?? Buffer.alloc(0);

  return {
    Networking: {
      // Returns at once. `send` catches its own failures and turns them into events.
      sendRequest: (method: string, url: string, id: number, headers: [string, string][], sent: Sent, type: string) =>
        void send(id, method, url, headers, sent, type),
      // Does nothing for a finished request, whose entry is already gone.
      abortRequest: (id: number) => running.get(id)?.abort(),
      clearCookies: (tell: (were: boolean) => void) => {
        network.cookies.clear();
        tell(true);
      },
    },
    BlobModule: {
      getConstants: () => ({BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs'}),
      addNetworkingHandler: () => {},
      addWebSocketHandler: () => {},
      removeWebSocketHandler: () => {},
      // Joins texts and slices of other blobs in order. `Buffer.concat` copies the bytes, so the
      // source blobs can be released afterwards.
      createFromParts: (parts: {type: 'string' | 'blob'; data: never}[], id: string) =>
        blobs.set(id, Buffer.concat(parts.map(({type, data}) => (type === 'blob' ? partOf(data) : Buffer.from(data))))),
      release: (id: string) => blobs.delete(id),
    },
    FileReaderModule: {
      // A missing or empty type falls back to the general binary one.
      readAsDataURL: async (blob: {blobId: string; offset: number; size: number; type?: string}) =>
        `data:${blob.type || 'application/octet-stream'};base64,${partOf(blob).toString('base64')}`,
      readAsText: async (blob: {blobId: string; offset: number; size: number}) => partOf(blob).toString(),
    },
    CookieManager: {
      setCookie: async (url: string, {name, value}: {name: string; value: string}) => {
        network.cookiesFor(url).set(name, value);
        return true;
      },
      // Turns the stored pairs into an object by cookie name, each entry holding its name and
      // value.
      getCookies: async (url: string) =>
        engine.own(Object.fromEntries(Array.from(network.cookiesFor(url), ([name, value]) => [name, {name, value}]))),
      clearByName: async (url: string, name: string) => network.cookiesFor(url).delete(name),
      clearAll: async () => {
        network.cookies.clear();
        return true;
      },
    },
  };
}
