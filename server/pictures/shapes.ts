/** All scenes are painted on a canvas of this size. */
export const WIDTH = 1200;
export const HEIGHT = 800;

export type Random = () => number;

/**
 * Scales a number between 0 and 1 to the range and rounds it: 0.25 with the range 10 to 20 gives
 * 12.5, so 13. Both ends can occur.
 */
export const between = (random: Random, from: number, to: number) => Math.round(from + random() * (to - from));

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({length: count}, (_, index) => draw(index)).join('');

export const disc = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;

/**
 * Spreads the colors evenly from top to bottom, so it needs at least two: three get the offsets 0,
 * 0.5 and 1. The rectangle covers the whole canvas and would hide shapes painted before it.
 */
export const sky = (...colors: string[]) => {
  const stops = colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`);
  return `<linearGradient id="sky" x2="0" y2="1">${stops.join('')}</linearGradient><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>`;
};

export function hills(random: Random, top: number, swing: number, fill: string) {
  // Each call draws a new height, so the ridge depends on the order of the calls in the path. With
  // top 500 and swing 40, they lie between 460 and 540.
  const y = () => between(random, top - swing, top + swing);
  return `<path fill="${fill}" d="M0 ${y()}C200 ${y()} 300 ${y()} 480 ${y()}S820 ${y()} 900 ${y()}S1120 ${y()} ${WIDTH} ${y()}V${HEIGHT}H0Z"/>`;
}

/**
 * The taller figure reaches from -100 up to 0 before scaling, so `size` is its height and `ground`
 * is the line where both stand.
 */
export const couple = (x: number, ground: number, size: number, fill: string) =>
  `<g fill="${fill}" transform="translate(${x} ${ground}) scale(${size / 100})"><circle cx="-13" cy="-91" r="9"/><path d="M-25-72q12-12 24 0l1 38h-4l-2 34h-6l-1-30-3 30h-6l-1-34h-4z"/><circle cx="15" cy="-84" r="8.5"/><circle cx="22" cy="-88" r="5"/><path d="M6-68q9-10 18 0l-2 22L32 0H2l5-46z"/></g>`;
