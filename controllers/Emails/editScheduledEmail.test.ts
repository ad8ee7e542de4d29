/*
 * Checks `canEditScheduledEmail` against a seeded project. Each case lays its own fields over an
 * ordinary email that the signed-in member sends to the whole project, so a case names only what
 * differs. The same email is then checked again after the member has been taken out of the
 * project, where the answer must be false whatever it was before.
 */
import {expect, test} from 'vitest';
import {getWorkspaceAndAttachments} from '@/model/controllers/workspace/fetching';
import {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {serverWithMember} from '@/model/testing';
import {classicFileId} from '@/server/seed/classicFiles';
import {personId} from '@/server/seed/contacts';
import {ids} from '@/server/seed/ids';
import {projectId} from '@/server/seed/projects';
import {smartFileId} from '@/server/seed/smartFiles';
import {rootStore} from '@/stores/rootStore';
import {canEditScheduledEmail} from './editScheduledEmail';

serverWithMember();
const workspaceId = projectId('Hollis & June');

/**
 * The default is a smart file of the seed. The id made from 'gone' is for the case in which no
 * file can be found, so the clients it would reach are unknown.
 */
const flow = (id = smartFileId('See you soon')) => ({type: 'workspace_flow_email', data: {_id: id}});
const contract = {type: 'workspace_file_email', data: {workspace_files: [{_id: classicFileId('Wedding contract')}]}};
/**
 * Leaves one recipient. An attached file that also reaches another client of the project then
 * makes the email uneditable, while an email without a file stays editable.
 */
const forHollis = {feed_email_recipients: [{recipient_id: personId('Hollis Grant')}]};

test.each<{what: string; item: object; canEdit: boolean}>([
  {what: 'the member’s own', item: forHollis, canEdit: true},
  {what: 'a colleague’s', item: {sender_id: ids.member}, canEdit: false},
  {what: 'an automation’s', item: {data: {system_generated: true}}, canEdit: false},
  {what: 'with a smart file for all clients', item: flow(), canEdit: true},
  {what: 'with a contract for all clients', item: contract, canEdit: true},
  {what: 'with a smart file for one client', item: {...flow(), ...forHollis}, canEdit: false},
  {what: 'with a contract for one client', item: {...contract, ...forHollis}, canEdit: false},
  {what: 'with a deleted file', item: flow('gone'), canEdit: false},
])('a scheduled email can be edited, $what: $canEdit', async ({item, canEdit}) => {
  // Must come first, because the tested function looks up the workspace's files synchronously and
  // loads nothing itself.
  await getWorkspaceAndAttachments(workspaceId);
  const workspace = NonRealmWorkspaceManager.instance.getById(workspaceId);
  if (!workspace) throw new Error('The project is not there');
  // All members are recipients by default, so every client of an attached file has already been
  // addressed.
  const feed_email_recipients = workspace.members?.map(({id}) => ({recipient_id: id}));
  const email = {_id: 'email', type: 'workspace_email', sender_id: rootStore.userStore.id, feed_email_recipients};
  // The case is spread last and wins: `{sender_id: ids.member}` replaces the sender and keeps the
  // recipients, while `forHollis` replaces the recipients and keeps the sender.
  const feedItem = new NonRealmFeedItem({...email, ...item});
  expect(canEditScheduledEmail(feedItem, workspace)).toBe(canEdit);

  workspace.members = workspace.getWorkspaceMemberExclusive();
  // A member who has left the project can't send emails there.
  expect(canEditScheduledEmail(feedItem, workspace)).toBe(false);
});
