type Value = string | number | undefined | null | false;

const SIGNS: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;'};

export const safe = (text: unknown) => String(text).replace(/[&<>"]/g, sign => SIGNS[sign]);

const isGiven = ([, value]: [string, Value]) => value !== undefined && value !== null && value !== false;

/** The value of a `style` attribute. Numbers become pixels. */
export const css = (styles: Record<string, Value>) =>
  safe(
    Object.entries(styles)
      .filter(isGiven)
      .map(([name, value]) => `${name}:${typeof value === 'number' ? `${value}px` : value}`)
      .join(';'),
  );

export const attributes = (given: Record<string, Value>) =>
  Object.entries(given)
    .filter(isGiven)
    .map(([name, value]) => `${name}="${safe(value)}"`)
    .join(' ');

/** React Native passes colors as one number, with a byte each for opacity, red, green and blue. */
export function colour(value: unknown): string | undefined {
  if (typeof value !== 'number') return typeof value === 'string' ? value : undefined;
  const [opacity, red, green, blue] = [24, 16, 8, 0].map(shift => (value >>> shift) & 0xff);
  return `rgba(${red},${green},${blue},${(opacity / 255).toFixed(3)})`;
}
