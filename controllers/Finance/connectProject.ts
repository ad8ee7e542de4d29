import {DatadogLogger} from '@/core/DatadogLogger';
import {ErrorType} from '@/core/ErrorType';
import type {GraphQLFailure} from '@/core/GraphQLClient';
import {Log} from '@/core/Log';
import type {Charge, ProjectReference} from '@/stores/financeRecords';
import {rootStore} from '@/stores/rootStore';

type Connection = {
  kind: 'authorization' | 'transaction';
  /** The owner of the record. The bank expects a customer for authorizations, and an account for transactions. */
  owner: {customerId: string} | {accountId: string};
  id: string;
  project: ProjectReference;
  stored: Charge[];
  send(): Promise<unknown>;
};

/** If the new reference has no `workspaceId`, takes it from the old one, provided that both are the same project. */
const withWorkspaceId = (project: ProjectReference, before?: ProjectReference) =>
  project.workspaceId || before?.id !== project.id ? project : {...project, workspaceId: before.workspaceId};

function logFailure(kind: string, {type, error}: GraphQLFailure) {
  if (type === ErrorType.GRAPH_QL_ERROR) {
    const {message} = error as {message?: string};
    DatadogLogger.log(`GraphQL error response for updating ${kind} project - ${message}`);
  } else {
    Log.log(`Failed updating ${kind} project: ${JSON.stringify(error)}`);
  }
}

/** The state of one record while requests for it are running. */
interface Turn {
  last: Promise<unknown>;
  /** The project that is saved at the bank. */
  held?: ProjectReference;
}

const turns = new Map<string, Turn>();

/** Shows the choice at once, and undoes it if the request fails. Resolves to true if this choice was saved. */
export async function connectProject({kind, owner, id, project, stored, send}: Connection) {
  const [[ownerKey, ownerId]] = Object.entries(owner);
  if (!ownerId || !id || !project.id) {
    Log.log(`Missing ${ownerKey}: ${ownerId}, ${kind}Id: ${id} or projectId: ${project.id}`);
    return false;
  }

  const record = stored.find(candidate => candidate.id === id);
  const before = record?.project;
  const turn = turns.get(id) ?? {last: Promise.resolve(), held: before};
  turns.set(id, turn);
  const shown = record && rootStore.financeStore.setProject(record, withWorkspaceId(project, before));
  const sent = turn.last.then(send);
  const ended = sent.catch(() => {});
  turn.last = ended;
  try {
    await sent;
    turn.held = shown;
    return true;
  } catch (failure) {
    // If the member has chosen another project meanwhile, that one stays until its own request has finished.
    if (record && record.project === shown) rootStore.financeStore.setProject(record, turn.held);
    logFailure(kind, failure as GraphQLFailure);
    return false;
  } finally {
    if (turn.last === ended) turns.delete(id);
  }
}
