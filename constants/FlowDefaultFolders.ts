/*
 * Defines the built-in template folders with their icons and test ids. The paths are built from
 * interface names, so renaming an entry in EntityUINames also changes the path of its folder.
 */
import {EntityUINames} from './EntityUINames';
import {TestIds} from './TestIds';

export const FlowDefaultFolders = {
  _ALL_MY_TEMPLATES: {
    path: `All ${EntityUINames.SMART_TEMPLATES}`,
    icon: 'templates',
    testID: TestIds.FLOW.CREATE._ALL_MY_TEMPLATES,
  },
  _FAVORITES: {path: EntityUINames.STARRED_TEMPLATES, icon: 'rate', testID: TestIds.FLOW.CREATE._TEMPLATES_FAVORITES},
  _MY_FLOWS: {
    path: EntityUINames.SAVED_TEMPLATES_MANY_FIRST_CAPITAL,
    icon: 'save-template',
    testID: TestIds.FLOW.CREATE._TEMPLATES_MY_FLOWS,
  },
} as const;
