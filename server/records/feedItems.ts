/*
 * Defines the entries of a project's feed, and how they are made, stored and read. `addFeedItem`
 * marks activity on the project and stores what `newFeedItem` builds, so code that adds entries
 * through it can't forget the activity. `feedOf` returns the stored entries of one project, newest
 * first.
 */
import {FEED_ITEM_TYPES} from '@/constants/DomainConstants/FEED_ITEM_TYPES';
import {idOf, newId} from '../storage/ids';
import {type Entry, kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {type Project, touchProject} from './projects';

export type FeedItemType = (typeof FEED_ITEM_TYPES)[number]['type'];

export type FeedItem = Entry & {
  project_id: string;
  type: FeedItemType;
  type_cd: number;
  created_at: string;
  origin_date?: string;
  /**
   * Set while an email waits. Delivery clears it and moves its value to `created_at`, so the email
   * appears in the feed at its planned time.
   */
  scheduled_for?: string;
  seen_at?: string | null;
  sender_id: string;
  data: Record<string, unknown>;
  item_origin?: string;
  email_tracking?: {
    recipient_name: string;
    status: 'sent' | 'viewed' | 'bounced' | 'failed';
    error?: string;
    date: string;
  }[];
  feed_tracking?: {to_user_id: string; viewed?: string; bounced_on?: string}[];
  feed_email_recipients?: {recipient_id: string; recipient_email: string}[];
};

export const feedItems = kind<FeedItem>('feed_item', 'project_id', 'scheduled_for');

type Given = Pick<FeedItem, 'type' | 'sender_id' | 'data'> & Partial<FeedItem>;

/**
 * The given fields come last, so they replace generated ones such as `created_at`. A type that
 * isn't listed gets the code 0.
 */
export const newFeedItem = (project_id: string, given: Given): FeedItem => ({
  _id: newId(),
  project_id,
  type_cd: FEED_ITEM_TYPES.find(({type}) => type === given.type)?.cd ?? 0,
  created_at: new Date().toISOString(),
  ...given,
});

/** Adds an entry to the project's feed, and updates the project's last activity. */
export function addFeedItem(records: Records, project: Project, given: Given) {
  touchProject(records, project);
  return records.put(feedItems, newFeedItem(project._id, given));
}

export const feedOf = (records: Records, {_id}: Project) => ({
  _id: idOf(`feed of ${_id}`),
  workspace_id: _id,
  feed_items: records.all(feedItems, {project_id: _id}, {sortBy: 'created_at', isDescending: true}),
});
