/*
 * Turns a drafted plain text into HTML paragraphs, followed by the member's first signature.
 */
import {escapeHTML} from '@/core/escapeHTML';
import {signatureBlock} from '@/core/signatureBlock';
import {UserController} from '@/model/controllers/UserController';

export function convertAIResponseTextToHTMLWithSignature(text: string) {
  const [signature] = UserController.getConnectedUserEnt()?.emailSignatures ?? [];
  // Escaping comes first, or it would hit the added tags, too; double breaks go before single
  // ones, which would use them up.
  const paragraphs = escapeHTML(text).replace(/\n\n/g, '</p><br /><p>').replace(/\n/g, '<br />');
  return `<p>${paragraphs}</p>${signatureBlock(signature?.htmlBody)}`;
}
