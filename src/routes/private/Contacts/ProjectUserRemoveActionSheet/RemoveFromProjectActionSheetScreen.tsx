/*
 * Asks for confirmation before a user is removed from a project. Both buttons get their handler
 * from answer, which puts the press behind one shared single-press guard, reports it and then runs
 * a follow-up if there is one. Only the confirming button has a follow-up: it tells the opener
 * through onFinish and starts the removal.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import type {RemoveUserSheet} from '@/controllers/Contacts/userSheets';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * Shared by the load event and the taps, so that both are reported under the same page.
 */
const PAGE = 'remove_participant_from_project';

export function RemoveFromProjectActionSheetScreen({componentId, data}: {componentId: string; data: RemoveUserSheet}) {
  const {userId, workspaceId, appPath, onFinish} = data;
  const user = UserController.getCachedUser(userId);
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: undefined,
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: 'remove participant from project',
      pageName: 'Remove Participant From Project',
      props: {page: PAGE},
    },
  });

  // One guard serves both buttons. It is given the sheet's close function, and neither answer
  // calls that function itself.
  const once = useSinglePress(providerProps.close);
  // Called while rendering, it only builds the handler. Nothing is reported or removed until the
  // button is pressed.
  const answer = (action: string, follow?: () => void) =>
    once(() => {
      // A user who isn't in the cache is reported as a vendor, because the optional call then
      // gives undefined.
      const type = user?.isClient() ? 'client' : 'vendor';
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {
        page: PAGE,
        type,
        app_path: appPath,
      });
      // Runs after the report, so the tap is recorded even if the follow-up throws.
      follow?.();
    });
  const remove = () => {
    // The opener is told before the request starts, so it doesn't wait for the server. For the
    // user sheet this callback closes that sheet.
    onFinish();
    // The promise is dropped on purpose with void: nothing here depends on the result.
    void WorkspaceController.removeParticipantFromWorkspace(workspaceId, userId);
  };

  return (
    <ActionsUltraActionSheet {...wrapperProps} withHandle={false}>
      <View style={styles.content}>
        <Header style={styles.title}>{`Are you sure you'd like to remove ${user?.name} from this project?`}</Header>
        <PaperText style={[Typography.body16, styles.text]}>
          {`Removing ${user?.firstName} will revoke their access to this project and they will no longer receive any communication from this project.`}
        </PaperText>
        <View style={styles.buttons}>
          <QNActionButton text="DON'T REMOVE" theme="secondary" onPress={answer('dont_remove_from_workspace')} />
          <QNActionButton
            text="YES, REMOVE"
            theme="primary destructive"
            onPress={answer('remove_from_workspace', remove)}
          />
        </View>
      </View>
    </ActionsUltraActionSheet>
  );
}

const styles = StyleSheet.create({
  content: {paddingTop: 32, paddingHorizontal: 16, paddingBottom: 24},
  title: {textAlign: 'center', fontSize: 20, lineHeight: 26},
  text: {textAlign: 'center', color: Colors.GREY._TWO},
  buttons: {flexDirection: 'row', justifyContent: 'space-between', marginTop: 24},
});
