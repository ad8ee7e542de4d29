/*
 * Builds the elements of a classic file from its view and the state that the page keeps for it.
 * Without a `step`, the member sees the whole file with its controls; with one, they see it as a
 * client, without the buttons to sign and print. Input goes back through `Taps` or straight to the
 * app, so nothing is stored here.
 */
import {post} from '../post';
import {element} from '../render/element';
import {renderSections} from '../render/sections';
import {onDay} from '../render/signatureOf';
import type {OpenClassic} from './classicFile';

type Taps = {
  tapField(place: number, field_name: string, field_value: string): void;
  startSigning(): void;
  typeSignature(value: string): void;
  print(): Promise<void>;
};

const FIELD = '[data-field-key]';

function words({view, step}: OpenClassic, {tapField}: Taps) {
  // Fields can be tapped only in a draft, and not in the client view.
  const isOpen = view.isDraft && !step;
  return element('div', {
    className: isOpen ? 'words open' : 'words',
    innerHTML: view.html,
    onclick(event) {
      const target = event.target as Element;
      // Keeps a tapped link in the contract from replacing the page.
      if (target.closest('a')) event.preventDefault();
      const field = target.closest<HTMLElement>(FIELD);
      // Counts the fields of the whole text, so a key that occurs twice still gives two places. A
      // tap on the third field reports place 2.
      const all = [...(event.currentTarget as Element).querySelectorAll(FIELD)];
      if (field && isOpen) tapField(all.indexOf(field), field.dataset.fieldKey ?? '', field.textContent ?? '');
    },
  });
}

/**
 * Shows the input as long as `signature` is a string, even an empty one, and a button otherwise.
 * The section is left out if there are no signatures and the member can't sign.
 */
function signatures({view, signature, step}: OpenClassic, taps: Taps) {
  const canSign = !step && !view.signingFault;
  if (!canSign && !view.signatures.length) return undefined;
  // The member has an unsigned entry, so the button says "Sign". Without one, it asks the app to
  // add a signature.
  const isOpen = view.signatures.some(({isOwn, signed_on}) => isOwn && !signed_on);
  return element(
    'section',
    {className: 'card', attributes: {'data-key': 'signatures'}},
    element('h2', {}, 'Signatures'),
    ...view.signatures.map(({name, signed_on, value}) =>
      element(
        'div',
        {className: 'row'},
        element('span', {}, name, signed_on && element('small', {}, `Signed ${onDay(signed_on)}`)),
        signed_on
          ? element('span', {className: 'signature small'}, value ?? name)
          : element('span', {className: 'quiet'}, 'Not signed yet'),
      ),
    ),
    signature !== undefined &&
      element('input', {
        className: 'signature',
        ariaLabel: 'Your signature',
        value: signature,
        oninput: ({currentTarget}) => taps.typeSignature((currentTarget as HTMLInputElement).value),
      }),
    canSign &&
      signature === undefined &&
      (isOpen
        ? element('button', {className: 'action', onclick: taps.startSigning}, 'Sign')
        : element('button', {className: 'action', onclick: () => post('qn_app_add_signature')}, 'Add signature')),
  );
}

export function renderClassicFile(file: OpenClassic, taps: Taps) {
  const {view, step} = file;
  // At the step "pay", a proposal shows just its payment part. Other files keep their parts
  // together at whichever step is set.
  const isShown = (part: typeof step) => !step || step === part || !view.isProposal;
  return [
    view.image && element('img', {className: 'cover', src: view.image, alt: ''}),
    element('h1', {}, view.title),
    element('small', {}, `File version ${view.version}`),
    view.subtitle && element('p', {}, view.subtitle),
    ...(isShown('proposal') ? renderSections(view.proposal, post) : []),
    isShown('contract') && view.html && words(file, taps),
    isShown('contract') &&
      view.hasContract &&
      view.signingFault &&
      element('p', {className: 'words quiet'}, view.signingFault),
    isShown('contract') && view.hasContract && signatures(file, taps),
    ...(isShown('pay') ? renderSections(view.pay, post) : []),
    !step && element('button', {className: 'action', onclick: () => void taps.print()}, 'Print'),
  ];
}
