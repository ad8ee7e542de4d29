/*
 * Checks which changes make rows that are still on their way outdated, and what a refresh leaves
 * of the selected stage. The cases of the table ask for the first page of s1, apply one change and
 * then call the function that `askForRows` returned.
 */
import {expect, test} from 'vitest';
import {ProjectsStore} from './ProjectsStore';

test.each([
  {name: 'the same list', change: () => {}, isCurrent: true},
  {name: 'a new first page', change: (store: ProjectsStore) => store.askForRows('s1', true), isCurrent: false},
  {name: 'a further page', change: (store: ProjectsStore) => store.askForRows('s1', false), isCurrent: true},
  {name: 'another sort', change: (store: ProjectsStore) => store.clearAllProjects(), isCurrent: false},
  {name: 'a refresh', change: (store: ProjectsStore) => store.clearProjectsExcludingStage('s1'), isCurrent: true},
  {
    name: 'a refresh of others',
    // Keeping only s2 drops the list object of s1, so the later comparison with it fails.
    change: (store: ProjectsStore) => store.clearProjectsExcludingStage('s2'),
    isCurrent: false,
  },
  {name: 'a logout', change: (store: ProjectsStore) => store.dispose(), isCurrent: false},
])('rows that arrive after $name belong to the list: $isCurrent', ({change, isCurrent}) => {
  const store = new ProjectsStore();
  // Must be taken before the change, as it remembers the list object of this moment.
  const counts = store.askForRows('s1', true);
  change(store);
  expect(counts()).toBe(isCurrent);
});

test('a refresh keeps the projects of the selected stage', () => {
  const store = new ProjectsStore();
  for (const stage of ['s1', 's2']) {
    store.updateProjects(stage, [{id: stage, untracked: false, isArchived: false, event: {id: 'e1'}}]);
    store.setDidLoadAllStage(stage, true);
  }
  store.clearProjectsExcludingStage('s1');

  expect(store.getProjectsByStageId('s1')).toHaveLength(1);
  expect(store.didLoadAllStage('s1')).toBe(true);
  // The flag has to go with the rows, or s2 would be empty and yet count as fully loaded.
  expect(store.getProjectsByStageId('s2')).toEqual([]);
  expect(store.didLoadAllStage('s2')).toBe(false);
});
