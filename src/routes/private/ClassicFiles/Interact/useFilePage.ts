import {useEffect, useMemo, useRef, useState} from 'react';
import {WebAppCommands} from '@/bridge/WebAppCommands';
import {WebViewController} from '@/bridge/WebViewController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {rootStore} from '@/stores/rootStore';

interface FilePageOptions {
  isVisible: boolean;
  /** The page shows the file already: the screen below has opened it. */
  isOpen?: boolean;
  /** Each time that the screen comes back: the editors over it have changed the file. */
  opensAnew?: boolean;
}

/**
 * Keeps the one hosted page on the file of this screen. Other screens turn it to files of their own; a screen that comes
 * back into sight takes it back, and one that is covered leaves it alone.
 */
export function useFilePage(
  file: NonRealmWorkspaceFile | undefined,
  {isVisible, isOpen = false, opensAnew = false}: FilePageOptions,
) {
  const {id: fileId, fileVersion} = file ?? {};
  const latest = file?._isVersionLess() ? 0 : (file?.fileVersionContainer?.versions?.length ?? 0);
  const version = fileVersion && fileVersion < latest ? fileVersion : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the newest version opens without its number
  const action = useMemo(
    () => (fileId ? WebAppCommands.goToFile({fileId, params: version ? {version} : undefined}) : undefined),
    [fileId, fileVersion, version],
  );
  const sent = useRef(isOpen ? action : undefined);
  const [isLoading, setLoading] = useState(!isOpen);
  const {timesRevived} = rootStore.webviewStore;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a fresh page shows nothing yet
  useEffect(() => {
    if (!isVisible || !action) return;
    if (!opensAnew && sent.current === action && WebViewController.isOpen(action)) return;
    sent.current = action;
    setLoading(true);
    WebViewController.openPageExecutor(action);
  }, [isVisible, action, timesRevived]);

  useEffect(() => {
    if (!isOpen && action) return () => WebViewController.closeFile(action);
  }, [isOpen, action]);

  return {
    isLoading,
    onLoaded: () => setLoading(false),
    /** Whether what the page is told now reaches this file. */
    isOpen: () => Boolean(action && WebViewController.isOpen(action)),
  };
}
