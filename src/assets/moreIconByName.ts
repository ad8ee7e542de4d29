import type {Shape} from '@/platform/svg/types';

const drawings = require.context('./moreIcons', false, /\.svg$/);

/** Those that no first screen shows. */
export const moreIconNames = drawings.keys().map(path => path.replace(/.*\/|\.svg/g, ''));

export const moreIconByName = (name: string): Shape | undefined =>
  moreIconNames.includes(name) ? drawings(`./${name}.svg`).default : undefined;
