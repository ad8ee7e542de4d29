import {EntityUINames} from '../EntityUINames';
import {TestIds} from '../TestIds';
import {WORKSPACE_FILES_NO_FLOW} from './WORKSPACE_FILES_NO_FLOW';

/** In the order in which the app lists them. */
export const WORKSPACE_FILES = [
  {
    key: 'flow',
    text: EntityUINames.SMART_FILE_SINGLE_FIRST_CAPITAL,
    iconSvg: 'templates',
    image: 'signature',
    showRightChevron: true,
    isNew: true,
    isQNFile: true,
    testID: TestIds.PROJECT.VIEW._FLOW_FROM_PROJECT,
  },
  ...WORKSPACE_FILES_NO_FLOW,
];
