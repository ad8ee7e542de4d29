/*
 * Turns results from the search server into rows for the lists. `rowOf` picks a converter by the
 * result's type; the converter renames the server's fields to those that opening a result needs,
 * and builds `display`, which holds the texts and the image of the row. If a converter returns
 * undefined, the result is left out, so a page can give fewer rows than the server counted.
 */
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {WORKSPACE_FILE_STATUS_MAP} from '@/constants/DomainConstants/WORKSPACE_FILE_STATUS_MAP';
import {FileKindIcons} from '@/constants/FileKindIcons';
import {firstCharacters, titleCase} from '@/core/common/text';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import type {SearchResponse} from '@/core/SearchService';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {WorkspaceFileStatusTexts} from '@/core/WorkspaceFileStatusTexts';
import {UserController} from '@/model/controllers/UserController';
import type {SearchResult} from './openSearchResult';

export type FoundItem = SearchResponse['results'][number];

interface SearchDisplay {
  /**
   * `renewedRows` matches old and new rows by this id, so it must stay the same from one search to
   * the next.
   */
  id?: string;
  /** A URL, the name of an icon, or the initials of a person without a photo. */
  image?: {type: string; resource?: string; initials?: string};
  title?: string;
  detailsField_1?: string;
  detailsField_2?: string;
  label?: {type: string; text?: string};
}

/**
 * Leaves out `type`, because `rowOf` adds it from the result itself.
 */
interface Facts extends Omit<SearchResult, 'type'> {
  display: SearchDisplay;
  /** Only for contacts. */
  email?: string;
  /** Only for smart files. */
  isExpired?: boolean;
  thumbnailImage?: object | null;
  [more: string]: unknown;
}

export type SearchRow = Facts & {type: string};

// biome-ignore lint/suspicious/noExplicitAny: each kind of result has properties of its own
type Properties = any;
type ToFacts = (properties: Properties, result: FoundItem) => Facts | undefined;

const {TYPES} = SEARCH.SEARCH_RESULTS;
const {URL, CONTACT, SVG} = SEARCH.IMAGE_TYPES;
const {FILE_STATUS, FLOW_STATUS} = SEARCH.BADGE_TYPES;

/** "_PROPOSAL_SENT_" as "Proposal Sent". A name that the member gave stays as it is. */
const stageText = (name = '') => (name.includes('_') ? titleCase(name) : name);

/**
 * A missing date, or one that gives no day when parsed, becomes an empty string. Other dates look
 * like 3 May 2024.
 */
const dayText = (date?: string) => {
  const day = date ? parseDate(date) : undefined;
  return day ? formatWithPattern(day, 'D MMM YYYY') : '';
};

/**
 * The default covers only a missing workspace. The `?.` in the body is there for one that is null.
 */
const project: ToFacts = ({workspace = {}, event_id, event_name, event_image, event_date, created_at}) => {
  // Depends on who is connected: a project is shown as archived to the members among its inactive
  // users.
  const isArchived = workspace?.inactive_users?.includes(UserController.getConnectedUserID());
  // A result without a workspace is identified by its event. Its `workspaceId` is then null, which
  // makes `openProject` look the project up.
  const id = workspace?.id || event_id;
  return {
    id,
    workspaceId: workspace?.id ?? null,
    eventId: event_id,
    eventName: event_name,
    eventImage: event_image,
    eventDate: event_date,
    createdAt: created_at,
    display: {
      id,
      image: event_image ? {type: URL, resource: event_image} : {type: SVG, resource: 'projects'},
      title: event_name,
      detailsField_1: isArchived ? 'Archived' : stageText(workspace?.stage?.nameCaps),
      detailsField_2: dayText(event_date),
    },
  };
};

/** "Ann Maria Lee" as "AL", "Ann" as "AN". */
function initialsOf(name?: string) {
  // Extra spaces give empty words, which must not count: without the filter, "Ann " would have two
  // words and lose its second letter.
  const words = (name ?? '').split(' ').filter(Boolean);
  if (!words.length) return '??';
  const letters =
    words.length > 1 ? firstCharacters(words[0]) + firstCharacters(words.at(-1)) : firstCharacters(words[0], 2);
  return letters.toUpperCase();
}

/**
 * The row's id is the `_id` of the search result, whereas opening the contact uses `contact_id`.
 */
const contact: ToFacts = (properties, {_id}) => {
  const {contact_id, user_id, email, full_name, profile_image, company} = properties;
  // With a company, the two lines show its name and type. Without one, the first line shows the
  // email and the second stays undefined.
  const [first, second] = company?.company_name ? [company.company_name, company.company_type_name] : [email];
  return {
    contactId: contact_id,
    _id: properties._id,
    userId: user_id,
    email,
    orig: toCamelCaseKeys(properties),
    display: {
      id: _id,
      image: {type: CONTACT, ...(profile_image ? {resource: profile_image} : {initials: initialsOf(full_name)})},
      title: full_name,
      detailsField_1: first,
      detailsField_2: second,
    },
  };
};

/** The status of a classic file, as text. The same status has different texts for different types of files. */
export function getFileStatus(fileType?: string, statusType?: string) {
  // A missing file type or status, or a status that the map lacks, gives undefined, so no text is
  // looked up under an incomplete key.
  const status = fileType && statusType && WORKSPACE_FILE_STATUS_MAP[statusType];
  if (!status) return undefined;
  return WorkspaceFileStatusTexts.translate(
    `WORKSPACE_FILE.FILE_STATUS.${fileType.toUpperCase()}.${status.translationEntry}`,
  );
}

/**
 * `file` gathers the remaining properties, such as the title. The word "agreement" in a file type
 * is shown as "Contract", whatever its capitals.
 */
const classicFile: ToFacts = ({workspace_file_id, workspace_id, file_type, status_type, ...file}, {score}) => {
  if (file_type === WORKSPACE_FILES._TIMELINE) return undefined;
  // A file type without an icon still gives a row, but without an image.
  const icon = FileKindIcons[file_type];
  return {
    workspaceFileId: workspace_file_id,
    workspaceId: workspace_id,
    fileType: file_type,
    fileStatus: status_type,
    score,
    display: {
      id: workspace_file_id,
      image: icon ? {type: SVG, resource: icon} : undefined,
      title: file.file_title,
      detailsField_1: file.event_name,
      detailsField_2: titleCase(file_type?.replace(/agreement/i, 'Contract')),
      label: {type: FILE_STATUS, text: getFileStatus(file_type, status_type)},
    },
  };
};

/**
 * The `||` also catches a project name made only of spaces: trimming leaves it empty, so the row
 * says "Unnamed project".
 */
const smartFile: ToFacts = ({id, workspace_id, status, is_expired, thumbnail_image, title, event}, {score}) => ({
  flowId: id,
  id,
  workspaceId: workspace_id,
  status,
  isExpired: is_expired,
  thumbnailImage: thumbnail_image,
  score,
  display: {
    id,
    image: {type: SVG, resource: FileKindIcons.flow_instance},
    title: title?.trim(),
    detailsField_1: event?.event_name?.trim() || 'Unnamed project',
    detailsField_2: 'Flow',
    label: {type: FLOW_STATUS, text: status},
  },
});

const kinds: Record<string, ToFacts> = {
  [TYPES.PROJECT]: project,
  [TYPES.CONTACT]: contact,
  [TYPES.FILE]: classicFile,
  [TYPES.FLOW]: smartFile,
  // The entry is needed: without it, a template would count as an unknown type and get an empty
  // row instead of being left out.
  [TYPES.FLOW_TEMPLATE]: () => undefined,
};

/** Converts a search result to a row. Returns undefined for results that searches don't show. */
export function rowOf(result: FoundItem): SearchRow | undefined {
  const {type, properties} = result;
  if (!properties) return undefined;
  // An unknown type still gives a row, though with nothing to display. A known type can give
  // undefined, which the next line passes on.
  const facts = type in kinds ? kinds[type](properties, result) : {display: {}};
  return facts && {...facts, type};
}
