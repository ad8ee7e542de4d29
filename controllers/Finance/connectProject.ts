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
const withWay = (project: ProjectReference, before?: ProjectReference) =>
  project.workspaceId || before?.id !== project.id ? project : {...project, workspaceId: before.workspaceId};

function logFailure(kind: string, {type, error}: GraphQLFailure) {
  if (type === ErrorType.GRAPH_QL_ERROR) {
    const {message} = error as {message?: string};
    DatadogLogger.log(`GraphQL error response for updating ${kind} project - ${message}`);
  } else {
    Log.log(`Failed updating ${kind} project: ${JSON.stringify(error)}`);
  }
}

/** Shows the project on the record at once, and takes it back when the bank refuses. Tells whether it was accepted. */
export async function connectProject({kind, owner, id, project, stored, send}: Connection) {
  const [[ownerKey, ownerId]] = Object.entries(owner);
  if (!ownerId || !id || !project.id) {
    Log.log(`Missing ${ownerKey}: ${ownerId}, ${kind}Id: ${id} or projectId: ${project.id}`);
    return false;
  }

  const record = stored.find(candidate => candidate.id === id);
  const before = record?.project;
  const shown = record && rootStore.financeStore.setProject(record, withWay(project, before));
  try {
    await send();
    return true;
  } catch (failure) {
    // A later choice stays: only its own answer decides about it.
    if (record && record.project === shown) rootStore.financeStore.setProject(record, before);
    logFailure(kind, failure as GraphQLFailure);
    return false;
  }
}
