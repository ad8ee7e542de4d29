const BLACK = '000000';

/** The hue in degrees, the others in percent. */
export interface Shade {
  hue: number;
  saturation: number;
  lightness: number;
}

/** What of a typed or stored colour can stand behind its "#". */
export const digitsOf = (text: string) => (text === 'transparent' ? '' : text.replace(/[^\dA-F]/gi, '').slice(0, 6));

/** All six digits, also of the short form "F0A"; an unfinished code counts as black. */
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
