/*
 * Caches flow records by id. The map is shallowly observable: adding, replacing or removing an
 * entry notifies observers, but changing a field inside a record doesn't.
 */
import {makeAutoObservable, observableShallow} from 'mobx';
import type {RawRecord} from '@/model/entities/base/RawRecord';

export type FlowRecord = RawRecord & {readonly id: string};

export class FlowStore {
  flowHash: Record<string, FlowRecord> = {};

  constructor() {
    makeAutoObservable(this, {flowHash: observableShallow});
  }

  /** If the new record lacks a field, the old value stays. */
  createOrUpdate(flow: FlowRecord) {
    // A field that is present but undefined does overwrite the old value.
    this.flowHash[flow.id] = {...this.flowHash[flow.id], ...flow};
  }

  getFlowById(id: string): FlowRecord | null {
    return this.flowHash[id] ?? null;
  }

  removeFlow(id: string) {
    delete this.flowHash[id];
  }
}
