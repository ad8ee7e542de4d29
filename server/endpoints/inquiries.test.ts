/*
 * Tests the inquiries of projects and their suggested replies through a running server. The server
 * starts once and isn't reset between the tests, so they share its data and a rewritten reply
 * stays rewritten. Each test goes through a signed-in member, with `inquiryOf` as the short way to
 * read an inquiry.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {projectId} from '../seed/projects';
import {startForTests} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
  owner = await server.signIn('owner');
});
afterAll(() => server.close());

const inquiryOf = async (name: string) => (await owner.get(`fetch_inquiry_by_workspace/${projectId(name)}`)).body;

test('a member can rewrite a suggested reply until its attempts are used up', async () => {
  const {auto_suggestion: first} = await inquiryOf('Nadia & Owen');
  const data = {suggestion_id: first._id, edit_id: 'tone', option_id: 'formal'};

  const done = await owner.runTask('auto_suggest_edit', data);
  const {auto_suggestion: second} = JSON.parse(done.pending_task_result);
  // The count was at 1 before this edit, so one more edit is allowed and reaches the maximum of 3.
  expect(second).toMatchObject({attempts: 2, max_attempts: 3});
  expect(second.body).not.toBe(first.body);
  // Reads the inquiry again to show that the result of the task was also saved.
  expect((await inquiryOf('Nadia & Owen')).auto_suggestion).toEqual(second);

  await owner.runTask('auto_suggest_edit', data);
  // This third edit would be attempt 4 of 3, so the task is aborted.
  expect(await owner.runTask('auto_suggest_edit', data)).toMatchObject({
    pending_task_state: 'aborted',
    pending_task_error_message: 'This reply cannot be rewritten again.',
  });
});

test("a project without an inquiry says so, and strangers can't rate the suggested reply of another business", async () => {
  expect(await inquiryOf('Hale Wedding')).toEqual({error_message: 'inquiry not found'});
  const {auto_suggestion} = await inquiryOf('Nadia & Owen');
  const stranger = await server.signIn('new');
  // The id exists, but the answer is 404, so a stranger can't tell it from an unknown one.
  expect((await stranger.post(`inquiry_auto_suggestion_reaction/${auto_suggestion._id}/like`)).status).toBe(404);
});

test('a member can read every inquiry for which there is a notification', async () => {
  const {companies} = (await owner.get(`m/users/${owner.id}`)).body;
  for (const {_id: ctxc} of companies) {
    const {mobile_notifications} = (await owner.get('m/notifications', {limit: 100, ctxc})).body;
    const told = mobile_notifications.filter(({type}: {type: string}) => type === 'new_inquiry');
    // Without this, a company that has no such notifications would pass the test unnoticed.
    expect(told).not.toEqual([]);
    for (const {mobile_data} of told) {
      const {body} = await owner.get(`fetch_inquiry_by_workspace/${mobile_data.workspace_id}`, {ctxc});
      expect(body.questions, mobile_data.project_name).toHaveLength(5);
    }
  }
});
