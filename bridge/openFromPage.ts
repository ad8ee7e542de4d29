import {Globals} from '@/core/Globals';
import {Log} from '@/core/Log';
import {NetworkController} from '@/core/NetworkController';
import {openExternalUrl} from '@/core/openExternalUrl';

function addressFrom(url: string) {
  try {
    return new URL(url, NetworkController.getQNUrl());
  } catch {
    return undefined;
  }
}

/** Only allows HTTPS, so that the page can't open other apps, and HTTP for the app's own server and in a simulator. */
export async function openFromPage(url?: string) {
  const address = url ? addressFrom(url) : undefined;
  if (!address) return;
  const isPlain =
    address.protocol === 'http:' && (Globals.IS_SIMULATOR || NetworkController.isSameDomain(address.href));
  if (address.protocol === 'https:' || isPlain) await openExternalUrl(address.href);
  else Log.log('The page wanted to open', address.href);
}
