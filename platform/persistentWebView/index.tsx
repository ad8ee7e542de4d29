import {useEffect, useRef, useSyncExternalStore} from 'react';
import {Listeners} from '../Listeners';
import {WebView} from '../webView';
import type {WebViewHandle} from '../webView/types';
import type {PersistentPage, PersistentWebViewComponent} from './types';

type Source = Parameters<PersistentPage['navigate']>[0];

const changes = new Listeners<void>();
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
  destroy: () => show(),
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

  return page ? <WebView {...props} title="Quillnest" ref={handle} source={page} /> : null;
};
