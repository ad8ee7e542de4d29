/*
 * Turns raw profile values into the short texts of a profile page. The functions are pure and keep
 * no state, so they can be called during a render. Missing values give an empty string, a "no ..."
 * text or `undefined`, never an exception.
 */
import {CONNECTION_STATUS} from '@/constants/DomainConstants/CONNECTION_STATUS';
import {typeOf} from '@/controllers/Community/memberFacts';
import {locationString} from '@/core/common/text';
import type {CommunityProfile} from '@/model/entities/CommunityMember';

/**
 * The first non-empty source wins: the vendor type, then the profile's own company type, then that
 * of the nested company.
 */
export const occupationOf = (profile: Pick<CommunityProfile, 'vendorType' | 'companyTypeName' | 'company'>) =>
  typeOf(profile) || profile.companyTypeName || profile.company?.companyTypeName || '';

/** "Photographer · Sausalito, CA" */
export const occupationAndPlace = (profile: CommunityProfile) =>
  [occupationOf(profile), locationString(profile.location) || locationString(profile)].filter(Boolean).join(' · ');

export function connectionsText(known?: number | null) {
  // An unknown count is treated as 0, so `null` and `undefined` read "NO CONNECTIONS YET".
  const count = known ?? 0;
  if (count > 100) return '100+ CONNECTIONS';
  if (count === 0) return 'NO CONNECTIONS YET';
  return count === 1 ? '1 CONNECTION' : `${count} CONNECTIONS`;
}

export function projectsTitle(count: number) {
  if (count === 0) return 'No Projects';
  return count === 1 ? '1 Project' : `${count} Projects`;
}

/** Returns a web address without the scheme and "www", as people read it. */
export const displayUrl = (url?: string | null) =>
  (url ?? '')
    .toLowerCase()
    .replace(/^http:\/\//, '')
    .replace(/^https:\/\//, '')
    .replace(/^www\./, '');

/** Returns `undefined` if there is no connection to ask for or to accept. */
export function connectText(status: string | undefined, firstName = '') {
  // The trim matters when the first name is empty: "Connect with " becomes "Connect with".
  if (status === CONNECTION_STATUS._NOT_CONNECTED) return `Connect with ${firstName}`.trim();
  const canAccept = status === CONNECTION_STATUS._APPROVE || status === CONNECTION_STATUS._IGNORED;
  return canAccept ? 'Accept Connection Request' : undefined;
}
