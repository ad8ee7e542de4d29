import {ACTIONS_NAME} from '@/constants/webviewApi/ACTIONS_NAME';
import {command} from './commands/command';

export const ScheduleSendCommands = {
  cancelScheduleSend: () => command(ACTIONS_NAME.SCHEDULE_SEND._CANCEL),
  /** For a scheduled email that is already cancelled: only marks the file as no longer scheduled. */
  cancelScheduleSendUIOnly: () => command(ACTIONS_NAME.SCHEDULE_SEND._CANCEL_UI_ONLY),
};
