import {type Entry, kind} from '../storage/kind';

/** An uploaded image. Its id is the image's public id, and `data` is Base64. */
export type Upload = Entry & {type: string; data: string; delete_token_hash: string};

export const uploads = kind<Upload>('upload', 'delete_token_hash');
