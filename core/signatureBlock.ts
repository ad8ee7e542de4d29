import {composerConstants} from '@/constants/composerConstants';

const {startingToken, endingToken} = composerConstants;

/** The end of a letter, marked so that the composer finds it again. Nothing for a member without a signature. */
export const signatureBlock = (signature?: string | null) =>
  signature
    ? `${startingToken}<br><div contenteditable=false class="editor-email-signature ck-content" name="EmailSignature">${signature.replace(/\n/g, '')}</div>${endingToken}`
    : '';
