/*
 * Fills the memory with a member's data, logs out and checks that none of it remains. The sign-in,
 * company, pipeline, project and smart file calls load the stores and the model registry from a
 * seeded test server. Both are then searched for words from that seeded data, before and after
 * `clearMemberState`.
 */
import {afterAll, beforeAll, expect, test} from 'vitest';
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {enterCompany} from '@/controllers/Company/enterCompany';
import {PipelineProjectsController} from '@/controllers/Projects/PipelineProjectsController';
import {FlowController} from '@/model/controllers/FlowController';
import {getWorkspace} from '@/model/controllers/workspace/fetching';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {signInMember} from '@/model/testing';
import {ids} from '@/server/seed/ids';
import {projectId} from '@/server/seed/projects';
import {smartFileId} from '@/server/seed/smartFiles';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {clearMemberState} from './clearMemberState';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

/**
 * Collects the strings in a value and in everything nested in it. `seen` stops the recursion where
 * objects refer back to each other, and makes a shared object count once.
 */
function textsIn(value: unknown, seen = new Set<unknown>()): string[] {
  if (typeof value === 'string') return [value];
  if (typeof value !== 'object' || value === null || seen.has(value)) return [];
  seen.add(value);
  // The entries of a Map are not properties, so `Object.values` would return nothing for it.
  const parts = value instanceof Map ? [...value.values()] : Object.values(value);
  return parts.flatMap(part => textsIn(part, seen));
}

const traces = () => {
  const held = [...textsIn(rootStore), ...textsIn(NonRealmModelRegistry.instance)];
  return held.filter(text => /Mara|Juniper|Hollis|Wedding|\.example/.test(text));
};

test('after a logout, no data of the member is left in memory', async () => {
  await signInMember(server);
  await enterCompany(ids.studio);
  await PipelineProjectsController.reload(PIPELINE.ACTIVE_PROJECTS._KEY);
  await getWorkspace(projectId('Hollis & June'));
  await FlowController.refreshFlow({flowId: smartFileId('Wedding collection'), extended: true});
  await FlowController.getReusableSmartFileTemplates(['invoice'], true);
  // Proves that the search finds the data while it is loaded. Without this, the empty result below
  // could also come from a search that never finds anything.
  expect(traces().length).toBeGreaterThan(500);

  await clearMemberState();
  expect(traces()).toEqual([]);
});
