const isBase64 = (text: string) => text.length % 4 === 0 && /^[A-Za-z0-9+/]*={0,2}$/.test(text);

/** Sent in Base64, one byte for each letter. A name with other letters is sent as plain text. */
export const newName = (sent: string) => (isBase64(sent) ? Buffer.from(sent, 'base64').toString('latin1') : sent);

/** The texts of a saved item are sent as URI-encoded Base64, or as plain text if that failed. */
export function encodedText(sent: string) {
  if (!isBase64(sent)) return sent;
  try {
    return decodeURIComponent(Buffer.from(sent, 'base64').toString('latin1'));
  } catch {
    return sent;
  }
}
