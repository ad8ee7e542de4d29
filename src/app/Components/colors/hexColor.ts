const BLACK = '000000';

/** `hue` is in degrees, the other values are in percent. */
export interface Shade {
  hue: number;
  saturation: number;
  lightness: number;
}

/** Returns the hexadecimal digits of a typed or saved color, without the "#". */
export const digitsOf = (text: string) => (text === 'transparent' ? '' : text.replace(/[^\dA-F]/gi, '').slice(0, 6));

/** Returns all six digits. The short form "F0A" is expanded, and an unfinished code becomes black. */
function wholeOf(digits: string) {
  if (digits.length === 6) return digits;
  return digits.length === 3 ? digits.replace(/./g, '$&$&') : BLACK;
}

/** Red, green and blue, from 0 to 1. */
export function partsOf(color: string) {
  const whole = wholeOf(digitsOf(color));
  return [0, 2, 4].map(at => Number.parseInt(whole.slice(at, at + 2), 16) / 255);
}

export function shadeOf(color: string): Shade {
  const [red, green, blue] = partsOf(color);
  const most = Math.max(red, green, blue);
  const least = Math.min(red, green, blue);
  const span = most - least;
  const lightness = (most + least) / 2;
  if (!span) return {hue: 0, saturation: 0, lightness: 100 * lightness};

  const third =
    most === red ? (green - blue) / span : most === green ? 2 + (blue - red) / span : 4 + (red - green) / span;
  return {
    hue: (60 * third + 360) % 360,
    saturation: (100 * span) / (1 - Math.abs(2 * lightness - 1)),
    lightness: 100 * lightness,
  };
}

export function colorOf({hue, saturation, lightness}: Shade) {
  const light = lightness / 100;
  const reach = (saturation / 100) * Math.min(light, 1 - light);
  const part = (turn: number) => {
    const place = (turn + hue / 30) % 12;
    const value = light - reach * Math.max(-1, Math.min(place - 3, 9 - place, 1));
    return Math.round(255 * value)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${part(0)}${part(8)}${part(4)}`.toUpperCase();
}
