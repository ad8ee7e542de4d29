/*
 * Keeps the member's sort order for projects on the device and translates its keys for the server.
 * Reading is synchronous and checks what it finds, while writing is asynchronous. Neither lets a
 * storage error reach the caller.
 */
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {SORT_PROJECT_PROPERTIES} from '@/constants/DomainConstants/SORT_PROJECT_PROPERTIES';
import {AsyncUtils} from '@/core/AsyncUtils';
import {Log} from '@/core/Log';
import {storage} from '@/platform/storage';
import type {SortParams} from '@/stores/ProjectsStore';

/**
 * Typed by the key union, so a new sort key doesn't compile until it has a server name here.
 */
export const SERVER_SORT_KEYS: Record<SortParams['sortBy']['key'], string> = {
  eventLastActivityDate: 'recent_activity',
  eventDate: 'event_date',
  eventName: 'event_name',
  movedOn: 'stage_moved_on',
};

/** Undefined if the stored value isn't valid. Synchronous, because the first request for projects needs it. */
export function readSortParams(): SortParams | undefined {
  try {
    // With nothing stored, this parses 'null', so `stored` is null and no exception is needed for
    // a first start.
    const stored: SortParams | null = JSON.parse(storage.getItem(ASYNC_STORAGE._PROJECTS_SORT_OBJ) ?? 'null');
    // Takes the app's own entry for the key, so an outdated name in the stored copy is never
    // shown, and an unknown key yields undefined.
    const sortBy = SORT_PROJECT_PROPERTIES.find(({key}) => key === stored?.sortBy?.key);
    return sortBy && typeof stored?.isAscending === 'boolean' ? {sortBy, isAscending: stored.isAscending} : undefined;
  } catch (error) {
    Log.log('The sort settings of the projects could not be read', error);
    return undefined;
  }
}

export const keepSortParams = (params: SortParams) =>
  AsyncUtils.setComplexObject(ASYNC_STORAGE._PROJECTS_SORT_OBJ, params).catch(error =>
    Log.log('The sort settings of the projects could not be kept', error),
  );
