/*
 * Runs a command that the page sends for a classic file, and returns the new view with the
 * messages for the app. `applyFileCommand` looks the command up by its event name. A command
 * doesn't store anything itself: it returns changes, a message, both or neither, and the changes
 * are written in one place afterwards.
 */
import {draftFor} from '../../endpoints/classicFiles';
import type {Call} from '../../http/endpoints';
import {conflict} from '../../http/HttpError';
import {Input, type Json} from '../../http/Input';
import {
  type ClassicFile,
  classicFiles,
  latestVersion,
  unsigned,
  type Version,
  withContent,
} from '../../records/classicFiles';
import type {ClassicView, Message} from '../protocol';
import {classicView} from './classicView';
import {openFieldsIn, signingFault, withField, wordsIn} from './fields';

type FileCommand = (
  call: Call,
  file: ClassicFile,
  input: Input,
  shown: Version,
) => {changes?: Partial<ClassicFile>; message?: Message};

const MAX_LENGTH = 100;

const commands: Record<string, FileCommand> = {
  /** The page adds the `place` of the tapped field to the command of the app. */
  file_edit_agreement_field(call, _file, input) {
    const file = draftFor(call);
    const {html, agreement} = latestVersion(file).content;
    const changed = withField(html, input.number('place'), input.text('field_name'), input.textOr('field_value', ''));
    // Signatures belong to the words that were signed. If only the markup differs, they stay; if
    // the words differ, the agreement loses them.
    const isReworded = wordsIn(changed) !== wordsIn(html);
    return {changes: withContent(file, {html: changed, agreement: isReworded ? unsigned(agreement) : agreement})};
  },
  // Checks the version that the page shows, which may be an older one, while signing looks at the
  // latest.
  file_validate_agreement(_call, _file, _input, {content}) {
    const missing = openFieldsIn(content.html);
    return {message: {eventName: 'qn_app_validate_agreement_result', eventData: {result: !missing.length, missing}}};
  },
  file_update_agreement: () => ({}),
  file_update_header: () => ({}),
  /** Members can only sign for themselves. */
  file_sign_completed({caller}, file, input) {
    const latest = latestVersion(file);
    const fault = signingFault(latest);
    if (fault) throw conflict(fault);
    const {agreement} = latest.content;
    const isOwn = ({signee_id}: {signee_id: string}) => signee_id === caller._id;
    if (!agreement?.contract_signatures.some(isOwn)) throw conflict('You’re not a signer on this file yet.');
    // A blank signature falls back to the member's full name, and either is cut to 100 characters.
    const signed = {
      signed_on: new Date().toISOString(),
      value: (input.textOr('signature', '').trim() || caller.full_name).slice(0, MAX_LENGTH),
    };
    const contract_signatures = agreement.contract_signatures.map(one => (isOwn(one) ? {...one, ...signed} : one));
    return {
      changes: withContent(file, {agreement: {...agreement, contract_signatures}}),
      message: {eventName: 'qn_app_file_updated', eventData: {}},
    };
  },
};

export function applyFileCommand(
  call: Call,
  file: ClassicFile,
  {eventName, eventData, older}: {eventName: string; eventData: Json; older?: Version},
) {
  // `hasOwn` keeps a name like `toString` from finding an inherited function. An unknown command
  // changes nothing and still gets the view.
  const command = Object.hasOwn(commands, eventName) ? commands[eventName] : undefined;
  const {changes, message} = command?.(call, file, new Input(eventData), older ?? latestVersion(file)) ?? {};
  // This has to come before the changes are stored. Commands without changes, such as the
  // validation, also work for an older version.
  if (changes && older) throw conflict('You can only edit the latest version of a file.');
  const changed = changes ? call.records.change(classicFiles, file._id, changes) : file;
  const view: ClassicView = classicView(call.records, changed, call.caller._id, older);
  return {view, messages: message ? [message] : []};
}
