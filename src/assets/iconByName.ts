import type {Shape} from '@/platform/svg/types';

const drawings = require.context('.', true, /\/(icons|brands)\/.*\.svg$/);
const pathByName = new Map(drawings.keys().map(path => [path.replace(/.*\/|\.svg/g, ''), path]));

export const iconNames = [...pathByName.keys()];

/** Every file in `icons` and `brands`, by its name. */
export function iconByName(name: string): Shape | undefined {
  const path = pathByName.get(name);
  return path && drawings(path).default;
}
