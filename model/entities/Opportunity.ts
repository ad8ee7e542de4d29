/*
 * Reads a community post with its replies from a server record and gives access to the people
 * involved. The people aren't stored on the post: `relate` saves them in the shared
 * `communityMembers`, and `creator` and `commenters` look them up there by id. `derive` works out
 * the date of the last change and the id of the creator, and clears the report mark.
 */
import {OPPORTUNITY} from '@/constants/AppConstants/OPPORTUNITY';
import {parseDate} from '@/core/date/parseDate';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {entityWith} from './base/entityWith';
import {always, derived, whenPresent, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {Comment} from './Comment';
import {type CommunityMember, communityMembers} from './CommunityMember';

const {STATUS_TYPES} = OPPORTUNITY;
/**
 * Typed as `unknown` so that `includes` accepts a status that may be undefined or any other text.
 */
const BOOKED: readonly unknown[] = [STATUS_TYPES._BOOKED_FROM_COMMUNITY, STATUS_TYPES._BOOKED_FROM_OTHER];

const optionalDate = (text?: string | null) => (text ? parseDate(text) : undefined);

/** A post in the community, in which a member searches for something or offers it, with the replies. */
export class Opportunity extends entityWith({
  id: always<string>(),
  createdAt: whenPresent({as: optionalDate}),
  updatedAt: derived<Date>(),
  lookingFor: whenTruthy<string>(),
  description: whenPresent({as: (text: string | null) => text ?? '', initially: ''}),
  eventDate: whenPresent({as: optionalDate}),
  location: whenPresent<string | null>(),
  creatorId: whenPresent<string>(),
  lat: whenPresent<number>({from: 'coordinates.lat'}),
  long: whenPresent<number>({from: 'coordinates.lon'}),
  vendorTypes: whenTruthy({as: (types: string[]) => types.map(value => ({value})), initially: []}),
  comments: whenTruthy({
    from: 'feed.feedItems',
    // A response with feed items replaces the whole list with new objects, so don't hold on to a
    // `Comment` across updates.
    as: (replies: RawRecord[]) => replies.map(reply => new Comment(reply)),
    initially: [],
  }),
  distType: whenTruthy<string>(),
  status: whenTruthy<string>(),
  publicReferralUrl: whenTruthy<string>(),
  /** The next response with this post resets it. */
  reported: derived({initially: false}),
  likesCount: whenPresent<number>(),
  maxBudget: whenPresent<number | null>(),
  minBudget: whenPresent<number | null>(),
  opportunityType: whenPresent<string>(),
  isLiked: whenPresent<boolean>(),
  uniqViews: whenPresent<number>(),
  watchedThisSession: derived<boolean>(),
}) {
  protected relate(raw: RawRecord) {
    const creator = readRaw<RawRecord>(raw, 'creator');
    const writers = readRaw<RawRecord[]>(raw, 'feed.feedUsersInfo') ?? [];
    for (const writer of writers) communityMembers.save(writer, 'override');
    const others = readRaw<Record<string, RawRecord>>(raw, 'feed.feedUsers') ?? {};
    // Here the id is the key of the map, so it is put into the record last, over any `_id` already
    // there.
    for (const [_id, writer] of Object.entries(others)) communityMembers.save({...writer, _id}, 'insert');
    if (creator) communityMembers.save(creator, 'override');
  }

  protected derive(raw: RawRecord) {
    const changedAt = optionalDate(readRaw(raw, 'updatedAt'));
    const repliedAt = optionalDate(readRaw(raw, 'feed.updatedAt'));
    if (changedAt) this.updatedAt = changedAt;
    // Keeps the later date: a post changed at noon with a reply at one o'clock gets one o'clock. A
    // reply that is older than the held date changes nothing.
    if (repliedAt && !(this.updatedAt && this.updatedAt >= repliedAt)) this.updatedAt = repliedAt;
    this.creatorId = readRaw(raw, 'creator.id') ?? this.creatorId;
    // The server misspells the key in some responses.
    this.opportunityType = readRaw<string>(raw, 'opprtunityType') || this.opportunityType;
    this.reported = false;
  }

  /** Undefined until the app has loaded the member. */
  creator() {
    return communityMembers.get(this.creatorId);
  }

  commenters(newestFirst = false, includeSelf = true): CommunityMember[] {
    const ids = this.comments.map(({senderId}) => senderId);
    // Must come before the `Set`, which keeps the first place of each id. Senders a, b, a, c
    // become c, a, b, while reversing after the `Set` would give c, b, a.
    if (newestFirst) ids.reverse();
    const ownId = UserStoreAccessors.getConnectedUserId();
    // Writers who aren't found among the loaded members are left out, so the list can be shorter
    // than the set of ids.
    return [...new Set(ids)].filter(id => includeSelf || id !== ownId).flatMap(id => communityMembers.get(id) ?? []);
  }

  getVendorTypes() {
    return this.vendorTypes.map(({value}) => value);
  }

  isOppBooked() {
    return BOOKED.includes(this.status);
  }

  /**
   * A post without a status counts as active.
   */
  isOppActive() {
    return !this.status || this.status === STATUS_TYPES._ACTIVE;
  }

  updateReported(reported: boolean) {
    this.reported = reported;
  }
}
