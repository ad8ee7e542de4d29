/*
 * Keeps the community members of a session in one observable map, keyed by id. `save` converts a
 * raw record and stores it, `get` reads it, and `sessionCaches` holds the function that empties
 * the map. Members carry their profile in `network`, while some lists have bare profiles, so
 * `profileIn` accepts both.
 */
import {observable} from 'mobx';
import {sessionCaches} from '@/core/sessionCaches';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';

export type CommunityImage = {cloudinaryPublicId?: string | null; url?: string | null; originalUrl?: string | null};
export type ConnectionData = {connectionId: string; connectionStatus: string};

type Names = {firstName?: string; lastName?: string; fullName?: string};
type Place = {cityState?: string | null; city?: string | null; state?: string | null};
type Company = {companyName?: string | null; companyTypeName?: string | null; coverImages?: CommunityImage[]};

export type CommunityProfile = Names & {
  id: string;
  companyName?: string | null;
  companyTypeName?: string | null;
  vendorType?: string | null;
  city?: string | null;
  cityState?: string | null;
  /** Longitude, then latitude. */
  coordinates?: [number, number] | null;
  about?: string | null;
  websiteUrl?: string | null;
  facebookUrl?: string | null;
  instagramUrl?: string | null;
  pinterestUrl?: string | null;
  profileImage?: CommunityImage | null;
  companyIconImage?: CommunityImage | null;
  companyLogoImage?: CommunityImage | null;
  companyBrandColor?: string | null;
  connectionsCount?: number;
  affiliationVdl?: boolean;
  affiliationVdlChapter?: string | null;
  publicProfileUrl?: string;
  projects?: PortfolioSummary[];
  location?: Place | null;
  company?: Company | null;
  connectionData?: ConnectionData;
};

type PortfolioSummary = {
  id: string;
  projectName?: string;
  defaultCoverImageId?: string | null;
  galleryAssets?: (CommunityImage & {id: string; assetType?: string})[];
};

/** A plain object, which a new response replaces. */
export type CommunityMember = Names & {
  id: string;
  name?: string;
  initials?: string;
  profileImage?: CommunityImage | null;
  connectionData?: ConnectionData;
  network?: CommunityProfile;
  location?: Place | null;
  company?: Company | null;
};

/** Some lists contain members, others only their profiles. */
export const profileIn = (entry: CommunityMember | CommunityProfile): CommunityProfile =>
  ('network' in entry && entry.network) || entry;

/** "insert" doesn't change a member who is already stored. */
export type SaveMode = 'override' | 'insert';

/**
 * With `deep: false`, MobX tracks the entries but not the fields inside a member. To make
 * observers react, store a new object instead of changing a field.
 */
const members = observable.map<string, CommunityMember>(undefined, {deep: false});
// Registered once, when the module loads, and it empties the same map instead of replacing it, so
// observers stay attached.
sessionCaches.add(() => members.clear());

export const communityMembers = {
  get: (id?: string | null) => (id ? members.get(id) : undefined),

  // Returns the member that is in the map afterwards, which with "insert" may be older than `raw`.
  save(raw: RawRecord, mode: SaveMode): CommunityMember {
    // The id is read from the raw record, so a member who is already held costs no conversion.
    const held = mode === 'insert' ? members.get(readRaw<string>(raw, 'id') ?? '') : undefined;
    if (held) return held;
    const member = toCamelCaseKeys<CommunityMember>(raw);
    members.set(member.id, member);
    return member;
  },
};
