import type {ClassicFile} from './classicFiles';
import {revisionOf, type SmartFile} from './smartFiles';

/** A classic file without the version under work; nothing of one that was never sent. */
export function sentPartOf(file: ClassicFile): ClassicFile | undefined {
  const versions = file.versions.filter(({sent_on}) => sent_on);
  return versions.length ? {...file, versions} : undefined;
}

/** A smart file as its clients see it; nothing of one that was never published. */
export const publishedPartOf = (file: SmartFile): SmartFile | undefined =>
  file.first_published_at
    ? {
        ...file,
        ...revisionOf(file, true),
        published_revision: undefined,
        former_answers: undefined,
        scheduled_to_be_sent: null,
      }
    : undefined;
