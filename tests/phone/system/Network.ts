/*
 * Answers requests from files or over HTTP, with one set of cookies per host. `send` lists a
 * request as under way while `ask` carries it out, and `isQuiet` reads that list.
 */
import {readFile} from 'node:fs/promises';
import {fileURLToPath} from 'node:url';

export interface Call {
  url: string;
  method?: string;
  headers?: [string, string][];
  body?: Uint8Array | FormData | string | null;
  signal?: AbortSignal;
}

/** Sends the phone's requests, and stores its cookies and blobs. The app and its web pages share the cookies. */
export class Network {
  /** The contents of blobs. The app has only their ids. */
  readonly blobs = new Map<string, Buffer>();
  readonly cookies = new Map<string, Map<string, string>>();
  private readonly underWay = new Set<Promise<Response>>();

  get isQuiet() {
    // A request leaves the list when its response arrives, although the body may still be loading.
    return this.underWay.size === 0;
  }

  cookiesFor(url: string) {
    const {host} = new URL(url);
    const found = this.cookies.get(host) ?? new Map<string, string>();
    // Stores a new map at once, so that cookies added by the caller are kept.
    this.cookies.set(host, found);
    return found;
  }

  async send(call: Call) {
    const response = this.ask(call);
    this.underWay.add(response);
    try {
      return await response;
    } finally {
      // Failed requests are removed too, or the network would never be quiet again.
      this.underWay.delete(response);
    }
  }

  private async ask({url, method, headers = [], body, signal}: Call) {
    if (url.startsWith('file:')) return new Response(await readFile(fileURLToPath(url)));
    const jar = this.cookiesFor(url);
    const sent = new Headers(headers);
    if (jar.size) sent.set('Cookie', Array.from(jar, pair => pair.join('=')).join('; '));
    const response = await fetch(url, {method, headers: sent, body: body as BodyInit, signal});
    for (const line of response.headers.getSetCookie()) {
      // Keeps only name and value: "id=7; Path=/" gives "id" and "7".
      const [, name, value] = line.match(/^([^=]+)=([^;]*)/) ?? [];
      jar.set(name, value);
    }
    return response;
  }
}
