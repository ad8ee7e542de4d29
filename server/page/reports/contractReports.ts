/*
 * Builds what the app is told about a contract, its texts and its signature blocks. Signatures are
 * stored in the contract, so the reports of the inner blocks first look up their parent and then
 * read from it. Field values and recaps come from the same reading that is hashed for signers, so
 * the app shows the words that a signature refers to.
 */
import type {Block, Revision} from '../../records/smartFiles';
import {users} from '../../records/users';
import {parentOf} from '../editing/blockTree';
import type {Reporter} from './blockReport';
import {isBoundAnywhere} from './bound';
import {fieldsShownIn, textsOf} from './contractFields';
import {readingIn, readingsOf, waitsForMember} from './contractReading';
import {frameStyles} from './frameStyles';
import {isBegun} from './isBegun';

const orderOf = ({pages}: Revision, {page_id}: Block) => pages.find(page => page.page_id === page_id)?.order ?? 0;

/**
 * The comparisons are strict, so a choice on the block's own page counts as neither. With the
 * block on order 2 and choices on 1 and 2, `isBefore` is true and `isAfter` is false.
 */
function choicesAround(revision: Revision, block: Block) {
  const own = orderOf(revision, block);
  const orders = revision.blocks
    .filter(({type}) => type === 'services_selection_block')
    .map(choice => orderOf(revision, choice));
  return {isBefore: orders.some(order => order < own), isAfter: orders.some(order => order > own)};
}

export const isSigned = ({signatures = []}: Block) => signatures.some(({signed_on}) => signed_on);

export const signatureOf = (contract: Block | undefined, {content}: Block) =>
  contract?.signatures?.find(({signee_id}) => signee_id === content?.signee_id);

/** If this text changes, the contract has to be signed again. */
export const wordsOf = (revision: Revision, contract: Block) =>
  JSON.stringify(textsOf(revision, contract).map(({content}) => [content?.html, content?.fields]));

export const contractReports: Record<string, Reporter> = {
  // Deleting can be disabled while the contract itself isn't, because `isBoundAnywhere` also looks
  // at the version that clients see.
  contract_block: (block, shown) => ({
    isBlockOverlayOn: block.content?.is_overlay_on === true && !isBegun(shown.revision, block),
    isContractDisabled: isSigned(block),
    isDeleteDisabled: isBoundAnywhere(shown, [block]),
    source_flow_id: block.content?.source_flow_id ?? null,
    styles: frameStyles(block),
    /** Sent back with each signature, to show which text the signer has read. */
    reading: readingsOf(shown, block)[0],
  }),

  // A payments recap needs an invoice and no choice of services on a later page, and a services
  // recap needs a choice on an earlier one. With an invoice, the text on order 1 and the only
  // choice on order 2, both are disabled.
  contract_html_block: (block, shown) => {
    const {revision} = shown;
    const {isBefore, isAfter} = choicesAround(revision, block);
    const hasInvoice = revision.blocks.some(({type}) => type === 'invoice_container_block');
    const contract = parentOf(revision, block);
    // Without a parent there is no reading, so each field gets an empty value and `recaps` is
    // empty.
    const reading = contract && readingIn(shown, contract);
    return {
      isPaymentsRecapDisabled: !hasInvoice || isAfter,
      isServicesRecapDisabled: !isBefore,
      fieldValues: Object.fromEntries(
        fieldsShownIn(block).map(field => [
          field.field_id,
          {value: reading?.fields[field.field_id] ?? '', placeholder: field.placeholder, fill_type: field.fill_type},
        ]),
      ),
      recaps: reading?.recaps ?? {},
    };
  },

  // A signature can be deleted while it is unsigned and isn't the contract's last one.
  // `usedSigneeIds` leaves out the block's own signature by identity, which works because
  // `signatureOf` returns the very object from the contract's list. `isContractContentValid` is
  // present only while a text waits for a member.
  signature_block: (block, shown) => {
    const contract = parentOf(shown.revision, block);
    const signature = signatureOf(contract, block);
    const signee = shown.records.get(users, signature?.signee_id);
    const texts = contract ? textsOf(shown.revision, contract) : [];
    return {
      signature: {
        signee_id: signee?._id,
        signee_name: signee?.full_name ?? '',
        signee_email: signee?.email ?? '',
        required: signature?.required ?? true,
      },
      usedSigneeIds: (contract?.signatures ?? []).filter(other => other !== signature).map(({signee_id}) => signee_id),
      canDeleteSignature: !signature?.signed_on && (contract?.signatures?.length ?? 0) > 1,
      ...(texts.some(text => waitsForMember(shown, text)) && {isContractContentValid: {vendor_required: true}}),
      signed: signature?.signed_on
        ? {
            on: signature.signed_on,
            value: signature.value ?? signature.full_name,
            type: signature.value_type ?? 'typed',
          }
        : null,
    };
  },
};
