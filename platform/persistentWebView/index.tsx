import {useEffect, useRef, useSyncExternalStore} from 'react';
import {Listeners} from '../Listeners';
import {WebView} from '../webView';
import type {WebViewHandle} from '../webView/types';
import type {PersistentPage, PersistentWebViewComponent} from './types';

type Source = Parameters<PersistentPage['navigate']>[0];

/** The page needs a moment to run its last script before it is removed. */
const LAST_SCRIPT_MS = 100;

const changes = new Listeners<void>();
const gone = new Listeners<void>();
let source: Source | undefined;
let shown: WebViewHandle | null = null;

function show(next?: Source) {
  source = next;
  changes.emit();
}

/**
 * A phone can't move a loaded page to another view. Each view that takes over loads the page again, and the page
 * reports again that it is ready.
 */
export const persistentPage: PersistentPage = {
  navigate: page => show({...page}),
  injectJavaScript: script => shown?.injectJavaScript(script),
  whenGone: gone.subscribe,
  destroy(lastScript) {
    if (!lastScript) return show();
    shown?.injectJavaScript(lastScript);
    const last = source;
    setTimeout(() => source === last && show(), LAST_SCRIPT_MS);
  },
};

export const PersistentWebView: PersistentWebViewComponent = props => {
  const page = useSyncExternalStore(changes.subscribe, () => source);
  const handle = useRef<WebViewHandle>(null);

  useEffect(() => {
    const own = handle.current;
    shown = own;
    return () => {
      if (shown === own) shown = null;
    };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page always replaces the old one
  useEffect(() => {
    gone.emit();
    return () => gone.emit();
  }, [page]);

  return page ? <WebView {...props} title="Quillnest" ref={handle} source={page} isCached={false} /> : null;
};
