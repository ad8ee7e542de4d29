/*
 * Builds the screen that lists the files to attach and leaves it to `pushOrShow` to place it.
 * Whether a screen was given decides the title and the leave button too, so they fit the way the
 * list opens.
 */
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {Screens} from '@/constants/Screens';
import {leaveButton} from '@/navigation/leaveButton';
import {pushOrShow} from '@/navigation/pushOrShow';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {screenLayout} from '@/navigation/screenLayout';

/**
 * Reaches the screen as `data`. The `fileType` is added last, so a caller can't replace it.
 */
interface Attaching {
  isOpeningStandaloneFile?: boolean;
  workspaceId?: string | null;
}

/** The list is pushed onto the screen `componentId`, or opens in a modal without it. */
export function openAttachList(componentId: string | undefined, data: Attaching) {
  // An empty `componentId` counts as missing, which gives the title "Select" instead of "Attach".
  const isPushed = !!componentId;
  const text = `${isPushed ? 'Attach' : 'Select'} ${EntityUINames.SMART_FILE_SINGLE_FIRST_CAPITAL}`;
  const component = screenLayout(
    PrivateRoutes.FlowAttachList,
    {data: {...data, fileType: 'flow'}},
    {
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {
        visible: true,
        animate: true,
        elevation: 1,
        title: {text, ...DESIGN._TITLE},
        leftButtons: [leaveButton(isPushed, Screens.WORKSPACE_FILE.FLOW.ATTACH_LIST)],
      },
    },
  );
  return pushOrShow(componentId, component);
}
