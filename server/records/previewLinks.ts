import {OWN_ORIGIN} from '../http/ownOrigin';
import {kind} from '../storage/kind';
import type {Records} from '../storage/Records';
import {hashToken, newToken} from '../storage/secrets';
import type {SmartFile} from './smartFiles';

/** Shows a file as it is now, also before clients have it. It is found by the digest of its token. */
export type PreviewLink = {_id: string; flow_id: string};

const previewLinks = kind<PreviewLink>('preview_link');

/** The address for one letter. Nobody else can find it, so it is told nowhere else. */
export function newPreviewLink(records: Records, {_id: flow_id}: SmartFile) {
  const token = newToken();
  records.put(previewLinks, {_id: hashToken(token), flow_id});
  return `${OWN_ORIGIN}/flow/${flow_id}?preview=${token}`;
}

export const isPreviewOf = (records: Records, {_id}: SmartFile, token: string) =>
  records.get(previewLinks, hashToken(token))?.flow_id === _id;
