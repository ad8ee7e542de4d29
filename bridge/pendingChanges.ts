import {isEqual} from 'es-toolkit/predicate/isEqual';
import {createAtom} from 'mobx';
import {ACTIONS_NAME} from '@/constants/webviewApi/ACTIONS_NAME';
import {isRecord} from '@/core/isRecord';
import type {WebViewAction} from './WebViewActionGenerators';

/** A page of a file, or a block at any depth. */
export type PageRecord = {readonly block_id?: string; readonly page_id?: string; readonly [key: string]: unknown};

/** New values by path, such as `{'styles.opacity': 40}`. */
export type Changes = {readonly [path: string]: unknown};

interface PendingChange {
  value: unknown;
  sentAt: number;
}

const KEPT_MS = 9000;

/** These commands replace what the member has set, so no pending change is valid any more. */
const REPLACES_RECORDS: readonly string[] = [
  ACTIONS_NAME._EDIT_ACTION,
  ACTIONS_NAME._APPLY_TEMPLATE,
  ACTIONS_NAME._APPLY_REUSABLE_SF_TEMPLATE,
];

/** By the record's id and the changed path. */
const pendingChanges = new Map<string, Map<string, PendingChange>>();

const pendingChangesAtom = createAtom('pendingChanges');

const idOf = ({block_id, page_id}: PageRecord) => block_id ?? page_id;

const isEmpty = (value: unknown) =>
  value === undefined || value === null || (isRecord(value) && !Object.keys(value).length);

const valueAt = (record: unknown, path: string) =>
  path.split('.').reduce<unknown>((part, key) => (isRecord(part) ? part[key] : undefined), record);

function withValue(record: unknown, [key, ...rest]: string[], value: unknown): PageRecord {
  const known = isRecord(record) ? record : {};
  return {...known, [key]: rest.length ? withValue(known[key], rest, value) : value};
}

/** The page may add fields to an object that it gets, such as an image. */
function carries(reported: unknown, value: unknown) {
  if (isEmpty(value)) return isEmpty(reported);
  if (!isRecord(value) || !isRecord(reported)) return isEqual(reported, value);
  return Object.keys(value).every(key => isEqual(reported[key], value[key]));
}

export function addPendingChange(record: PageRecord, changes: Changes) {
  const id = idOf(record);
  if (!id) return;
  const known = pendingChanges.get(id) ?? new Map<string, PendingChange>();
  pendingChanges.set(id, known);
  for (const [path, value] of Object.entries(changes)) {
    known.delete(path); // puts the path at the end, because later changes override earlier ones
    known.set(path, {value, sentAt: Date.now()});
  }
  pendingChangesAtom.reportChanged();
}

/** Without the pending changes, a second change would undo the first one, and sheets would show the old value. */
export function withPendingChanges<Reported extends PageRecord>(record: Reported): Reported {
  pendingChangesAtom.reportObserved();
  let whole: PageRecord = record;
  for (const [path, {value, sentAt}] of pendingChanges.get(idOf(record) ?? '') ?? []) {
    if (Date.now() - sentAt < KEPT_MS) whole = withValue(whole, path.split('.'), value);
  }
  return whole as Reported;
}

export function confirmPendingChanges(report: unknown) {
  if (!pendingChanges.size || typeof report !== 'object' || report === null) return;
  const id = idOf(report as PageRecord);
  const known = pendingChanges.get(id ?? '');
  for (const [path, {value}] of known ?? []) if (carries(valueAt(report, path), value)) known?.delete(path);
  if (id && known?.size === 0) pendingChanges.delete(id);
  for (const part of Object.values(report)) confirmPendingChanges(part);
}

export function clearPendingChanges() {
  pendingChanges.clear();
  pendingChangesAtom.reportChanged();
}

export function clearReplacedChanges({action}: WebViewAction) {
  if (typeof action !== 'string' && REPLACES_RECORDS.includes(action.eventName)) clearPendingChanges();
}
