import {OWN_ORIGIN} from '../http/ownOrigin';
import {kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {hashToken, newToken} from '../storage/secrets';
import type {SmartFile} from './smartFiles';

/** Shows the current state of a file, even if clients don't have it yet. The id is the hash of the link's token. */
export type PreviewLink = {_id: string; flow_id: string};

const previewLinks = kind<PreviewLink>('preview_link');

/** Creates the preview URL for one email. Only the token's hash is stored, so the URL appears nowhere else. */
export function newPreviewLink(records: Records, {_id: flow_id}: SmartFile) {
  const token = newToken();
  records.put(previewLinks, {_id: hashToken(token), flow_id});
  return `${OWN_ORIGIN}/flow/${flow_id}?preview=${token}`;
}

export const isPreviewOf = (records: Records, {_id}: SmartFile, token: string) =>
  records.get(previewLinks, hashToken(token))?.flow_id === _id;
