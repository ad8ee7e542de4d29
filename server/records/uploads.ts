import {type Entry, kind} from '../storage/kind';

/** A picture that somebody has sent; its id is the public id, its bytes are kept as Base64. */
export type Upload = Entry & {type: string; data: string; delete_token_hash: string};

export const uploads = kind<Upload>('upload', 'delete_token_hash');
