import type {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import type {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import type {Photo} from '@/platform/photos/types';

export type Entry =
  {type: 'file'; item: NonRealmAsset} | {type: 'image'; item: NonRealmCoverImage; croppedImage?: Photo};

export interface LibraryRow {
  key: string;
  /** The heading above the first row of the files, and of the images. */
  title?: string;
  entries: Entry[];
}

/** Returns rows with one file each, and then rows with two images each. */
export function libraryRows(files: NonRealmAsset[], images: NonRealmCoverImage[]): LibraryRow[] {
  const rows: LibraryRow[] = files.map((item, index) => ({
    key: item.id,
    title: index ? undefined : 'FILES',
    entries: [{type: 'file', item}],
  }));
  for (let index = 0; index < images.length; index += 2) {
    const pair = images.slice(index, index + 2);
    rows.push({
      key: pair[0].id,
      title: index ? undefined : 'IMAGES',
      entries: pair.map(item => ({type: 'image', item})),
    });
  }
  return rows;
}
