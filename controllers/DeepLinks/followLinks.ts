import {StoreAccess} from '@/core/StoreAccess';
import {tryAndLog} from '@/core/tryAndLog';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {links} from '@/platform/links';
import type {PendingDeepLink} from '@/stores/DeepLinkingStore';
import type {RootStore} from '@/stores/rootStore';

let isLaunchUrlRead = false;
let hasLinkCome = false;
/** Links that arrived before the member's records were loaded. */
const waiting: string[] = [];

/** Loads the handler only when a link arrives: it imports most of the app, and most starts don't need it. */
function withHandler(
  use: (handler: typeof import('./DeepLinkingHandlerController').DeepLinkingHandlerController) => void,
) {
  hasLinkCome = true;
  return tryAndLog('A link from outside', async () =>
    use((await import('./DeepLinkingHandlerController')).DeepLinkingHandlerController),
  );
}

/** The attribution service opens these links itself, and then passes the actual link to the app. */
function isForAttribution(url: string) {
  const {attributionLinkHost, countingLinkHosts} = buildConfiguration;
  return [attributionLinkHost, ...countingLinkHosts].some(host => url.includes(host));
}

/** Opens incoming links while the walkthrough or the member's tabs are shown. Returns a function that stops this. */
export function followLinks(isLoggedIn: boolean) {
  /** For a signed-in member, links wait until the records of the member and the company are loaded. */
  const isReady = (stores?: RootStore) =>
    !isLoggedIn || Boolean(stores?.deepLinkingStore.isUserFetched && stores.deepLinkingStore.isCompanyFetched);

  const followWaiting = () => {
    for (const url of waiting.splice(0)) void withHandler(handler => handler.handleUrl({url, isLoggedIn}));
  };
  const onReady = (isNowReady: boolean) => {
    if (!isNowReady) return;
    if (isLoggedIn && hasLinkCome) void withHandler(handler => handler.onLogin());
    followWaiting();
  };
  const takeUrl = (url: string | null) => {
    if (!url || isForAttribution(url)) return;
    waiting.push(url);
    if (isReady(StoreAccess.get())) followWaiting();
  };
  if (!isLaunchUrlRead) void tryAndLog('The link that started the app', async () => takeUrl(await links.initialURL()));
  isLaunchUrlRead = true;

  const readyLink = (stores: RootStore) => (isReady(stores) ? stores.deepLinkingStore.deepLinkData : undefined);
  const takeLink = (link?: PendingDeepLink) => {
    if (!link) return;
    StoreAccess.get()?.deepLinkingStore.setDeepLinkData(undefined);
    const {url, appsFlyerProps, useDirectHandling} = link;
    void withHandler(handler =>
      handler[useDirectHandling ? 'directUrl' : 'handleUrl']({url, isLoggedIn, appsFlyerProps}),
    );
  };

  const stops = [
    links.subscribe(takeUrl),
    StoreAccess.follow(isReady, onReady),
    StoreAccess.follow(readyLink, takeLink),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
