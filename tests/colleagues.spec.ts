/*
 * Two browser tests of how one project looks to different accounts. The first creates a project
 * through the page, then opens it in a second page signed in as a member. The second prepares a
 * meeting and a completed project through server requests before signing in, so the page starts
 * from that state.
 */
import {instant} from '@/server/days';
import {projectId} from '@/server/seed/projects';
import {button, expect, field, signIn, test} from './support/app';

test('a new project is still there after a reload, and colleagues see it', async ({browser, page, server}) => {
  await signIn(page);
  await button(page, 'Create').click();
  await button(page, 'Project').click();
  await field(page, 'Project name*').fill('Ada & Lin');
  await button(page, 'Next: add client to project').click();
  await page.getByRole('button', {name: 'June Abara'}).click();
  await expect(page.getByRole('heading', {name: 'Ada & Lin'})).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', {name: /^Ada & Lin/})).toHaveCount(1);

  // A page made by the browser gets its own context, so this sign-in shares no cookies or storage
  // with the first page.
  const colleague = await browser.newPage({baseURL: server.url, viewport: {width: 390, height: 844}});
  await signIn(colleague, 'member');
  await colleague.getByRole('button', {name: /^Ada & Lin/}).click();
  await expect(colleague.getByRole('heading', {name: 'Ada & Lin'})).toBeVisible();
  await expect(colleague.getByText('June Abara')).toBeVisible();
  await colleague.close(); // or it would send requests during the next test
});

test('a collaborator of another business sees its meeting, and can write an email in the finished project', async ({
  page,
  server,
}) => {
  const workspace_id = projectId('Garden Festival');
  const planner = await server.signIn('birthday');
  const date_time_start = instant(3);
  await planner.post(`users/${planner.id}/calendar_item`, {title: 'Tasting', workspace_id, date_time_start});
  await planner.put(`workspaces/${workspace_id}/block`, {reason: 'Completed'});

  await signIn(page);
  await button(page, 'Search').click();
  await field(page, 'Type to search').fill('Garden Fest');
  await page.getByRole('button', {name: /^Garden Festival/}).click();
  await expect(page.getByText(/^Tasting scheduled for/)).toBeVisible();
  // Visible text but no button: the meeting can be read here, not opened. The line above waits for
  // it to appear; a count of zero would also pass on an empty screen.
  await expect(page.getByRole('button', {name: /^Tasting/})).toHaveCount(0);

  await button(page, 'Send email').click();
  await button(page, 'Attach').click();
  await expect(button(page, 'Take new photo')).toBeVisible();
  await expect(button(page, 'Smart file')).toHaveCount(0);
});
