/**
 * Marks the parts of a file's item list; a package has a separate end marker, so its start and end
 * can be told apart.
 */
export const FILE = {
  _ITEM: 'item',
  _PACKAGE: 'package',
  _PACKAGE_END: 'package.end',
} as const;
