import {DatadogLogger} from '@/core/DatadogLogger';
import {ErrorType} from '@/core/ErrorType';
import type {GraphQLFailure} from '@/core/GraphQLClient';
import {Log} from '@/core/Log';
import type {Charge, ProjectReference} from '@/stores/financeRecords';
import {rootStore} from '@/stores/rootStore';

type Connection = {
  kind: 'authorization' | 'transaction';
  /** Whose the record is, by the name under which the bank asks for it. */
  owner: {customerId: string} | {accountId: string};
  id: string;
  project: ProjectReference;
  stored: Charge[];
  send(): Promise<unknown>;
};

/** A reference without the way to its project takes it from the one before it, when both name the same project. */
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

/** Of one record, while choices for it are on their way. */
interface Turn {
  last: Promise<unknown>;
  /** The project that the bank has for it. */
  held?: ProjectReference;
}

const turns = new Map<string, Turn>();

/**
 * Shows the project on the record at once, and takes it back when the bank refuses. Quick choices for one record reach
 * the bank one after the other. Tells whether this one was accepted.
 */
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
    // A later choice stays: only its own answer decides about it.
    if (record && record.project === shown) rootStore.financeStore.setProject(record, turn.held);
    logFailure(kind, failure as GraphQLFailure);
    return false;
  } finally {
    if (turn.last === ended) turns.delete(id);
  }
}
