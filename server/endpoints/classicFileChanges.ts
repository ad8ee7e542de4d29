/*
 * Changes classic files: their drafts, words, pictures, expiry, blocking and signers. The handlers
 * get the file from ownClassicFileFor, build a partial change and pass it to changeFile, whose
 * result is the response; only the mail preview leaves the file as it is. The last entry in
 * `versions` is the one being edited, and it is a draft as long as its `sent_on` is null.
 */
import {type Call, forMembers} from '../http/endpoints';
import {badRequest, conflict, notFound} from '../http/HttpError';
import {EXPIRY_PERIODS, expiryFrom, hasExpired} from '../records/classicExpiry';
import {type ClassicFile, type ClassicFileType, latestVersion, unsigned, withContent} from '../records/classicFiles';
import {paymentsIn} from '../records/classicPayments';
import {imageFrom} from '../records/images';
import {send} from '../records/outbox';
import {isOpen, type Payment} from '../records/payments';
import {printClassicFile} from '../records/printClassicFile';
import {newId} from '../storage/ids';
import {projectFor} from './access';
import {changeFile, ownClassicFileFor} from './classicFiles';

/** Creates a new version that can be changed. People who have signed the last version have to sign the new one, too. */
function openDraft(call: Call) {
  const file = ownClassicFileFor(call);
  const latest = latestVersion(file);
  // An unsent last version already is a draft, so asking again doesn't stack a second one on top.
  if (!latest.sent_on) return changeFile(call, file, {});
  const {agreement, payments_container} = latest.content;
  const draft = {
    ...latest,
    file_version: latest.file_version + 1,
    sent_on: null,
    is_booked: false,
    status_type: 'proposal_created' as const,
    content: {
      ...latest.content,
      // The new version gets its own payment plan, because clients still see the old one.
      payments_container: payments_container && {...payments_container, _id: newId()},
      agreement: unsigned(agreement),
    },
  };
  // The sent version stays in the list ahead of the draft, which lets dropDraft return to it.
  return changeFile(call, file, {versions: [...file.versions, draft]});
}

function dropDraft(call: Call) {
  const file = ownClassicFileFor(call);
  if (file.versions.length === 1 || latestVersion(file).sent_on) throw conflict('This file has no draft to discard.');
  const versions = file.versions.slice(0, -1);
  const kept = paymentsIn(versions[versions.length - 1]).map(({_id}) => _id);
  // A payment would be lost if it isn't open, has an amount and is missing from the version that
  // remains. If version 1 holds payment A and the draft holds A and B, a paid B blocks the
  // discarding, but a paid A doesn't.
  const isLost = (payment: Payment) => !isOpen(payment) && payment.grand_total > 0 && !kept.includes(payment._id);
  if (paymentsIn(latestVersion(file)).some(isLost))
    throw conflict('A payment has been made on this version. Undo it first.');
  return changeFile(call, file, {versions});
}

const SIGNED: ClassicFileType[] = ['agreement', 'proposal'];

function addSignature(call: Call) {
  const file = ownClassicFileFor(call);
  const signee_id = call.input.text('signee_id');
  if (!SIGNED.includes(file.file_type)) throw badRequest('This file has nothing to sign.');
  // Only members of the file's project can become signers. The file type is checked before this,
  // so an invoice is refused as a bad request even if the signer is unknown.
  if (!projectFor(call, file.couple_card_id ?? '').member_ids.includes(signee_id)) throw notFound('This participant');
  const agreement = latestVersion(file).content.agreement ?? {_id: newId(), contract_signatures: []};
  // Adding a signer twice changes nothing; a second entry would ask someone who may already have
  // signed to sign again.
  if (agreement.contract_signatures.some(signature => signature.signee_id === signee_id)) {
    return changeFile(call, file, {});
  }
  const contract_signatures = [...agreement.contract_signatures, {signee_id, signed_on: null}];
  return changeFile(call, file, withContent(file, {agreement: {...agreement, contract_signatures}}));
}

const changeContent = (call: Call, changes: Parameters<typeof withContent>[1]) => {
  const file = ownClassicFileFor(call);
  return changeFile(call, file, withContent(file, changes));
};

function changeWords(call: Call) {
  const file = ownClassicFileFor(call);
  // The title belongs to the file and the headers to the content of its last version, so they are
  // split here. A missing title keeps the current one, while null or blanks are refused below.
  const {file_title = file.file_title, ...words} = call.input.changes('file_title', 'header_title', 'header_subtitle');
  if (!file_title?.trim()) throw badRequest('A file needs a title.');
  return changeFile(call, file, {file_title, ...withContent(file, words)});
}

function mailPreview(call: Call) {
  const {records, caller, input} = call;
  const file = ownClassicFileFor(call);
  // An empty body falls back to the printed last version, draft or not. The mail goes to the
  // caller's own address, not to a client.
  const body = input.textOr('html_body', '') || printClassicFile(records, file, latestVersion(file));
  send(records, {channel: 'email', to: caller.email, subject: input.textOr('subject', '') || file.file_title, body});
  return {};
}

/** An expiration that has passed is removed, or the file would expire again at once. */
const revived = ({auto_expiration}: ClassicFile): Partial<ClassicFile> => ({
  is_canceled: false,
  auto_expiration: hasExpired(auto_expiration) ? null : auto_expiration,
});

export const classicFileChangeEndpoints = forMembers({
  'PUT workspace_files/:file': changeWords,
  'POST workspace_files/:file/draft': openDraft,
  'DELETE workspace_files/:file/draft': dropDraft,

  'PUT workspace_files/:file/image': call => changeContent(call, {workspace_file_image: imageFrom(call.input.all)}),
  'PUT workspace_files/:file/icon': call =>
    changeContent(call, {workspace_file_header_icon: imageFrom(call.input.all)}),
  'DELETE workspace_files/:file/icon': call => changeContent(call, {workspace_file_header_icon: null}),

  'PUT workspace_files/:file/block': call => changeFile(call, ownClassicFileFor(call), {is_canceled: true}),
  'PUT workspace_files/:file/unblock': call => {
    const file = ownClassicFileFor(call);
    return changeFile(call, file, revived(file));
  },
  'PUT workspace_files/:file/auto_expiration': call => {
    const file = ownClassicFileFor(call);
    const period = call.input.within('auto_expiration').oneOf('period', EXPIRY_PERIODS);
    // The period is combined with the date of sending rather than with today, so a file that was
    // sent long ago can expire as soon as this is set.
    return changeFile(call, file, {auto_expiration: expiryFrom(period, latestVersion(file).sent_on)});
  },
  'DELETE workspace_files/:file/auto_expiration': call =>
    changeFile(call, ownClassicFileFor(call), {auto_expiration: null}),

  'PUT workspace_files/:file/client_notes': call =>
    changeFile(call, ownClassicFileFor(call), {enable_client_notes: call.input.flag('enable_client_notes')}),
  'POST workspace_files/:file/agreement/signature': addSignature,
  'POST workspace_files/:file/email_preview': mailPreview,
});
