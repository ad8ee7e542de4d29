import type {Shape} from '@/platform/svg/types';

const drawings = require.context('./moreIcons', false, /\.svg$/);

/** The names of the icons that the first screens don't need. Their script loads later. */
export const moreIconNames = drawings.keys().map(path => path.replace(/.*\/|\.svg/g, ''));

export const moreIconByName = (name: string): Shape | undefined =>
  moreIconNames.includes(name) ? drawings(`./${name}.svg`).default : undefined;
