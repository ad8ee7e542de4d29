import {composerConstants} from '@/constants/composerConstants';

const {startingToken, endingToken, emailSignatureRegex} = composerConstants;

const DIV = /<(\/?)div\b[^>]*>/gi;
const EMPTY_LINE = /^\s*(<\/p>|<p>(<br\s*\/?>)?<\/p>)/i;

/** Has marks by which the composer finds the signature again. Empty if the member has no signature. */
export const signatureBlock = (signature?: string | null, mark: string = startingToken) =>
  signature
    ? `${mark}<br><div contenteditable=false class="editor-email-signature ck-content" name="EmailSignature">${signature.replace(/\n/g, ' ')}</div>${endingToken}`
    : '';

function endOfDiv(html: string, start: number) {
  let depth = 0;
  for (const {0: tag, 1: isEnd, index} of html.slice(start).matchAll(DIV)) {
    depth += isEnd ? -1 : 1;
    if (depth === 0) return start + index + tag.length;
  }
  return html.length;
}

/**
 * Removes the signature from an email. The editor moves the signature out of the marked paragraph, so the member may
 * have typed text between the mark and the signature. That text stays, like the text below the signature.
 */
export function removeSignature(html: string, mark: string = startingToken) {
  const marker = html.indexOf(mark);
  const block = html.search(emailSignatureRegex);
  if (marker < 0 && block < 0) return html;
  if (block < 0) {
    const end = html.indexOf(endingToken, marker);
    return html.slice(0, marker) + (end < 0 ? '' : html.slice(end + endingToken.length));
  }
  const isMarked = marker >= 0 && marker < block;
  const between = isMarked ? html.slice(marker + mark.length, block) : '';
  const hasWords = between.replace(/<[^>]*>|&nbsp;|\s/g, '') !== '';
  const rest = html.slice(endOfDiv(html, block)).replace(EMPTY_LINE, '');
  return html.slice(0, isMarked ? marker : block) + (hasWords ? `<p>${between}` : '') + rest;
}
