/*
 * Offers the actions of a project: writing an email and creating or attaching a file. Each press
 * is tracked first and then opens a screen for the workspace's id. Which buttons appear depends on
 * two checks made while rendering: view mode leaves just the email button, and the flows cohort
 * decides whether the second button opens the create flow or the file picker.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {COMPOSER_SOURCE} from '@/constants/AppConstants/COMPOSER_SOURCE';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {ComposerViewController} from '@/controllers/Emails/ComposerViewController';
import {attachFilesFromLibraryToEmail} from '@/controllers/Emails/filesForEmails';
import {showCreateFlowScreen} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {AppEventBus} from '@/core/AppEventBus';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';

interface EventDecisionViewProps {
  componentId: string;
  workspace: NonRealmWorkspace;
}

const track = (action: string) => QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action);

/** The buttons for an email to the project's participants, and for a new file. */
export function EventDecisionView({componentId, workspace}: EventDecisionViewProps) {
  const {id: workspaceId, event} = workspace;

  const showComposer = () => {
    track('new_email');
    void ComposerViewController.showMessageComposerModal({
      workspaceId,
      decisionType: IM_INTERESTED,
      source: COMPOSER_SOURCE._EVENT_DETAILS,
      // This view holds no workspace state to reload, so it tells the rest of the app through the
      // event bus that the workspace needs a refresh.
      postSendCallback: () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE),
    });
  };
  // Shown to members in the flows cohort, in place of showComposerWithFile.
  const showComposerCreateFlow = () => {
    track('new_flow');
    void showCreateFlowScreen({workspaceId, isOpeningStandaloneFile: true});
  };
  const showComposerWithFile = () => {
    track('new_file');
    void ComposerViewController.showAttachFileQNFileOrImageScreen({
      workspaceId,
      isOpeningStandaloneFile: true,
      companyLibrary: {
        // Handles files picked from the company library, which go into an email for this
        // workspace.
        async onPressLibraryMainAction(files, attachScreenId) {
          await attachFilesFromLibraryToEmail(files, workspaceId, componentId);
          // Runs after the attaching has finished, so the picker stays open until then. If
          // attaching throws, this line isn't reached and the picker remains. Without a screen id
          // there is nothing to dismiss.
          if (attachScreenId) NavigationAdapter.dismissModal(attachScreenId, 'AttachFilesScreen');
        },
      },
    });
  };

  // Shared by the guest's single large button and the smaller one in the row, so both do the same
  // and carry the same test id. The const assertion keeps theme as the literal 'secondary' instead
  // of a plain string.
  const sendEmail = {
    text: 'SEND EMAIL',
    theme: 'secondary',
    testID: 'inProjecrSendEmail',
    onPress: showComposer,
  } as const;
  // In a project of another business, the member is a guest and can only send emails.
  if (event?.isInViewMode) return <QNActionButton {...sendEmail} size="large" />;
  return (
    <View style={styles.row}>
      <QNActionButton {...sendEmail} />
      {FeatureFlagController.instance.isInFlowsCohort ? (
        <QNActionButton text="CREATE..." testID={TestIds.PROJECT.VIEW._CREATE} onPress={showComposerCreateFlow} />
      ) : (
        <QNActionButton
          text="NEW FILE"
          testID={TestIds.PROJECT.VIEW._NEW_FILE}
          CustomLeftElement={<Icon name="draft" color={Colors.WHITE._ONE} />}
          onPress={showComposerWithFile}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({row: {flex: 1, flexDirection: 'row', justifyContent: 'space-between'}});
