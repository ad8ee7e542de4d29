/*
 * Keeps the classic file that the page shows in `open`, and draws the page from it. `openClassic`
 * loads the file, and `draw` renders it with callbacks that write taps and typing back into the
 * same object. `classicCommands` continues from there: some commands just alter `open`, while
 * edits and signatures go through `change`, which takes over the server's new view and posts its
 * messages to the app. While `open` is undefined, `draw` and `change` do nothing.
 */
import type {Json} from '../../../http/Input';
import type {ClassicView, Message} from '../../protocol';
import {type Failure, get, send} from '../api';
import {post} from '../post';
import {element} from '../render/element';
import {showView} from '../showView';
import {renderClassicFile} from './renderClassicFile';

type Step = 'proposal' | 'contract' | 'pay';

export type OpenClassic = {
  view: ClassicView;
  version?: number;
  /** The step that the page shows while the member looks at the file as a client. */
  step?: Step;
  /** The contract's field that was tapped last, by its position in the text. */
  field?: number;
  /**
   * The text typed so far. An empty string shows an empty signature field, while `undefined` means
   * that nobody is signing.
   */
  signature?: string;
};

let open: OpenClassic | undefined;

/** Reports a failed request to the app. */
async function orTell(work: Promise<unknown>) {
  try {
    await work;
  } catch (error) {
    const {message, type: reason} = error as Failure;
    post('server_error', {type: 'file_save_error', message, reason});
  }
}

const addressOf = (id: string) => `/app/api/file/${encodeURIComponent(id)}`;

function draw() {
  if (!open) return;
  // The callbacks below keep this object, so a late tap can't write into a file that was opened
  // afterwards.
  const file = open;
  showView(
    'classic',
    ...renderClassicFile(file, {
      tapField(place, field_name, field_value) {
        file.field = place;
        post('qn_app_edit_agreement_field', {field_name, field_value});
      },
      startSigning() {
        file.signature = '';
        draw();
        post('qn_app_sign_opened');
      },
      typeSignature(value) {
        // Doesn't draw again, because the input already shows the typed text.
        file.signature = value;
      },
      print: () => orTell(print(file)),
    }),
  );
}

let isPrinting = false;

/** On a slow connection members tap again, and each tap would create another page to print. */
async function print({view: {_id, version, isBrochure}}: OpenClassic) {
  if (isPrinting) return;
  isPrinting = true;
  try {
    // This is the version of the loaded view, so it is known even if the file was opened without
    // naming one.
    const {path} = await send<{path: string}>(`${addressOf(_id)}/tickets`, {version});
    post(isBrochure ? 'qn_app_print_pdf' : 'qn_app_print', {}, {url: new URL(path, location.origin).href});
  } finally {
    // Also runs after a failed request, so the member can try again.
    isPrinting = false;
  }
}

export function closeClassic() {
  open = undefined;
}

/** Also reports the file as loaded when it shows an error, because the app covers the page until then. */
export async function openClassic(id: string, {version}: {version?: number} = {}) {
  const query = version ? `?version=${version}` : '';
  try {
    open = {view: await get<ClassicView>(addressOf(id) + query), version};
    draw();
  } catch (error) {
    // Otherwise, commands would still change the previous file while the page shows the error.
    open = undefined;
    showView('classic', element('h1', {}, 'File'), element('p', {className: 'nothing'}, (error as Failure).message));
  }
  scrollTo(0, 0);
  post('qn_app_workspace_file_loaded', {file_id: id});
}

async function change(eventName: string, eventData: Json) {
  if (!open) return;
  const {version} = open;
  const {view, messages} = await send<{view: ClassicView; messages: Message[]}>(
    `${addressOf(open.view._id)}/commands`,
    {eventName, eventData, ...(version && {version})},
  );
  // `field` is a position in the old text and may point elsewhere in the new one. The signature
  // has been sent or is out of date.
  Object.assign(open, {view, field: undefined, signature: undefined});
  draw();
  for (const message of messages) post(message.eventName, message.eventData);
  if (messages.some(({eventData}) => eventData?.result === false)) markOpenFields();
}

/**
 * Must run after `draw`, because `renderClassicFile` doesn't set the class "incomplete" itself.
 * Scrolls to the first vendor field that is still empty.
 */
function markOpenFields() {
  document.querySelector('.words')?.classList.add('incomplete');
  document.querySelector('.incomplete [data-field-key*="vendor_field"]:empty')?.scrollIntoView({block: 'center'});
}

function goToStep(step: Step | undefined) {
  if (!open) return;
  open.step = step;
  draw();
  // Leaving the client view passes `undefined`, which isn't reported as a step.
  if (step && open.view.isProposal) post('qn_app_file_step_active', {step});
}

/** Commands that change the file are sent to the server. */
export const classicCommands: Record<string, (data: Json) => unknown> = {
  file_go_to_client_view: () => goToStep(open?.view.proposal.length ? 'proposal' : 'contract'),
  file_exit_client_view: () => goToStep(undefined),
  file_go_to_step: ({step}) => goToStep(step as Step),
  // Needs the position that `tapField` has stored. The first field has position 0, so the check is
  // for `undefined` and not for a falsy value.
  file_edit_agreement_field: data =>
    open?.field !== undefined && orTell(change('file_edit_agreement_field', {...data, place: open.field})),
  file_edit_agreement_field_cancel() {
    if (open) open.field = undefined;
  },
  file_validate_agreement: data => change('file_validate_agreement', data),
  file_update_agreement: data => change('file_update_agreement', data),
  file_update_header: data => change('file_update_header', data),
  file_sign_completed: () => orTell(change('file_sign_completed', {signature: open?.signature ?? ''})),
  file_sign_cancel() {
    if (open) open.signature = undefined;
    draw();
  },
};
