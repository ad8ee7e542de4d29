/*
 * Derives the names, business details and pictures to display for a member. The facts may be in
 * the member, in the community profile under `network` or in the company, so the functions try
 * these in a fixed order. They change nothing, and missing facts give an empty string or
 * `undefined`.
 */
import {EXTENDED_CREATIVE_TYPES_MAP} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES_MAP';
import {CloudinaryImage} from '@/core/CloudinaryImage';
import {locationString} from '@/core/common/text';
import type {CommunityImage, CommunityMember, CommunityProfile} from '@/model/entities/CommunityMember';

type Named = {firstName?: string; lastName?: string; fullName?: string} | null | undefined;

/**
 * Needs both parts: with only a first name it gives `undefined`, and `namesOf` goes on to
 * `fullName`.
 */
const firstAndLast = (named: Named) =>
  named?.firstName && named.lastName ? `${named.firstName} ${named.lastName}` : undefined;
const namesOf = (named: Named) => firstAndLast(named) || named?.fullName;
/**
 * Leaves out empty facts, so a profile without a place gives "Photographer" with no trailing dot.
 */
const joined = (...facts: (string | null | undefined)[]) => facts.filter(Boolean).join(' · ');

/**
 * `||` also passes over empty strings, which `??` would accept as a name.
 */
export const nameOf = (member: CommunityMember) => member.name || namesOf(member) || namesOf(member.network) || '';
/** Like `nameOf`, but prefers the name in the community profile. */
export const publicNameOf = (member: CommunityMember) => namesOf(member.network) || namesOf(member) || '';

export function initialsOf(member?: CommunityMember) {
  if (member?.initials) return member.initials;
  // A source without a name adds nothing to the list, so the first entry is the member's own name
  // or else the profile's.
  const names = [member, member?.network].flatMap(named => firstAndLast(named) || named?.fullName || [])[0];
  // "Anna  Maria Lund" becomes "AM". Double spaces produce empty parts, which must be removed
  // because they have no first letter to convert.
  return (names ?? '')
    .split(' ')
    .filter(Boolean)
    .slice(0, 2)
    .map(([letter]) => letter.toUpperCase())
    .join('');
}

export const typeOf = ({vendorType}: Pick<CommunityProfile, 'vendorType'>) =>
  EXTENDED_CREATIVE_TYPES_MAP[vendorType ?? '']?.displayName;
/** "Photographer · Sausalito, CA" */
export const typeAndPlace = (profile: CommunityProfile) => joined(typeOf(profile), profile.cityState);
/** "Halloran & Light · Sausalito, CA" */
export const companyAndPlace = ({network, company, location}: CommunityMember) =>
  joined(network?.companyName || company?.companyName, locationString(location) || locationString(network));
/**
 * Both facts of the profile, its type name and then its vendor type, come before the company's
 * type name.
 */
export const companyTypeOf = ({network, company}: CommunityMember) =>
  network?.companyTypeName || (network && typeOf(network)) || company?.companyTypeName;

/**
 * Returns `undefined` without an id or URL, which lets `workOf` move on from the portfolio to the
 * company.
 */
export function toPicture(image?: CommunityImage | null) {
  const {cloudinaryPublicId, url, originalUrl} = image ?? {};
  if (cloudinaryPublicId || url || originalUrl) return new CloudinaryImage(cloudinaryPublicId, url, originalUrl);
}
export const memberImage = (member?: CommunityMember) =>
  toPicture(member?.network?.profileImage ?? member?.profileImage);
/** An image of the member's work: the first of their portfolio, or else of their company. */
export const workOf = ({network, company}: CommunityMember) =>
  toPicture(network?.projects?.[0]?.galleryAssets?.[0]) ?? toPicture(company?.coverImages?.[0]);
