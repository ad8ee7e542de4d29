/*
 * Draws a feed activity about a flow: a sentence that opens the flow, a small card of the flow
 * where the activity calls for one, and a footer with the time. The item's params give the flow's
 * id and title, and describeFlowActivity gives the wording and the flags for the card and the
 * privacy note. The flow is looked up in the workspace's own flows, and the card, chevron and
 * tracking depend on finding it there.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnalyticsController} from '@/core/AnalyticsController';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {FlowController} from '@/model/controllers/FlowController';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MicroFlow} from '../../Flows/MicroFlow';
import {isGuestIn} from '../../isGuestIn';
import type {FeedItemProps} from '../FeedItemProps';
import {openFlow, openFlowMenu} from '../flowOpeners';
import {ActivityText} from './ActivityText';
import {describeFlowActivity} from './flowActivities';
import type {Params} from './Piece';

export const FeedFlowActivityItem = observer(function FeedFlowActivityItem({
  feedItem,
  workspace,
}: Pick<FeedItemProps, 'feedItem' | 'workspace'>) {
  const params = feedItem.activityParamsToHash() as Params;
  const {flowId = '', title} = params;
  const flow = workspace.flows?.find(({id}) => id === flowId);
  // A separate check from the lookup above: a flow can be absent from this workspace's list and
  // still be known to FlowController. This result affects what describeFlowActivity returns, not
  // whether the row can be pressed.
  const isDeleted = !FlowController.isFlowExist(flowId);
  const {pieces, hasCard, isPrivate} = describeFlowActivity(feedItem.activityActionType, params, isDeleted);

  // Used by both the sentence and the small card. A flow that wasn't found has no status to log,
  // so tracking is skipped, but openFlow is still called and learns through isThere that the flow
  // is absent.
  const open = () => {
    if (flow)
      AnalyticsController.log({eventType: 'action', event: 'flow_feed_item', innerProps: {status: flow.status}});
    openFlow({flowId, title, workspaceId: workspace.id, isThere: Boolean(flow)});
  };

  return (
    <View style={styles.card}>
      <Pressable accessibilityRole="button" onPress={open} style={styles.sentence}>
        <View style={styles.text}>
          <ActivityText pieces={pieces} />
        </View>
        {flow ? <Icon name="chevron-right-16" color={Colors.GREY._TWO} /> : null}
      </Pressable>
      {hasCard && flow ? (
        <MicroFlow flow={flow} isValid={!isGuestIn(workspace.id)} onFlowPress={open} onThreeDotsPress={openFlowMenu} />
      ) : null}
      <View style={styles.foot}>
        <PaperText style={[Typography.caption12, styles.small]}>
          {formatWithPattern(feedItem.sentOn, 'h:mm A')}
        </PaperText>
        {isPrivate ? <PaperText style={[Typography.caption12, styles.small]}>Only visible to you</PaperText> : null}
      </View>
    </View>
  );
});

/**
 * In the sentence, the margin of -12 cancels the card's padding and its own padding of 12 puts the
 * text back in place. The area that reacts to a press thus reaches the card's edges without moving
 * the words.
 */
const styles = StyleSheet.create({
  card: {padding: 12, borderRadius: 5, backgroundColor: Colors.GREY._ONE},
  sentence: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, margin: -12, padding: 12},
  text: {flex: 1},
  foot: {flexDirection: 'row', justifyContent: 'space-between', marginTop: 4},
  small: {color: Colors.GREY._TWO},
});
