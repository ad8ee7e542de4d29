const isBase64 = (text: string) => text.length % 4 === 0 && /^[A-Za-z0-9+/]*={0,2}$/.test(text);

/** A new item's name comes in Base64, one byte a letter; a name that has other letters comes as it is. */
export const newName = (sent: string) => (isBase64(sent) ? Buffer.from(sent, 'base64').toString('latin1') : sent);

/** The words of a saved item come as the Base64 of their form in an address, or as they are where that failed. */
export function encodedText(sent: string) {
  if (!isBase64(sent)) return sent;
  try {
    return decodeURIComponent(Buffer.from(sent, 'base64').toString('latin1'));
  } catch {
    return sent;
  }
}
