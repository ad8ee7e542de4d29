/*
 * Presses the step "check_project" and looks at the layout that reaches `Navigation.showModal`, to
 * see which project or form was opened. The projects come either from the model, filled directly
 * by the test, or from the test server's list of active ones. The cases cover which project is
 * preferred, and the difference between having no projects and failing to load them.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {serverWithMember, signInMember, watchNotices} from '@/model/testing';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {rootStore} from '@/stores/rootStore';
import {onTypePress} from './onTypePress';
import {SetupGuideController} from './SetupGuideController';

// The pause before a step is checked ends at once, so the check is already done when `onTypePress`
// resolves.
vi.mock('@/core/wait', () => ({wait: vi.fn(async () => {})}));
const server = serverWithMember();
const notices = watchNotices();
const shown = vi.spyOn(Navigation, 'showModal').mockResolvedValue('modal');
beforeEach(() => {
  SetupGuideController.removeAll();
  // Also clears `lastCall`, so `opened()` is undefined until the current test opens something.
  shown.mockClear();
});

const project = (_id: string, name: string, created_at: string) => ({
  _id,
  created_at,
  event: {_id: `event of ${_id}`, event_name: name},
});
const older = project('p1', 'Hollis & June', '2030-01-01T10:00:00Z');
const newer = project('p2', 'Sato dinner', '2030-02-01T10:00:00Z');
const sample = project('p3', 'Example Project with Quillnest', '2030-03-01T10:00:00Z');

// biome-ignore lint/suspicious/noExplicitAny: layouts of many forms
const opened = () => (shown.mock.lastCall as any)?.[0].stack.children[0].component;

// The sample project wins wherever it stands. Without it the oldest one wins: p1 from January,
// although p2 from February was put in first. With an empty model, the first listed project is
// used.
test.each([
  {held: [newer, sample, older], id: 'p3'},
  {held: [newer, older], id: 'p1'},
  {held: [], id: 'the first one in the list'},
])('with $held.length projects in the model, the step opens $id', async ({held, id}) => {
  NonRealmWorkspaceManager.instance.createOrUpdateEntitiesNew(held);
  await onTypePress('check_project', 'guide');
  const [{id: listed}] = rootStore.projectsStore.getProjectsByStageId('active');
  const openedId = opened().passProps.data.workspace().id;
  expect([opened().name, openedId]).toEqual([PrivateRoutes.Project, held.length ? id : listed]);
  expect(SetupGuideController.isItemChecked('check_project')).toBe(true);
});

test("a member without projects gets the form for a new one, but not if the projects couldn't be loaded", async () => {
  await signInMember(server, 'new');
  await server.failNext('workspaces/pipeline');
  // The list failed to load, so an empty result proves nothing: there is a notice and no form.
  await onTypePress('check_project', 'guide');
  expect([opened(), notices.texts()]).toEqual([undefined, ['An error occurred please try again']]);

  await onTypePress('check_project', 'guide');
  expect(opened().name).toBe(PrivateRoutes.CreateProject);
  // The form alone doesn't complete the step, because the member hasn't seen a project yet.
  expect(SetupGuideController.isItemChecked('check_project')).toBe(false);
});
