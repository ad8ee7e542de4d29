/*
 * Turns the files of a project into typed sections for the list. Emails are put in order first,
 * because their order decides which copy of a repeated attachment or image survives. Duplicates
 * are then removed, images are grouped in twos, and empty sections are dropped. The functions
 * don't change the project.
 */
import {Log} from '@/core/Log';
import type {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {NonRealmFileAttachment} from '@/model/entities/NonRealmFileAttachment';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

/**
 * The type tells which entity the row holds, so checking it narrows item.
 */
export type FileRow =
  | {type: 'flow'; item: NonRealmFlow}
  | {type: 'workspaceFile'; item: NonRealmWorkspaceFile}
  | AttachmentRow
  | {type: 'imagePair'; item: NonRealmCoverImage[]};

/**
 * The date and sender are known for files from emails. The project's own attachments come without
 * them.
 */
type AttachmentRow = {
  type: 'fileAttachment';
  item: NonRealmFileAttachment | NonRealmAsset;
  sentOn?: Date;
  senderId?: string;
};

export interface FileSection {
  type: FileRow['type'];
  data: FileRow[];
}

type ProjectFiles = Pick<NonRealmWorkspace, 'flows' | 'workspaceFiles' | 'feed' | 'fileAttachments'>;

/**
 * A missing date counts as 0, so an undated email sorts first and an undated classic file last.
 */
const time = (date?: Date) => date?.getTime() ?? 0;

/** All files of a project: its own files, and those that were sent in messages. Duplicates are listed once. */
export function fileSections(project: ProjectFiles, withFlows: boolean): FileSection[] {
  // Sorting works in place, so it is done on a copy to leave the model's own array as it is.
  const emails = [...(project.feed?.items ?? [])].sort((a, b) => time(a.sentOn) - time(b.sentOn));
  const classicFiles = [...(project.workspaceFiles ?? [])].sort((a, b) => time(b.createdAt) - time(a.createdAt));
  const images = distinctImages(emails.flatMap(email => email.images ?? []));
  // Emailed files precede the project's own attachments. When both have the same URL, the row with
  // a date and sender is therefore kept.
  const attachments: AttachmentRow[] = [
    ...emails.flatMap(({files = [], sentOn, senderId}) =>
      files.map(item => ({type: 'fileAttachment' as const, item, sentOn, senderId})),
    ),
    ...(project.fileAttachments ?? []).map(item => ({type: 'fileAttachment' as const, item})),
  ];

  // The order of these lists is the order of the sections on the screen.
  const rows: FileRow[][] = [
    withFlows ? (project.flows ?? []).map(item => ({type: 'flow', item})) : [],
    classicFiles.map(item => ({type: 'workspaceFile', item})),
    onceForEachAddress(attachments),
    pairs(images).map(item => ({type: 'imagePair', item})),
  ];
  // Empty lists must go first, since the type of a section is read from its first row.
  return rows.filter(({length}) => length).map(data => ({type: data[0].type, data}));
}

/** The same attachment can have several ids, so its URL identifies it. */
export function keyOfFile(row: FileRow) {
  // Relies on onceForEachAddress, which leaves one row per URL and none without a URL.
  if (row.type === 'fileAttachment') return `${row.type} ${row.item.url}`;
  return `${row.type} ${row.type === 'imagePair' ? row.item[0].id : row.item.id}`;
}

function onceForEachAddress(rows: AttachmentRow[]) {
  const addresses = new Set<string>();
  return rows.filter(({item: {url}}) => {
    if (!url || addresses.has(url)) return false;
    addresses.add(url);
    return true;
  });
}

/**
 * Two images count as the same when they agree in at least one of these fields.
 */
const IMAGE_KEYS = ['id', 'url', 'originalUrl', 'cloudinaryPublicId'] as const;

/** Removes duplicates. The same image can occur several times, each time with another id or URL. */
function distinctImages(images: NonRealmCoverImage[]) {
  const seen = new Set<string>();
  return images.filter(image => {
    // Empty fields are skipped, or two images without a URL would look alike. The field's name is
    // part of the mark, so an id can't match another image's URL.
    const marks = IMAGE_KEYS.flatMap(key => (image[key] ? [`${key} ${image[key]}`] : []));
    const known = marks.find(mark => seen.has(mark));
    if (known) Log.log('duplicate image', known);
    else for (const mark of marks) seen.add(mark);
    return !known;
  });
}

/**
 * Three images give slices from 0 and 2, so the last pair holds one image. No pair is empty, which
 * keyOfFile needs.
 */
const pairs = (images: NonRealmCoverImage[]) =>
  images.flatMap((_, index) => (index % 2 ? [] : [images.slice(index, index + 2)]));
