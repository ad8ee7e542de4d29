/*
 * Builds the texts of notifications about opportunities from their loosely typed data. Messages
 * form the main line and captions add the place and the type that is wanted. Missing fields lead
 * to a shorter or more general text rather than an error. `opportunityIdsOf` also decides whether
 * a notification counts as one about several opportunities, both here and when it is tapped.
 */
import {EXTENDED_CREATIVE_TYPES_MAP} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES_MAP';
import {ISO_TYPES_MAP} from '@/constants/DomainConstants/ISO_TYPES_MAP';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserController} from '@/model/controllers/UserController';
import {type NotificationData, textOf} from './notificationData';

/**
 * Undefined for an unknown type. The callers then say "opportunity".
 */
const kindOf = (data: NotificationData) => ISO_TYPES_MAP[textOf(data, 'opportunityType')]?.title;

export const getOpportunityCaption = (data: NotificationData) =>
  [textOf(data, 'location'), EXTENDED_CREATIVE_TYPES_MAP[textOf(data, 'matchingType')]?.displayName]
    .filter(Boolean)
    .join(' · ');

/**
 * A list with a single id counts as no list, so callers treat it like a notification about one
 * opportunity.
 */
export const opportunityIdsOf = ({opportunityIds}: NotificationData) =>
  Array.isArray(opportunityIds) && opportunityIds.length > 1 ? opportunityIds.map(String) : undefined;

/** "Photographer, Venue and 3 more" */
function wantedTypes({matchingTypes, nTypes}: NotificationData) {
  // Without a list of types, the member's own kind of company stands in for it.
  if (!Array.isArray(matchingTypes)) return CompanyController.getConnectedCompany()?.companyTypeName ?? '';
  const names = matchingTypes.map(type => EXTENDED_CREATIVE_TYPES_MAP[String(type)]?.displayName).filter(Boolean);
  // With two known names and `nTypes` 5, this is 3, which adds "3 more". Types without a display
  // name were dropped above, so they count among the others. If `nTypes` is missing, the result is
  // NaN, the comparison fails and nothing is added.
  const others = Number(nTypes) - names.length;
  if (others > 0) names.push(`${others} more`);
  // The last entry is joined with "and", the ones before it with commas. A single name stands
  // alone, and no names give an empty text, which drops the "for" part of the message.
  return [names.slice(0, -1).join(', '), ...names.slice(-1)].filter(Boolean).join(' and ');
}

export function getNearbyOpportunitiesMessage(data: NotificationData) {
  const ids = opportunityIdsOf(data);
  if (!ids) return `Nearby ${kindOf(data) ?? 'opportunity'}: ${textOf(data, 'lookingFor')}`;
  const city = UserController.getConnectedUserEnt()?.location?.city;
  const types = wantedTypes(data);
  return `${ids.length} new opportunities${city ? ` near ${city}` : ''}${types ? ` for ${types}` : ''}`;
}

export function getReaderCommentMessage(data: NotificationData) {
  // NaN if the field is missing. NaN > 1 is false, so the text for a single comment is used.
  const count = Number(data.nComments);
  const name = textOf(data, 'firstName');
  const wanted = textOf(data, 'lookingFor');
  if (count > 1) return `${count} new comments for your opportunity`;
  return textOf(data, 'comment') ? `${name} just commented: "${wanted}"` : `${name} just commented on ${wanted}`;
}

export const getReaderCommentCaption = (data: NotificationData) =>
  Number(data.nComments) > 1 || textOf(data, 'comment') ? textOf(data, 'lookingFor') : getOpportunityCaption(data);

export const getConnectionPostMessage = (data: NotificationData) =>
  `Hooray! Your connection, ${textOf(data, 'connectionFullName')}, just posted a new ` +
  `${kindOf(data)?.toLowerCase() ?? 'opportunity'}. Is it your turn to post one?`;
