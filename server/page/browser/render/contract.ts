/*
 * Renders the blocks of a contract: the framed section, its text and its signatures. The exported
 * table picks a renderer by block type, and the section hands its children back to `renderBlocks`,
 * so text and signatures are drawn as nested blocks.
 */
import {currentMember} from '../member';
import {contractText} from './contractText';
import {element} from './element';
import {frameOf} from './frame';
import type {BlockRenderer} from './RenderContext';
import {renderBlocks} from './renderBlocks';
import {onDay, signatureOf, signed} from './signatureOf';

/** Members sign in the contract view, and only for themselves. */
const signature: BlockRenderer = (block, context) => {
  const {view, mode, sendToApp} = context;
  const found = signatureOf(view, block);
  const role = found?.required === false ? 'Signature optional' : 'Signature required';
  // False in the other modes and for somebody else's signature; then an unsigned block shows just
  // the name and the role, without a button.
  const isOwn = mode === 'contract' && found?.signee_id === currentMember().user._id;
  return element(
    'div',
    {},
    element(
      'div',
      {className: 'row'},
      element('strong', {}, found?.full_name ?? 'No signer yet'),
      element('small', {}, found?.signed_on ? `Signed ${onDay(found.signed_on)}` : role),
    ),
    (found && signed(found)) ??
      (isOwn &&
        element(
          'button',
          {
            className: 'main sign',
            // The click only tells the app which block to sign. "Signed" appears once a later
            // render finds `signed_on` in the view.
            onclick: () => sendToApp('sign_contract_clicked', {signatureBlock: {block_id: block.block_id}}),
          },
          'Sign',
        )),
  );
};

export const contractRenderers: Record<string, BlockRenderer> = {
  contract_block: (block, context) =>
    element('section', {style: frameOf(block, context)}, ...renderBlocks(block.children, context)),
  contract_html_block: (block, context) => element('div', {}, contractText(block, context)),
  signature_block: signature,
};
