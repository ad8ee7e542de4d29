/*
 * Checks how handleResultArray merges a server list into the loaded projects. The tests use the
 * real managers and the real user store, and replace only the error report. Each one fills the
 * manager, merges, and then reads the projects back by id, so the registry has to be emptied in
 * between.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {DBUtils} from '@/core/DBUtils';
import {FirebaseController} from '@/core/FirebaseController';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {rootStore} from '@/stores/rootStore';
import {WorkspaceSortingController} from './WorkspaceSortingController';

const projects = NonRealmWorkspaceManager.instance;
/**
 * Called without its object, which works as long as the method doesn't use `this`.
 */
const merge = WorkspaceSortingController.handleResultArray;

/**
 * Keys in `more` replace whole top-level keys. A test that changes one date therefore has to
 * repeat the rest of the event.
 */
const record = (_id: string, more: object = {}): RawRecord => ({
  _id,
  workspace_pipeline_data: {current_stage: {stage_id: 's1'}},
  event: {
    _id: `event of ${_id}`,
    event_date: '2030-06-01',
    date: '2030-06-01',
    last_activity_date: '2030-05-01T10:00:00Z',
    event_image: {cloudinary_public_id: 'lake'},
  },
  ...more,
});

// The merge compares members with this user and company to find who sent the inquiry.
beforeEach(() => {
  NonRealmModelRegistry.instance.clearAll();
  rootStore.userStore.setUserId('mara');
  rootStore.userStore.setCompanyId('studio');
});

test('stores a new project with its people; the first one from another company has sent the inquiry', async () => {
  // Mara is the connected user and Theo shares her company, so both are passed over. Ada has no
  // company, which counts as a different one.
  const members = [
    {_id: 'mara', company_id: 'studio'},
    {_id: 'theo', company_id: 'studio'},
    {_id: 'ada', first_name: 'Ada'},
  ];
  // False although a project was stored, because no held project was missing.
  expect(await merge([record('p1', {members})], [])).toEqual({isNeedUpdate: false});
  expect(projects.getById('p1')?.inquirerId).toBe('ada');
  expect(NonRealmUserManager.instance.getById('ada')?.firstName).toBe('Ada');
});

// The second row also asks for deletion, which shows that the hidden id takes precedence.
test.each([
  {hidden: undefined, isDeleting: false, left: {isArchived: true, stageId: 's1'}},
  {hidden: 'gone', isDeleting: true, left: {stageId: 'hidden'}},
  {hidden: undefined, isDeleting: true, left: {isEntityDeleted: DBUtils.toZeroTime()}},
])('a project that is missing in the new list becomes $left', async ({hidden, isDeleting, left}) => {
  const held = projects.createOrUpdateEntitiesNew([record('gone'), record('p2')]);
  expect(await merge([record('p2')], held, hidden, isDeleting)).toEqual({isNeedUpdate: true});
  expect(projects.getById('gone')).toMatchObject(left);
  expect(projects.getById('p2')?.isArchived).toBeUndefined();
});

// The source 'widget' is a marker: the merge doesn't compare it, so it reaches the project only if
// another difference causes the record to be stored. The last row removes the image 'lake', which
// counts as a difference.
test.each([
  {news: {}, isStored: false},
  {news: {workspace_pipeline_data: {current_stage: {stage_id: 's2'}}}, isStored: true},
  {news: {event: {...(record('p1').event as object), last_activity_date: '2030-05-02T10:00:00Z'}}, isStored: true},
  {news: {event: {...(record('p1').event as object), event_image: {}}}, isStored: true},
])('updates a loaded project for $news: $isStored', async ({news, isStored}) => {
  const held = projects.createOrUpdateEntitiesNew([record('p1')]);
  await merge([record('p1', {...news, workspace_source: 'widget'})], held);
  expect(projects.getById('p1')?.workspaceSource).toBe(isStored ? 'widget' : undefined);
});

test('keeps all projects if the response has no list', async () => {
  const report = vi.spyOn(FirebaseController, 'firebaseRecordError').mockImplementation(() => {});
  const held = projects.createOrUpdateEntitiesNew([record('p1')]);
  // Deletion is switched on here, so treating the missing list as an empty one would mark p1 as
  // deleted.
  await merge(undefined as never, held, undefined, true, ['pull', 'refresh']);
  expect(projects.getAllEntities()).toHaveLength(1);
  expect(report).toHaveBeenCalledWith(
    'WorkspaceController _getArchivePromise newWorkspaces do not exist pull refresh handleResultArray',
  );
});
