/*
 * Tells the user, in a sheet with a single confirm button, that the whole team is already on the
 * project. The sheet hook supplies the ref, the closing callback and the load event, and the
 * button does nothing but close the sheet.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {TestIds} from '@/constants/TestIds';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';

export function NoTeamMembersActionSheet({componentId}: {componentId: string}) {
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: 'all_team_members_added',
      pageName: 'project_details',
    },
  });

  // The wrapper props can't be spread here as in other sheets, because this component takes the
  // hook's onClosed under the name onClose.
  return (
    <ConfirmDeclineActionSheet
      actionSheetRef={wrapperProps.actionSheetRef}
      onClose={wrapperProps.onClosed}
      title="All team members were added"
      text="Your whole team is on this project."
      confirmButtonText="GOT IT"
      confirmButtonTestID={TestIds.PROJECT.VIEW._ADD_PARTICIPANT_TO_WORKSPACE._NO_TEAM_MEMBERS_CONTINUE_BUTTON}
      onDone={providerProps.close}
    />
  );
}
