import {beforeEach, expect, test, vi} from 'vitest';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {serviceWithMember} from '@/model/testing';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Navigation} from '@/platform/navigation';
import {onTypePress} from './onTypePress';
import {SetupGuideController} from './SetupGuideController';

vi.mock('@/core/wait', () => ({wait: vi.fn(async () => {})}));
serviceWithMember();
const shown = vi.spyOn(Navigation, 'showModal').mockResolvedValue('modal');
beforeEach(() => {
  SetupGuideController.removeAll();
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

test.each([
  {projects: [newer, sample, older], opens: PrivateRoutes.Project, id: 'p3', isDone: true},
  {projects: [newer, older], opens: PrivateRoutes.Project, id: 'p1', isDone: true},
  {projects: [], opens: PrivateRoutes.CreateProject, id: undefined, isDone: false},
])('with $projects.length projects the step opens $id', async ({projects, opens, id, isDone}) => {
  NonRealmWorkspaceManager.instance.createOrUpdateEntitiesNew(projects);
  await onTypePress('check_project', 'guide');
  // biome-ignore lint/suspicious/noExplicitAny: layouts of many forms
  const [{stack}] = shown.mock.lastCall as any;
  const {component} = stack.children[0];
  expect(component.name).toBe(opens);
  expect(component.passProps.data.workspaceId).toBe(id);
  expect(SetupGuideController.isItemChecked('check_project')).toBe(isDone);
});
