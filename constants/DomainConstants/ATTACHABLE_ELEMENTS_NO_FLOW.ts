/*
 * Same single section as ATTACHABLE_ELEMENTS, but without the 'flow' row.
 */
import {WORKSPACE_FILES_NO_FLOW} from './WORKSPACE_FILES_NO_FLOW';

export const ATTACHABLE_ELEMENTS_NO_FLOW = [{type: 'workspaceFiles', title: 'FILES', data: WORKSPACE_FILES_NO_FLOW}];
