/*
 * Draws the card of a message or email: subject, preview, extra content, files, images and the
 * actions at the bottom. The card and its button open the full message through the same handler. A
 * scheduled email gets a title with its time and actions to edit or cancel it, while other
 * messages get the default bottom view with a reply. Below the card come delivery details or
 * annotations, depending on the item.
 */
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {canEditScheduledEmail, editScheduledEmail} from '@/controllers/Emails/editScheduledEmail';
import {ProjectViewController} from '@/controllers/Projects/ProjectViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {FeedItemProps} from '../FeedItemProps';
import {DefaultEmailBottomView} from './DefaultEmailBottomView';
import {EmailDeliverability} from './EmailDeliverability';
import {MessageActionButton} from './MessageActionButton';
import {MessageAnnotations} from './MessageAnnotations';
import {MessageFiles} from './MessageFiles';
import {MessageImages} from './MessageImages';
import {MessagePreview} from './MessagePreview';
import {messageStyles} from './messageStyles';
import {ScheduledEmailBottomView, ScheduledEmailTitleView} from './ScheduledEmailViews';

/**
 * The callback takes no argument, because the row has already bound it to its feed item.
 */
export interface MessageItemProps extends FeedItemProps {
  onReplyPress(): void;
}

/**
 * The subject is passed separately, so the view that uses this card decides whether one is shown.
 */
interface BaseHtmlItemViewProps extends MessageItemProps {
  subject?: string;
  /** Content of the message other than images and documents, such as a smart file. */
  children?: ReactNode;
}

const page = ANALYTICS_PAGES.FEED;

/**
 * Reads the item's fields while rendering, so `observer` can redraw the card when observable ones
 * change.
 */
export const BaseHtmlItemView = observer(function BaseHtmlItemView({
  feedItem,
  workspace,
  componentId,
  subject,
  children,
  onReplyPress,
}: BaseHtmlItemViewProps) {
  const {id, senderId, scheduledFor, htmlBody, flowId} = feedItem;
  const userId = UserStoreAccessors.getConnectedUserId();
  const isOwn = senderId === userId;
  // The ids that both the statistics screen and the sheet for cancelling need.
  const place = {feedItemId: id, workspaceId: workspace.id};

  // Shared by the pressable area and the button, so both count as the same analytics event.
  const openHtmlView = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'email_view', {page});
    void ProjectViewController.openFeedMessage({componentId, feedItem, subject, workspaceId: workspace.id});
  };
  const openEmailStatsScreen = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'email_stats_view', {page});
    void ProjectViewController.openFeedEmailStats(place);
  };

  // `scheduledFor` switches the title and the bottom view together. Editing is offered only if
  // `canEditScheduledEmail` agrees, otherwise the handler is undefined, while cancelling is always
  // passed. Below the card, tracking data takes precedence: a scheduled email with it shows
  // deliverability, and one without it shows nothing. Annotations appear for items that are
  // neither tracked nor scheduled.
  return (
    <View>
      <View style={messageStyles.card}>
        {/* The button below does the same for people who use a keyboard or a screen reader. */}
        <Pressable focusable={false} onPress={openHtmlView}>
          {scheduledFor ? <ScheduledEmailTitleView scheduledFor={scheduledFor} /> : null}
          {subject ? (
            <PaperText numberOfLines={3} style={[Typography.subtitle16, messageStyles.subject]}>
              {subject}
            </PaperText>
          ) : null}
          {htmlBody ? <MessagePreview feedItem={feedItem} /> : null}
        </Pressable>
        {htmlBody ? (
          <View style={styles.whole}>
            <MessageActionButton
              text="VIEW FULL MESSAGE"
              subject={subject}
              icon="arrow-right-16"
              isSmall
              onPress={openHtmlView}
            />
          </View>
        ) : null}
        {children}
        <MessageFiles files={feedItem.files} />
        <MessageImages images={feedItem.images} componentId={componentId} />
        {scheduledFor ? (
          <ScheduledEmailBottomView
            subject={subject}
            onEditPressed={
              canEditScheduledEmail(feedItem, workspace)
                ? () => void editScheduledEmail(feedItem, workspace.id)
                : undefined
            }
            onDeletePressed={() => ProjectViewController.openProjectCancelScheduleActionSheet({...place, flowId})}
          />
        ) : (
          <DefaultEmailBottomView feedItem={feedItem} userId={userId} onReplyPress={onReplyPress} />
        )}
      </View>
      {feedItem.emailTracking ? (
        <EmailDeliverability feedItem={feedItem} onPress={openEmailStatsScreen} />
      ) : scheduledFor ? null : (
        <MessageAnnotations feedItem={feedItem} isOwn={isOwn} />
      )}
    </View>
  );
});

/**
 * Aligning to the start keeps the button as wide as its content instead of stretching it across
 * the card.
 */
const styles = StyleSheet.create({
  whole: {alignItems: 'flex-start', marginTop: 9},
});
