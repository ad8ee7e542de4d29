import {composerConstants} from '@/constants/composerConstants';

const {startingToken, endingToken, emailSignatureRegex} = composerConstants;

const DIV = /<(\/?)div\b[^>]*>/gi;
const EMPTY_LINE = /^\s*(<\/p>|<p>(<br\s*\/?>)?<\/p>)/i;

/** The end of a letter, marked so that the composer finds it again. Nothing for a member without a signature. */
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
 * The letter without its signature. The editor takes the block out of the marked paragraph, so that words may stand
 * between them; these stay, like all that was written below.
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
