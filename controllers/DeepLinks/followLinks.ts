import {attempt} from '@/core/attempt';
import {StoreAccess} from '@/core/StoreAccess';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {links} from '@/platform/links';
import type {PendingDeepLink} from '@/stores/DeepLinkingStore';
import type {RootStore} from '@/stores/rootStore';

let isLaunchUrlRead = false;
let hasLinkCome = false;

/** It reaches into the whole app, and most starts do without. */
function withHandler(
  use: (handler: typeof import('./DeepLinkingHandlerController').DeepLinkingHandlerController) => void,
) {
  hasLinkCome = true;
  return attempt('A link from outside', async () =>
    use((await import('./DeepLinkingHandlerController')).DeepLinkingHandlerController),
  );
}

/** The attribution service follows these itself, and hands on what stands behind them. */
function isForAttribution(url: string) {
  const {attributionLinkHost, countingLinkHosts} = buildConfiguration;
  return [attributionLinkHost, ...countingLinkHosts].some(host => url.includes(host));
}

/** Takes in links while one of the app's two first screens stands. Answers how to stop. */
export function followLinks(isLoggedIn: boolean) {
  if (isLoggedIn && hasLinkCome) void withHandler(handler => handler.onLogin());

  const takeUrl = (url: string | null) => {
    if (url && !isForAttribution(url)) void withHandler(handler => handler.handleUrl({url, isLoggedIn}));
  };
  if (!isLaunchUrlRead) void attempt('The link that started the app', async () => takeUrl(await links.initialURL()));
  isLaunchUrlRead = true;

  /** A member's link waits until member and business are there. */
  const readyLink = ({deepLinkingStore: store}: RootStore) =>
    !isLoggedIn || (store.isUserFetched && store.isCompanyFetched) ? store.deepLinkData : undefined;
  const takeLink = (link?: PendingDeepLink) => {
    if (!link) return;
    StoreAccess.get()?.deepLinkingStore.setDeepLinkData(undefined);
    const {url, appsFlyerProps, useDirectHandling} = link;
    void withHandler(handler =>
      handler[useDirectHandling ? 'directUrl' : 'handleUrl']({url, isLoggedIn, appsFlyerProps}),
    );
  };

  const stops = [links.subscribe(takeUrl), StoreAccess.follow(readyLink, takeLink)];
  return () => {
    for (const stop of stops) stop();
  };
}
