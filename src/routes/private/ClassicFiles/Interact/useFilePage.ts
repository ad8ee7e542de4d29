import {useEffect, useMemo, useRef, useState} from 'react';
import {WebAppCommands} from '@/bridge/WebAppCommands';
import {WebViewController} from '@/bridge/WebViewController';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {rootStore} from '@/stores/rootStore';

interface FilePageOptions {
  isVisible: boolean;
  /** True if the screen below has already opened the file in the web page. */
  isOpen?: boolean;
  /** Reloads the file each time this screen becomes visible, because the editors above it may have changed the file. */
  reopens?: boolean;
}

/**
 * Shows this screen's file in the web page that all screens share. Other screens open their own files in it. So this
 * screen opens its file again when it becomes visible, and does nothing while another screen covers it.
 */
export function useFilePage(
  file: NonRealmWorkspaceFile | undefined,
  {isVisible, isOpen = false, reopens = false}: FilePageOptions,
) {
  const {id: fileId, fileVersion} = file ?? {};
  const latest = file?._isVersionLess() ? 0 : (file?.fileVersionContainer?.versions?.length ?? 0);
  const version = fileVersion && fileVersion < latest ? fileVersion : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another `fileVersion` needs a new action
  const action = useMemo(
    () => (fileId ? WebAppCommands.goToFile({fileId, params: version ? {version} : undefined}) : undefined),
    [fileId, fileVersion, version],
  );
  const sent = useRef(isOpen ? action : undefined);
  const [isLoading, setLoading] = useState(!isOpen);
  const {timesRevived} = rootStore.webviewStore;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a restarted web page must load the file again
  useEffect(() => {
    if (!isVisible || !action) return;
    if (!reopens && sent.current === action && WebViewController.isOpen(action)) return;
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
    /** Whether the web page currently shows this file, so that commands to the page reach it. */
    isOpen: () => Boolean(action && WebViewController.isOpen(action)),
  };
}
