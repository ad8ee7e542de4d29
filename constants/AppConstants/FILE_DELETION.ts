/**
 * Names what is being deleted. 'item' and 'package' equal the strings in FILE, but 'single.item'
 * exists here alone.
 */
export const FILE_DELETION = {
  _ITEM: 'item',
  _SINGLE_ITEM: 'single.item',
  _PACKAGE: 'package',
} as const;
