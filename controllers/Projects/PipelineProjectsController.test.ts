/*
 * Runs the pipeline controller against a test server, with the real store in between, and checks
 * what a stage lists after paging, failures and late responses. The tests share `rootStore`, so
 * the rows are cleared before each one. Requests are made to fail or wait by their path, and must
 * be prepared before the fetch that is meant to meet them.
 */
import {beforeEach, expect, test} from 'vitest';
import {SORT_PROJECT_PROPERTIES} from '@/constants/DomainConstants/SORT_PROJECT_PROPERTIES';
import {LoadState} from '@/constants/LoadState';
import {serverWithMember} from '@/model/testing';
import {rootStore} from '@/stores/rootStore';
import {PipelineProjectsController} from './PipelineProjectsController';

const ACTIVE = 'active';
const PIPELINE = 'workspaces/pipeline';
/**
 * Taking the methods off the object works because they call each other through
 * `PipelineProjectsController` and not through `this`.
 */
const {fetchProjects, reload, updateSortParams, getProjectsByStageId} = PipelineProjectsController;

const server = serverWithMember();

const names = () => getProjectsByStageId(ACTIVE).map(({eventName}) => eventName ?? '');
const state = () => rootStore.projectsStore.loadStates[ACTIVE];

beforeEach(async () => {
  PipelineProjectsController.clearInMemoryProjects();
});

test('the pages are added one after the other, and no project is listed twice', async () => {
  await fetchProjects(ACTIVE, false);
  expect(names()).toHaveLength(25);
  // Pages 2, 3 and 4 follow the first one, so at most 4 * 25 = 100 rows can arrive.
  for (let page = 2; page < 5; page++) await fetchProjects(ACTIVE, true);
  const ids = getProjectsByStageId(ACTIVE).map(({id}) => id);
  expect(ids.length).toBeGreaterThan(50);
  expect(new Set(ids).size).toBe(ids.length);
  expect(PipelineProjectsController.didLoadAllStage(ACTIVE)).toBe(true);
});

test('a project without a cover or stage is shown, and only the one without an event is left out', async () => {
  // The first project has only an id and an event, the least that still makes a row.
  const data = [{_id: 'bare', active_state: true, event: {_id: 'e', event_name: 'Bare'}}, {_id: 'broken'}];
  await server.failNext(PIPELINE, 200, {body: {data, last_page: true}});
  await fetchProjects(ACTIVE, false);
  expect(names()).toEqual(['Bare']);
});

test("a failed refresh keeps the old rows, and a failed first load isn't shown as an empty stage", async () => {
  await server.failNext(PIPELINE);
  await fetchProjects(ACTIVE, false);
  expect([state(), names()]).toEqual([LoadState.FAILED, []]);

  await fetchProjects(ACTIVE, false);
  const before = names();
  await server.failNext(PIPELINE, 503, {times: 2}); // the stages have the same URL
  await reload(ACTIVE);
  expect([state(), names()]).toEqual([LoadState.FAILED, before]);
});

test('a response in the old sort order, or for the previous company, is ignored', async () => {
  const byName = SORT_PROJECT_PROPERTIES.find(({key}) => key === 'eventName') ?? SORT_PROJECT_PROPERTIES[0];
  await server.delayNext(PIPELINE, 150);
  const late = fetchProjects(ACTIVE, false);
  // Clears the rows while the first request is still waiting, which makes that request outdated.
  updateSortParams({sortBy: byName, isAscending: false});
  await fetchProjects(ACTIVE, false);
  await late;
  expect(names()).toHaveLength(25);
  expect(names()).toEqual([...names()].sort((a, b) => a.localeCompare(b)));

  await server.delayNext(PIPELINE, 50);
  const ofOtherBusiness = fetchProjects(ACTIVE, false);
  // Two different ids in a row make sure that the company changes, whichever one the store held
  // before.
  rootStore.projectsStore.enterCompany('here');
  rootStore.projectsStore.enterCompany('there');
  await ofOtherBusiness;
  expect([state(), names()]).toEqual([undefined, []]);
});
