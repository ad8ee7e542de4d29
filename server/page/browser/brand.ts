const MIN_CONTRAST = 4.5;

/** The color of a business that hasn't chosen one yet. Buttons in this gray would look disabled. */
const UNCHOSEN = '#868a98';
const USUAL = '#5e30e3';

const DARK = '#131416';

/** The luminance of a color such as "#2F6F62", from 0 to 1. */
function brightness(color: string) {
  const parts = [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16) / 255);
  const [red, green, blue] = parts.map(part => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** If white text would be hard to read on the color, dark text is used instead. */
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
