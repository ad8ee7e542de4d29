const SHORT = 100;

/** Shortens a long text that both sides know to a hash, so that it isn't sent again over a slow connection. */
export function hashText(text: string) {
  if (text.length <= SHORT) return text;
  let [one, other] = [0, 0];
  for (let at = 0; at < text.length; at++) {
    const letter = text.charCodeAt(at);
    one = (Math.imul(one, 31) + letter) | 0;
    other = (Math.imul(other, 65_599) + letter) | 0;
  }
  return [text.length, one, other].join(' ');
}
