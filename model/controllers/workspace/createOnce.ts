import {isOutdated} from '@/core/isOutdated';
import {refusalDetails} from '@/core/RequestFailure';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {PipelineService} from '@/model/services/PipelineService';
import {rootStore} from '@/stores/rootStore';

type Fields = {event_name?: string};
type Created = RawRecord & {_id: string};

/** Projects whose answer got lost: under the name, the ids that the app knew before it asked. */
const unanswered = new Map<string, Set<string>>();

/**
 * Creates a project, but never twice: when the answer got lost, the server may have made it all the same. It is looked
 * up then, and again before a project of that name is asked for anew.
 */
export async function createOnce(fields: Fields, create: (fields: Fields) => Promise<Created>): Promise<Created> {
  const name = fields.event_name ?? '';
  const known = unanswered.get(name);
  const earlier = known && (await findNewest(name, known));
  if (earlier) return settled(name, earlier);

  const knownBefore = known ?? knownIds();
  try {
    return settled(name, await create(fields));
  } catch (failure) {
    if (!isLost(failure)) throw failure;
    unanswered.set(name, knownBefore);
    const made = await findNewest(name, knownBefore).catch(() => undefined);
    if (!made) throw failure;
    return settled(name, made);
  }
}

function settled(name: string, project: Created) {
  unanswered.delete(name);
  return project;
}

/** A refusal says that nothing was made. Silence, or a server in trouble, says nothing. */
const isLost = (failure: unknown) => !isOutdated(failure) && (refusalDetails(failure).code ?? 500) >= 500;

const knownIds = () =>
  new Set([
    ...NonRealmWorkspaceManager.instance.getFilteredAll().map(({id}) => id),
    ...Object.values(rootStore.projectsStore.projectsByStage).flatMap(rows => rows.map(({id}) => id)),
  ]);

/** The business's newest project, when it bears the name and the app has never seen it. */
async function findNewest(name: string, known: Set<string>) {
  const {data} = await PipelineService.getPipelineNetwork({
    page: 1,
    perPage: 25,
    sort_by: 'recent_activity',
    sort_desc: false,
    show_untracked: true,
    extended_results: true,
  });
  const [newest] = [...data].sort((a, b) => (b.created_at ?? '').localeCompare(a.created_at ?? ''));
  const isMeant = newest?._id && newest.event?.event_name === name && !known.has(newest._id);
  return isMeant ? (newest as Created) : undefined;
}
