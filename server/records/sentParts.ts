import type {ClassicFile} from './classicFiles';
import {revisionOf, type SmartFile} from './smartFiles';

/** A classic file with only the versions that were sent; undefined if it was never sent. */
export function sentPartOf(file: ClassicFile): ClassicFile | undefined {
  const versions = file.versions.filter(({sent_on}) => sent_on);
  return versions.length ? {...file, versions} : undefined;
}

/** A smart file as its clients see it; undefined if it was never published. */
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
