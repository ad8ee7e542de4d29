import {parseDate} from '@/core/date/parseDate';
import {getWorkspaceParams} from '@/model/controllers/WorkspaceController';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';

/** A project of the model, a row of a list, or a few fields from a link. */
export interface ProjectRecord {
  id: string;
  stageId?: string | null;
  isArchived?: boolean | null;
  eventName?: string | null;
  event?: {
    id?: string;
    name?: string | null;
    date?: Date | string | null;
    cloudinaryPublicId?: string | null;
    url?: string | null;
  } | null;
  createdAt?: Date;
  creator?: {name?: string | null} | null;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);
const dateOf = (value: unknown) => (value ? parseDate(value as string) : undefined);

/** Links and push messages contain dates in the server's format. */
const isIsoDate = (value: unknown) => value instanceof Date || /^\d{4}-\d\d-\d\d/.test(String(value));

const pictureOf = (image: unknown) =>
  textOf(image)?.startsWith('http')
    ? {cloudinaryPublicId: undefined, url: textOf(image)}
    : {cloudinaryPublicId: textOf(image), url: null};

/** Returns the model's record, or else one made from `json`. */
export function projectRecord(json: object): ProjectRecord {
  const facts = getWorkspaceParams(json);
  const id = String(facts.workspaceId);
  const held = NonRealmWorkspaceManager.instance.getById(id);
  if (held) return held;

  const {creator_name} = json as {creator_name?: string};
  const eventName = textOf(facts.eventName);
  const date = isIsoDate(facts.eventDate) ? dateOf(facts.eventDate) : undefined;
  return {
    id,
    stageId: textOf(facts.stageId),
    eventName,
    event: {name: eventName, ...pictureOf(facts.eventImageCloudinaryId), ...(date && {date})},
    createdAt: dateOf(facts.createdAt),
    ...(creator_name && {creator: {name: creator_name}}),
  };
}
