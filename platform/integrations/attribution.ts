/*
 * Reports the app start to the attribution service and turns opened links into data for the
 * caller. `start` subscribes to links, handles the one that opened the app, and then sends the
 * start request, whose conversion data goes to `onInstall`. Links on marketing hosts are followed
 * to their target only once `setResolvedHosts` has named those hosts, as the list starts empty.
 * User ids and push tokens go through the outbox instead.
 */
import {buildConfiguration} from '../buildConfiguration';
import {links} from '../links';
import {installId} from './installId';
import {fetchJson} from './sendRequest';
import {serviceOutbox} from './serviceOutbox';
import {serviceUrl} from './serviceUrl';
import {withoutSecrets} from './withoutSecrets';

export type AttributionData = Record<string, string | undefined>;

export interface AttributedLink {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND';
  data: AttributionData;
}

interface Options {
  key: string;
  onInstall(data: Record<string, unknown>): void;
  onLink(link: AttributedLink): void;
}

const LONG_NAMES: Record<string, string> = {pid: 'media_source', c: 'campaign'};

const outbox = serviceOutbox('attribution');

let resolvedHosts: string[] = [];

/** Marketing links go to a host that counts the tap and redirects. */
async function resolve(address: string) {
  const {host} = new URL(address);
  if (!resolvedHosts.includes(host)) return address;
  return (await fetch(address, {credentials: 'omit'})).url;
}

async function read(address: string): Promise<AttributedLink | undefined> {
  const link = await resolve(address);
  const url = new URL(link);
  const isOwn = url.host === buildConfiguration.attributionLinkHost;
  // Links on other hosts count only with a `deep_link_value`; without one they are ignored and
  // `onLink` isn't called.
  if (!isOwn && !url.searchParams.has('deep_link_value')) return undefined;

  // `link` is the address after the redirect. With `?pid=mail&c=spring`, the data also gets
  // `media_source: 'mail'` and `campaign: 'spring'`; other names stay as they are.
  const data: AttributionData = {link};
  url.searchParams.forEach((value, name) => {
    data[LONG_NAMES[name] ?? name] = value;
  });
  return {deepLinkStatus: 'FOUND', data};
}

export const attribution = {
  deviceId: installId,

  setResolvedHosts(hosts: string[]) {
    resolvedHosts = hosts;
    return hosts;
  },

  async start({key, onInstall, onLink}: Options) {
    const take = async (address: string | null) => {
      // A malformed address or a failed redirect counts as no link, so it can't cause an unhandled
      // rejection.
      const link = address && (await read(address).catch(() => undefined));
      if (link) onLink(link);
    };
    links.subscribe(address => void take(address));
    // Not awaited, so that a slow redirect doesn't hold up the start request.
    void take(await links.initialURL());

    const deviceId = await installId();
    const response = await fetchJson<{conversion?: Record<string, unknown>}>(serviceUrl('attribution'), {
      body: withoutSecrets({type: 'start', key, deviceId}),
    });
    if (response.conversion) onInstall(response.conversion);
    return response;
  },

  setUserId: (userId: string) => outbox.add({type: 'user', userId}),
  setPushToken: (push_token: string) => outbox.add({type: 'uninstall', push_token}),
};
