/*
 * Draws the blocks of a contract: the frame around it, its words and the places to sign.
 * `drawBlocks` takes the table at the end into its own while it loads, and this code calls
 * `drawBlocks` in turn, so that call has to stay inside the functions, which run only when
 * something is drawn.
 */
import {currentMember} from '../member';
import {contractText} from './contractText';
import type {Draw} from './Drawing';
import {drawBlocks} from './drawBlocks';
import {element} from './element';
import {frameOf} from './frame';
import {onDay, signatureOf, signed} from './signatureOf';

/** In the contract's own view the member signs, and nobody else. */
const signature: Draw = (block, drawing) => {
  const {view, mode, tell} = drawing;
  const found = signatureOf(view, block);
  // Only an explicit `false` makes a signature optional; with no signee found it still reads "Has
  // to sign".
  const role = found?.required === false ? 'May sign' : 'Has to sign';
  const isOwn = mode === 'contract' && found?.signee_id === currentMember().user._id;
  return element(
    'div',
    {},
    element(
      'div',
      {className: 'row'},
      element('strong', {}, found?.full_name ?? 'Nobody yet'),
      element('small', {}, found?.signed_on ? `Signed ${onDay(found.signed_on)}` : role),
    ),
    (found && signed(found)) ??
      (isOwn &&
        element(
          'button',
          {
            className: 'main sign',
            // Nothing is signed here: the app is told which block was tapped.
            onclick: () => tell('sign_contract_clicked', {signatureBlock: {block_id: block.block_id}}),
          },
          'Sign',
        )),
  );
};

export const contractDrawings: Record<string, Draw> = {
  contract_block: (block, drawing) =>
    element('section', {style: frameOf(block, drawing)}, ...drawBlocks(block.children, drawing)),
  contract_html_block: (block, drawing) => element('div', {}, contractText(block, drawing)),
  signature_block: signature,
};
