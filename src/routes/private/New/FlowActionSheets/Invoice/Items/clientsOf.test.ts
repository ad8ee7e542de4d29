/*
 * Checks `clientsOf` against a seeded server while one file passes through three states: no list
 * of members, the full list, and a list with one member. The order of the steps matters, because
 * each one changes the stored file that the next one reads.
 */
import {expect, test} from 'vitest';
import {FlowController} from '@/model/controllers/FlowController';
import {updateFlowStore} from '@/model/controllers/flow/lookup';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {serverWithMember} from '@/model/testing';
import {projectId} from '@/server/seed/projects';
import {smartFileId} from '@/server/seed/smartFiles';
import {clientsOf} from './clientsOf';

serverWithMember();

const id = smartFileId('Garden wedding');
const names = () => clientsOf(id).map(({fullName}) => fullName);

test('an invoice can be billed to the clients of its file, but not to colleagues', async () => {
  await WorkspaceController.getWorkspace(projectId('Petra & Milo'));
  // The file was loaded with its project, without a list of members
  expect(names()).toEqual(['Petra Novak', 'Milo Hart']);

  const {members} = await FlowController.getFlow(id);
  // Three members but only two names: the third is in the file's list but isn't among the clients,
  // so it is dropped.
  expect(members).toHaveLength(3);
  expect(names()).toEqual(['Petra Novak', 'Milo Hart']);

  updateFlowStore({id, members: (members as object[]).slice(-1)});
  expect(names()).toEqual(['Milo Hart']);
});
