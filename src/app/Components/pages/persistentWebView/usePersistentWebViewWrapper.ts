import {useEffect, useState} from 'react';
import {handlePageMessage} from '@/bridge/handlePageMessage';
import {WebViewController} from '@/bridge/WebViewController';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {rootStore} from '@/stores/rootStore';
import type {PersistentWebViewWrapperProps} from './PersistentWebViewWrapper';

/** When the screen above has closed, this screen waits this long until it shows the page again. */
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

  // A screen that isn't registered yet is the newest one. If `currentActionLayerId` is undefined, all registered
  // screens have closed, and any screen may show the page.
  const isCurrent = !isRegistered || currentActionLayerId === undefined || currentActionLayerId === componentId;
  useEffect(() => {
    if (!isCurrent) return setGivenUp(true);
    const timer = setTimeout(() => setGivenUp(false), PAGE_COMES_BACK_MS);
    return () => clearTimeout(timer);
  }, [isCurrent]);
  const isVisible = isCurrent && !isGivenUp;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page needs the command again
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
