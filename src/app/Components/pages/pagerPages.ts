/** Which pages of a pager are mounted: their indexes, the lowest first. */
type MountedPages = number[];

export const withPage = (mounted: MountedPages, page: number): MountedPages =>
  mounted.includes(page) ? mounted : [...mounted, page];

/** The pages that stay mounted when `current` is shown. The pages after it are unmounted. */
export const keptPages = (mounted: MountedPages, current: number): MountedPages => mounted.slice(0, current + 1);

export const pageBefore = (mounted: MountedPages, current: number): number | undefined =>
  mounted[mounted.indexOf(current) - 1];
