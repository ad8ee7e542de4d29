import {useEffect, useRef, useSyncExternalStore} from 'react';
import {Listeners} from '../Listeners';
import {WebView} from '../webView';
import type {WebViewHandle} from '../webView/types';
import type {PersistentPage, PersistentWebViewComponent} from './types';

type Source = Parameters<PersistentPage['navigate']>[0];

/** A script that was handed to the page needs a moment before the page may go. */
const LAST_SCRIPT_MS = 100;

const changes = new Listeners<void>();
const gone = new Listeners<void>();
let source: Source | undefined;
let shown: WebViewHandle | null = null;

function show(next?: Source) {
  source = next;
  changes.emit();
}

/** A phone cannot move a page from view to view: each view that takes over loads it anew, and it reports itself again. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that is shown begins anew
  useEffect(() => {
    gone.emit();
    return () => gone.emit();
  }, [page]);

  return page ? <WebView {...props} title="Quillnest" ref={handle} source={page} isCached={false} /> : null;
};
