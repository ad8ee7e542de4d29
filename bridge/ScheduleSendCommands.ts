import {ACTIONS_NAME} from '@/constants/webviewApi/ACTIONS_NAME';
import {command} from './commands/command';

export const ScheduleSendCommands = {
  cancelScheduleSend: () => command(ACTIONS_NAME.SCHEDULE_SEND._CANCEL),
  /** The service has taken the send back already. */
  cancelScheduleSendUIOnly: () => command(ACTIONS_NAME.SCHEDULE_SEND._CANCEL_UI_ONLY),
};
