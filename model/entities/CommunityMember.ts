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

/** How a member presents themselves to the others. */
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
  /** Between this member and the one who is signed in. */
  connectionData?: ConnectionData;
};

/** A portfolio project as it comes along with its member. */
type PortfolioSummary = {
  id: string;
  projectName?: string;
  defaultCoverImageId?: string | null;
  galleryAssets?: (CommunityImage & {id: string; assetType?: string})[];
};

/** Somebody of the community: a plain object, replaced when the server tells more. */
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

/** Lists hold members, or their profiles alone. */
export const profileIn = (entry: CommunityMember | CommunityProfile): CommunityProfile =>
  ('network' in entry && entry.network) || entry;

/** "insert" keeps what is known of a member already. */
export type SaveMode = 'override' | 'insert';

const members = observable.map<string, CommunityMember>(undefined, {deep: false});
sessionCaches.add(() => members.clear());

/** The members that the app has met, by their id. */
export const communityMembers = {
  get: (id?: string | null) => (id ? members.get(id) : undefined),

  save(raw: RawRecord, mode: SaveMode): CommunityMember {
    const held = mode === 'insert' ? members.get(readRaw<string>(raw, 'id') ?? '') : undefined;
    if (held) return held;
    const member = toCamelCaseKeys<CommunityMember>(raw);
    members.set(member.id, member);
    return member;
  },
};
