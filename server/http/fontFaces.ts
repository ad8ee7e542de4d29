const face = (family: string, weight: number, file: string) =>
  `@font-face{font-family:${family};font-weight:${weight};font-display:swap;src:url(/app/assets/${file}.ttf)}`;

export const FONT_FACES = [
  face('Figtree', 400, 'Figtree_400Regular'),
  face('Figtree', 700, 'Figtree_700Bold'),
  face('Allura', 400, 'Allura_400Regular'),
].join('');
