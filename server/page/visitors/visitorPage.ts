/*
 * Renders a smart file for someone who isn't signed in, with neither a visitor nor clients in the
 * view.
 */
import type {OpenCall} from '../../http/endpoints';
import {withOrigin} from '../../http/ownOrigin';
import type {SmartFile} from '../../records/smartFiles';
import {pageHtml} from '../pageHtml';
import type {VisitorPage} from '../protocol';
import {viewOf} from '../viewOf';

type Shown = Omit<VisitorPage, 'view'> & {file: SmartFile; freeTimes?: Record<string, string[]>};

export function visitorPage({records, request}: OpenCall, {file, freeTimes = {}, ...page}: Shown) {
  // A file that was never published, such as one built just for this page, serves as its own
  // revision.
  const revision = file.published_revision ?? file;
  const view = {...viewOf({records, file, revision}), visitor: null, clients: [], freeTimes};
  // withOrigin works on text, so the data is serialized once for it and parsed again.
  const data = withOrigin(JSON.stringify({...page, view}), request);
  return pageHtml('visitorPage', {title: file.title, data: JSON.parse(data)});
}
