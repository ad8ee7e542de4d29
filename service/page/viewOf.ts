/*
 * Gathers what the page needs to draw a file: its heading, pages, blocks, reports, answers and
 * expiry. `viewOf` works from one revision and serves as the base; `memberViewOf` adds the state
 * of the editing steps and the faults that remain. Company and project are looked up from the
 * file, the rest comes from the revision or from the reports on it.
 */
import {companies} from '../records/companies';
import {announcedEnd, expirationMessage} from '../records/expiration';
import {pictureAddress} from '../records/pictureAddress';
import {projects} from '../records/projects';
import type {Shown} from './editing/Edit';
import {editStateOf} from './editing/history';
import {faultsIn} from './editing/validate';
import type {Report, View} from './protocol';
import {blockReport} from './reports/blockReport';
import {itemReports} from './reports/invoiceReports';
import {pageReports} from './reports/pageReport';

/** Everything that is drawn of one revision of a file. */
export function viewOf(shown: Shown): View {
  const {records, file, revision} = shown;
  const company = records.get(companies, file.company_id);
  // Pairs of block id and report. A block without a report yields no pair, so its id is missing
  // from the result instead of holding an empty value.
  const reports = revision.blocks.flatMap((block): [string, Report][] => {
    const report = blockReport(shown, block);
    return report ? [[block.block_id, report]] : [];
  });
  // Reports on items are spread after those on blocks and win where an id is the same. Of the
  // variables, only text ones become answers, under their variable id. A missing company leaves
  // its fields undefined, a missing project gives null.
  return {
    file: {
      _id: file._id,
      title: file.title,
      status: file.status,
      flow_type: file.flow_type,
      scheduled_to_be_sent: file.scheduled_to_be_sent,
      is_published: file.first_published_at !== null,
      accent_color: company?.flow_accent_color ?? company?.brand_color,
      company: {
        company_name: company?.company_name,
        icon: pictureAddress(company?.icon_image ?? undefined),
        email: company?.email,
        website_url: company?.website_url,
      },
      project: records.get(projects, file.workspace_id ?? undefined)?.event.event_name ?? null,
    },
    pages: pageReports(shown),
    blocks: revision.blocks,
    reports: {...Object.fromEntries(reports), ...itemReports(shown)},
    answers: Object.fromEntries(
      revision.variables
        .filter(({type}) => type === 'text_variable')
        .map(({variable_id, value}) => [variable_id, value]),
    ),
    expires_on: announcedEnd(file),
    expired: expirationMessage(file),
    isSubmitted: revision.pages.filter(({is_submitted}) => is_submitted).map(({page_id}) => page_id),
  };
}

/** The same for a member, with what can be undone and what is still to be done. */
export const memberViewOf = (shown: Shown) => ({
  ...viewOf(shown),
  state: editStateOf(shown.records, shown.file),
  faults: faultsIn(shown),
});
