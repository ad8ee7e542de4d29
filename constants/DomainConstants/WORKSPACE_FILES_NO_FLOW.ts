/*
 * Lists the classic file kinds first and then the choice of a file or photos, which is not a QN
 * file.
 */
import {WorkspaceFilesLegacy} from '../WorkspaceFilesLegacy';

export const WORKSPACE_FILES_NO_FLOW = [
  ...WorkspaceFilesLegacy,
  {
    key: 'fileOrPhotos',
    text: 'File or photos',
    iconSvg: 'library',
    image: 'library',
    showRightChevron: false,
    isNew: false,
    isQNFile: false,
  },
];
