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

/** Where new projects are found: by their name, which several may bear. */
export const PROJECTS = 'projects';

let failure: ReturnType<typeof notifyFailure>;

/** Offers to try again, until a later try begins: a tap would bring a second project then. */
export function notifyProjectFailure(error: unknown, onRetry: () => unknown) {
  failure = notifyFailure(error, 'Failed creating project', onRetry);
}

/** A project that is there after one request, however often its answer gets lost. */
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

/** The business's newest project but for those of others, when it bears the name and the app has never seen it. */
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
