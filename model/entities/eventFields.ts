/*
 * Defines how the fields of a project's event are filled from a server record. Most values are
 * taken over unchanged under a shorter name, such as `location` from `eventLocation`. Dates pass
 * through one of two helpers that treat unreadable text differently, and the cover image and
 * custom fields go to their own managers.
 */
import {parseDate} from '@/core/date/parseDate';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {always, derived, many, one, whenPresent, whenTruthy} from './base/fields';
import type {NonRealmCoverImage} from './NonRealmCoverImage';
import {NonRealmCoverImageManager} from './NonRealmCoverImageManager';
import type {NonRealmCustomProjectField} from './NonRealmCustomProjectField';
import {NonRealmCustomProjectFieldManager} from './NonRealmCustomProjectFieldManager';
import type {NonRealmNote} from './NonRealmNote';

/**
 * An entry of `relatedWorkspaces` with camelCase keys. `stageId` can be missing, so check it
 * before looking up a stage.
 */
type RelatedWorkspace = {id: string; name: string; stageId?: string};
export type ScheduledSession = {title: string; dateTimeStart: string; dateTimeEnd?: string | null};

/** A date of a project. Null clears the field, and a text that isn't a date, such as "TBD", doesn't change it. */
const day = (from: string) =>
  whenPresent({
    from,
    // Checks only the start of the text, so "2024-05-01T10:00:00" passes just like "2024-05-01".
    // Null and an empty text pass too, and become null in the next step.
    only: (text: string | null) => !text || /^\d{4}-\d{2}-\d{2}/.test(text),
    // If `parseDate` gives nothing for a text that passed the check, the result is null as well.
    as: (text: string | null) => (text && parseDate(text)) || null,
  });

/**
 * Has no check of the format, and gives undefined instead of null for an empty text.
 */
const readLeniently = (text: string | null) => (text ? parseDate(text) : undefined);

export const eventFields = {
  id: always<string>(),
  name: whenPresent<string>({from: 'eventName'}),
  eventVenueName: whenPresent<string>(),
  date: day('eventDate'),
  endDate: day('eventEndDate'),
  eventStartTime: whenPresent<string | null>({from: 'eventTimeStart'}),
  eventEndTime: whenPresent<string | null>({from: 'eventTimeEnd'}),
  /** A code such as "PDT". */
  timezone: whenPresent<string | null>({from: 'eventTimezone'}),
  location: whenPresent<string | null>({from: 'eventLocation'}),
  about: whenPresent<string | null>({from: 'eventDetails'}),
  budget: whenPresent<unknown>({from: 'eventBudget'}),
  guests: whenPresent<unknown>({from: 'eventGuests'}),
  services: whenPresent<unknown>({from: 'eventServices'}),
  howClientHear: whenPresent<string | null>({from: 'howClientHearAbout'}),
  eventType: whenPresent<string | null>(),
  leadSource: whenPresent<string | null>(),
  leadSourceOpenText: whenPresent<string | null>(),
  createdAt: whenPresent({as: readLeniently}),

  creatorId: whenTruthy<string>({from: 'creator.id'}),
  companyId: derived<string>(),
  isInViewMode: whenPresent<boolean>(),

  cloudinaryPublicId: whenTruthy<string>({from: 'eventImage.cloudinaryPublicId'}),
  coverImage: one<NonRealmCoverImage>(() => NonRealmCoverImageManager.instance, {from: 'eventImage'}),

  customProjectFields: many<NonRealmCustomProjectField>(() => NonRealmCustomProjectFieldManager.instance),
  companyNotes: derived<NonRealmNote[]>(),
  relatedWorkspaces: whenPresent({as: toCamelCaseKeys<RelatedWorkspace[]>}),
  /** Set by the record of the project. */
  scheduledSessions: derived<ScheduledSession[]>(),
};
