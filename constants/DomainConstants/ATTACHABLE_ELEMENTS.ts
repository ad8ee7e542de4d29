/*
 * Wraps the file kinds, smart files included, in one titled section.
 */
import {WORKSPACE_FILES} from './WORKSPACE_FILES';

export const ATTACHABLE_ELEMENTS = [{type: 'workspaceFiles', title: 'FILES', data: WORKSPACE_FILES}];
