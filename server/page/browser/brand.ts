const MIN_CONTRAST = 4.5;

/** What a business has until it chooses a colour. Buttons in this grey would look switched off. */
const UNCHOSEN = '#868a98';
const USUAL = '#5e30e3';

const DARK = '#131416';

/** How bright a colour such as "#2F6F62" is to the eye, from 0 to 1. */
function brightness(color: string) {
  const parts = [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16) / 255);
  const [red, green, blue] = parts.map(part => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** Dresses the page in the company's colour. Where white is hard to read on it, texts on it and in it are dark. */
export function applyBrandColor(chosen: unknown) {
  if (typeof chosen !== 'string' || !/^#([0-9a-f]{3}){1,2}$/i.test(chosen)) return;
  const whole = chosen.length === 4 ? chosen.replace(/\w/g, '$&$&') : chosen;
  const color = whole.toLowerCase() === UNCHOSEN ? USUAL : whole;
  const isReadable = 1.05 / (brightness(color) + 0.05) >= MIN_CONTRAST;
  const {style} = document.documentElement;
  style.setProperty('--brand', color);
  style.setProperty('--on-brand', isReadable ? '#fff' : DARK);
  style.setProperty('--brand-text', isReadable ? color : DARK);
}
