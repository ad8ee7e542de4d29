import {useEffect, useState} from 'react';
import {handlePageMessage} from '@/bridge/handlePageMessage';
import {WebViewController} from '@/bridge/WebViewController';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import type {PersistentWebViewWrapperProps} from './PersistentWebViewWrapper';

/** A screen that comes back into sight takes the page when the one above it has gone. */
const PAGE_COMES_BACK_MS = 200;

export function usePersistentWebViewWrapper({componentId, name, action, onMessage}: PersistentWebViewWrapperProps) {
  const {webviewStore} = rootStore;
  const {currentActionLayerId, timesRevived} = webviewStore;
  const [isRegistered, setRegistered] = useState(false);
  const [isGivenUp, setGivenUp] = useState(false);

  useOnMount(() => {
    webviewStore.setCurrentActionLayerId(componentId);
    setRegistered(true);
    return () => webviewStore.removeActionLayer(componentId);
  });

  // Before it is registered it is the newest, and after all have gone anybody may show the page.
  const isCurrent = !isRegistered || currentActionLayerId === undefined || currentActionLayerId === componentId;
  useEffect(() => {
    if (!isCurrent) return setGivenUp(true);
    const timer = setTimeout(() => setGivenUp(false), PAGE_COMES_BACK_MS);
    return () => clearTimeout(timer);
  }, [isCurrent]);
  const isVisible = isCurrent && !isGivenUp;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that was revived has to hear it again
  useEffect(() => {
    if (!isVisible || !action) return;
    if (webviewStore.shouldExecuteLayerAction(componentId)) WebViewController.openPageExecutor(action);
    else webviewStore.removeDummyWebViewMode(componentId);
  }, [isVisible, action, timesRevived]);

  return {
    isVisible,
    timesRevived,
    onMessage: useLatestCallback((data: string, address: string) => {
      const message = handlePageMessage(data, address, name);
      if (message) onMessage?.(message);
    }),
  };
}
