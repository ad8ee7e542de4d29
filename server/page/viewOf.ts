/*
 * Turns a smart file and one of its revisions into the plain data that a page shows: blocks,
 * reports by block, answers, expiry and the company that sends it. viewOf builds the part that
 * visitors and members have in common, and memberViewOf adds the editing state, the faults and the
 * clients' responses. The revision is passed in beside the file, so the same code can show a draft
 * or a published version.
 */
import {companies} from '../records/companies';
import {announcedEnd, expirationMessage} from '../records/expiration';
import {imageUrl} from '../records/imageUrl';
import {lacksClient} from '../records/lacksClient';
import {isAnswered} from '../records/progress';
import {projects} from '../records/projects';
import type {Block, Revision, SmartFile} from '../records/smartFiles';
import {type User, users} from '../records/users';
import type {Records} from '../storage/Records';
import {bringBackPaid} from './editing/bringBack';
import type {Shown} from './editing/Edit';
import {editStateOf} from './editing/history';
import {faultsIn} from './editing/validate';
import type {Report, View} from './protocol';
import {blockReport} from './reports/blockReport';
import {itemReports} from './reports/invoiceReports';
import {pageReports} from './reports/pageReport';

/**
 * A block without a report gets no key at all, because flatMap drops the empty list.
 */
const reportsOf = (shown: Shown, blocks: Block[]): Record<string, Report> =>
  Object.fromEntries(
    blocks.flatMap(block => {
      const report = blockReport(shown, block);
      return report ? [[block.block_id, report]] : [];
    }),
  );

const answersIn = ({variables}: Revision) =>
  Object.fromEntries(
    variables.filter(({type}) => type === 'text_variable').map(({variable_id, value}) => [variable_id, value]),
  );

/** People who haven't signed yet appear under their current name. A signature keeps the name of that day. */
const withNames = ({records}: Shown, blocks: Block[]) =>
  blocks.map(block => {
    // Signatures are copied before a name is filled in, so the current name never ends up in the
    // stored revision. If the signee can't be found, the stored name stays.
    const signatures = block.signatures?.map(one => {
      const signee = one.signed_on ? undefined : records.get(users, one.signee_id);
      return signee ? {...one, full_name: signee.full_name} : one;
    });
    return signatures ? {...block, signatures} : block;
  });

/**
 * A missing company leaves these fields undefined instead of failing. The accent color chosen for
 * flows goes before the brand color.
 */
export function senderOf(records: Records, {company_id}: SmartFile) {
  const company = records.get(companies, company_id);
  return {
    accent_color: company?.flow_accent_color ?? company?.brand_color,
    company: {
      company_name: company?.company_name,
      icon: imageUrl(company?.icon_image ?? undefined),
      email: company?.email,
      website_url: company?.website_url,
    },
  };
}

/**
 * Item reports are spread last, so they replace a block's report under the same key.
 */
export function viewOf(shown: Shown): View {
  const {records, file, revision} = shown;
  return {
    file: {
      _id: file._id,
      title: file.title,
      status: file.status,
      flow_type: file.flow_type,
      scheduled_to_be_sent: file.scheduled_to_be_sent,
      is_published: file.first_published_at !== null,
      ...senderOf(records, file),
      project: records.get(projects, file.workspace_id ?? undefined)?.event.event_name ?? null,
    },
    pages: pageReports(shown),
    blocks: withNames(shown, revision.blocks),
    reports: {...reportsOf(shown, revision.blocks), ...itemReports(shown)},
    answers: answersIn(revision),
    expires_on: announcedEnd(file),
    expired: expirationMessage(file),
    isSubmitted: revision.pages.filter(page => isAnswered(revision, page)).map(({page_id}) => page_id),
  };
}

/**
 * Only blocks of these types are returned among the clients' responses. A type that isn't listed
 * is left out together with its report.
 */
const ANSWERED = [
  'services_selection_block',
  'services_block',
  'contract_block',
  'payment_schedule_block',
  'recurring_schedule_block',
  'charge_container_block',
  'schedule_container_block',
  'question_block',
];

/**
 * The clients' responses to the version that they see, without the member's later changes. Payments that were recorded
 * in the draft are included.
 */
function responsesTo(shown: Shown): View['responses'] {
  const {file} = shown;
  // Nothing is returned if the file was never published, or if the page already shows the
  // published version. That is checked by identity, so an equal copy would count as a different
  // version.
  if (!file.published_revision || file.published_revision === shown.revision) return undefined;
  // bringBackPaid works on this clone. Without it, payments from the draft would be written into
  // the published revision itself.
  const revision = structuredClone(file.published_revision);
  bringBackPaid(file, revision);
  const blocks = revision.blocks.filter(({type}) => ANSWERED.includes(type));
  return {
    blocks: withNames(shown, blocks),
    reports: reportsOf({...shown, revision}, blocks),
    answers: answersIn(revision),
  };
}

export function memberViewOf(shown: Shown, member: User): View {
  const {records, file} = shown;
  // Someone from another company may open the file too. They are never told that a client is
  // lacking, and viewOf receives the flag along with the rest of what is shown.
  const isOutsider = !member.company_ids.includes(file.company_id);
  return {
    ...viewOf({...shown, isOutsider}),
    responses: responsesTo(shown),
    formerAnswers: file.former_answers,
    lacksClient: !isOutsider && lacksClient(records, file),
    state: editStateOf(records, file, member),
    faults: faultsIn(shown),
  };
}
