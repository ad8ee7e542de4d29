/*
 * Renders a row of controls for the composer: a draft button, a two-factor indicator and the
 * attachment button. The first two appear only if their conditions hold, while the attachment
 * button is rendered each time. As a MobX observer, the component renders again when observable
 * values it has read change, so the draft button can appear after the composer has opened.
 * Pressing the attachment button first takes the focus from the text, then tracks the press, and
 * opens a sheet after a short wait.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import type {AttachmentsObject} from '@/controllers/Emails/AttachmentsObject';
import type {ComposerData} from '@/controllers/Emails/ComposerData';
import {openAttachFilesModal, openAttachmentListModal} from '@/controllers/Emails/composerSheets';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {isInquiryStage} from '@/model/controllers/workspace/screenData';
import {FlowClient2FAIndicator} from '@/src/app/Components/domain/FlowClient2FAIndicator';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {rootStore} from '@/stores/rootStore';

interface FixedRightProps {
  attachments: AttachmentsObject;
  componentId: string;
  data: ComposerData;
  blur(): void;
  onMagicDraftButtonPressed(): void;
}

/**
 * A fixed wait, not a keyboard event. It gives the blur time to take effect before a sheet covers
 * the composer.
 */
const MS_UNTIL_KEYBOARD_CLOSED = 100;

/** The buttons at the right end of the toolbar: the AI draft for an inquiry, and the attachments. */
export const FixedRightWithExtraButtons = observer(function FixedRightWithExtraButtons({
  attachments,
  componentId,
  data: {workspaceId, qnFlowWrapper},
  blur,
  onMagicDraftButtonPressed,
}: FixedRightProps) {
  // The count sets both the visible number and the spoken label. With 3 attachments these are "3"
  // and "Attachments: 3"; with 0 there is only the plus icon, labelled "Attach".
  const {numberOfAttachments: count} = attachments;
  const workspace = WorkspaceController.getWorkspaceById(workspaceId);
  // A workspace without an entry in the hash simply has no draft. Even with a draft, the button
  // needs a workspace that was found and is in the inquiry stage.
  const hasDraft = !!rootStore.inquiryStore.inquiryHash[workspaceId]?.autoSuggestion;

  const onPressPlus = () => {
    blur();
    // Read once, so that the tracked property and the sheet opened later agree even if the
    // attachments change during the wait.
    const has_attachments = attachments.isHaveAttached();
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'email_composer_add_attachment', {
      page: 'email_composer',
      has_attachments,
    });
    setTimeout(() => {
      if (has_attachments) void openAttachmentListModal(workspaceId, attachments);
      else void openAttachFilesModal(workspaceId, attachments, componentId);
    }, MS_UNTIL_KEYBOARD_CLOSED);
  };

  return (
    <>
      {hasDraft && workspace && isInquiryStage(workspace) ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="AI composer"
          onPress={onMagicDraftButtonPressed}
          style={({pressed}) => [styles.place, pressed && styles.pressed]}
        >
          <View style={[styles.box, styles.draft]}>
            <Icon name="draft" color={Colors.BLUE._THREE} />
          </View>
        </Pressable>
      ) : null}
      {qnFlowWrapper ? <FlowClient2FAIndicator flowId={qnFlowWrapper.flowId} containerStyles={styles.place} /> : null}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={count ? `Attachments: ${count}` : 'Attach'}
        onPress={onPressPlus}
        style={({pressed}) => [styles.place, pressed && styles.pressed]}
      >
        <View style={[styles.box, styles.attach]}>
          <Icon name="plus-16" color={Colors.WHITE._ONE} />
          {count ? <PaperText style={styles.count}>{count}</PaperText> : null}
        </View>
      </Pressable>
    </>
  );
});

/**
 * The pressable place is 44 high while the box drawn in it is 34, so the touch area is larger than
 * what is visible.
 */
const styles = StyleSheet.create({
  place: {minWidth: 44, height: 44, paddingHorizontal: 5, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 34,
    height: 34,
    borderRadius: 3,
  },
  draft: {backgroundColor: Colors.GREY._FIVE},
  attach: {paddingHorizontal: 9, backgroundColor: Colors._QUILLNEST},
  count: {fontFamily: FONTS.PROXIMA_NOVA._SEMI_BOLD, fontSize: 18, lineHeight: 22, color: Colors.WHITE._ONE},
});
