/*
 * Checks `hasInvitees` for a meeting without a project, and for a project before and after it
 * loads.
 */
import {expect, test} from 'vitest';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {serverWithMember} from '@/model/testing';
import {ids, projectId} from '@/server/seed/ids';
import {hasInvitees} from './askToNotify';

const server = serverWithMember();

test('a meeting has invitees if its project has other members or has not loaded yet', async () => {
  const id = projectId('Hollis & June');
  await server.set('project', id, {member_ids: [ids.owner]});
  // The project exists on the server but has not been loaded, so the answer is still true.
  expect([hasInvitees(null), hasInvitees(id)]).toEqual([false, true]);
  await WorkspaceController.getWorkspace(id);
  expect(hasInvitees(id)).toBe(false);
});
