import {FEED_ITEM_TYPES} from '@/constants/DomainConstants/FEED_ITEM_TYPES';
import {EntityUINames} from '@/constants/EntityUINames';
import {getDaysFrom} from '@/core/common/dayLabels';
import {Log} from '@/core/Log';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';

export type FeedRow =
  | {key: string; kind: 'tasks'}
  | {key: string; kind: 'flows'; flows: NonRealmFlow[]}
  | {key: string; kind: 'item'; item: NonRealmFeedItem};

export interface FeedSection {
  title?: string;
  isDate?: boolean;
  data: FeedRow[];
}

interface Project {
  feed?: {items?: NonRealmFeedItem[]} | null;
  event?: {isInViewMode?: boolean | null} | null;
  getActiveFlows(): NonRealmFlow[];
}

/** Newer versions of the server may send types that this app doesn't know. */
function isShown({type = ''}: NonRealmFeedItem) {
  const isKnown = FEED_ITEM_TYPES.some(known => known.type === type && known.supported);
  if (!isKnown) Log.log('Warning: No matching feed Item type found! ', type);
  return isKnown;
}

function midnightOf(date: Date) {
  const midnight = new Date(date);
  midnight.setHours(0, 0, 0, 0);
  return midnight;
}

/** The project's tasks, its active smart files, and what happened day by day, the newest first. */
export function feedSections(project?: Project | null): FeedSection[] {
  const items = project?.feed?.items;
  if (!items) return [];

  const flows = project.getActiveFlows();
  // Only the business that owns the project sees its tasks.
  const sections: FeedSection[] = project.event?.isInViewMode ? [] : [{data: [{key: 'tasks', kind: 'tasks'}]}];
  if (flows.length) {
    const title = `ACTIVE ${EntityUINames.SMART_FILES_MANY_ALL_CAPITAL}`;
    sections.push({title, data: [{key: 'flows', kind: 'flows', flows}]});
  }

  let day = 0;
  for (const {item} of newestFirst(items.filter(isShown))) {
    const midnight = midnightOf(item.sentOn);
    if (midnight.getTime() !== day) sections.push({title: getDaysFrom(midnight), isDate: true, data: []});
    day = midnight.getTime();
    sections.at(-1)?.data.push({key: item.id, kind: 'item', item});
  }
  return sections;
}

/** Reads the time of each item only once, because a feed can have thousands of items. */
const newestFirst = (items: NonRealmFeedItem[]) =>
  items.map(item => ({item, time: item.sentOn.getTime()})).sort((a, b) => b.time - a.time);
