import {createOnce} from '@/core/createOnce';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {PipelineService} from '@/model/services/PipelineService';
import {rootStore} from '@/stores/rootStore';
import {notifyFailure} from '../notifyFailure';

type Fields = {event_name?: string};
type Created = RawRecord & {_id: string};

export const knownProjectIds = () => [
  ...NonRealmWorkspaceManager.instance.getFilteredAll().map(({id}) => id),
  ...Object.values(rootStore.projectsStore.projectsByStage).flatMap(rows => rows.map(({id}) => id)),
];

/**
 * The `place` of new projects in `createOnce`. After a lost response, they are searched by name, and several can have
 * the same one.
 */
export const PROJECTS = 'projects';

let failure: ReturnType<typeof notifyFailure>;

/** The next attempt hides the notice, because a tap on RETRY would then create a second project. */
export function notifyProjectFailure(error: unknown, onRetry: () => unknown) {
  failure = notifyFailure(error, 'Failed creating project', onRetry);
}

export function createProjectOnce(fields: Fields, create: (fields: Fields) => Promise<Created>) {
  failure?.hide();
  return createOnce({
    name: `project ${JSON.stringify(fields)}`,
    place: PROJECTS,
    create: () => create(fields),
    knownIds: knownProjectIds,
    find: (known, others) => findNewProject(fields.event_name, known, others),
  });
}

/**
 * Finds the project that an attempt without a response has created: the newest one of the company, except `others`. It
 * must have this name and not be one of the `known` projects.
 */
export async function findNewProject(
  name: string | undefined,
  known: ReadonlySet<string>,
  others: ReadonlySet<string>,
) {
  const {data} = await PipelineService.getPipelineNetwork({
    page: 1,
    perPage: 25,
    sort_by: 'recent_activity',
    sort_desc: false,
    show_untracked: true,
    extended_results: true,
  });
  const [newest] = data
    .filter(({_id}) => !others.has(String(_id)))
    .sort((a, b) => (b.created_at ?? '').localeCompare(a.created_at ?? ''));
  const isMeant = newest?._id && newest.event?.event_name?.trim() === name?.trim() && !known.has(newest._id);
  return isMeant ? (newest as Created) : undefined;
}
