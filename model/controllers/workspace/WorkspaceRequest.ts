/*
 * Joins the requests about a project into one union, in which a check of `type` narrows the rest
 * to the fields of that case.
 */
import type {EVENT} from '@/constants/AppConstants/EVENT';
import type {Creation} from './createProject';
import type {Archive} from './ending';
import type {MessagePayload} from './messages/Message';
import type {StageMove} from './stages';

type Types = typeof EVENT.HANDLE_WORKSPACE_EVENTS;

export type WorkspaceRequest =
  | MessagePayload
  | ({type: Types['_ARCHIVE']} & Archive)
  | ({type: Types['_MOVE_TO_STAGE']} & StageMove)
  | ({type: Types['_CREATE']} & Creation);
