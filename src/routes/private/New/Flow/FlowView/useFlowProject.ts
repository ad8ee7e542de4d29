/*
 * Looks up a file's project in the background, with up to five tries and a two-second pause after
 * each failure. Without an id the loop never starts, and the result stays undefined until a
 * project is found.
 */
import {useEffect, useState} from 'react';
import {tryAndLog} from '@/core/tryAndLog';
import {wait} from '@/core/wait';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

const MAX_TRIES = 5;
const PAUSE_MS = 2000;

/** Tries again after a failure. The file is shown without waiting for its project. */
export function useFlowProject(workspaceId?: string) {
  const [workspace, setWorkspace] = useState<NonRealmWorkspace>();

  useEffect(() => {
    let isWanted = !!workspaceId;
    const find = async () => {
      for (let tries = 1; isWanted && tries <= MAX_TRIES; tries++) {
        const hasLoaded = await tryAndLog('The project of a smart file', async () => {
          const found = await WorkspaceController.getWorkspaceWrapper(workspaceId ?? '');
          // Checked again after the request, because the id may have changed or the screen closed
          // meanwhile. A late answer must not replace the newer project.
          if (isWanted) setWorkspace(found);
        });
        if (hasLoaded) return;
        await wait(PAUSE_MS);
      }
    };
    void find();
    return () => {
      isWanted = false;
    };
  }, [workspaceId]);

  return workspace;
}
