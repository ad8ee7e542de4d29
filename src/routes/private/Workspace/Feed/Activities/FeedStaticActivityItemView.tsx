/*
 * Draws a centred line in the feed about people joining the workspace, or about its creation when
 * there is no feed item. Both cases are first reduced to the same three parts, of which the person
 * stands out in a darker, heavier style. The time below appears just for a feed item, because the
 * creation line carries its date in the text.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {nameOf} from './actor';
import type {Params} from './Piece';

interface FeedStaticActivityItemViewProps {
  /** Without an item, the line says how the project began. */
  feedItem?: NonRealmFeedItem;
  /**
   * Narrowed to the two fields that the creation line needs, so a caller can pass less than a full
   * workspace.
   */
  workspace: Pick<NonRealmWorkspace, 'creator' | 'createdAt'>;
}

/** A line between the cards that says who has joined the project. */
export const FeedStaticActivityItemView = observer(function FeedStaticActivityItemView({
  feedItem,
  workspace,
}: FeedStaticActivityItemViewProps) {
  const {before, person, after}: Line = feedItem ? arrival(feedItem) : {before: beginning(workspace)};

  return (
    <View style={styles.line}>
      <PaperText style={[Typography.body14, styles.text]}>
        {before}
        {person ? <PaperText style={styles.person}>{person}</PaperText> : null}
        {after}
      </PaperText>
      {feedItem ? (
        <PaperText style={[Typography.caption12, styles.text]}>
          {formatWithPattern(feedItem.sentOn, 'h:mm A')}
        </PaperText>
      ) : null}
    </View>
  );
});

/**
 * The parts are printed one after another with nothing between them, so the spaces must be inside
 * before and after. For example, "Ann added ", "Bo" and " to this workspace" make one sentence.
 */
interface Line {
  before: string;
  person?: string;
  after?: string;
}

/**
 * A creator without a name drops out together with the word "by": "Workspace created by Ann on"
 * becomes "Workspace created on". The date follows on a second line.
 */
function beginning({creator, createdAt}: FeedStaticActivityItemViewProps['workspace']) {
  const date = createdAt && parseDate(createdAt);
  const maker = creator?.name ? ` by ${creator.name}` : '';
  return `Workspace created${maker} on\n${date ? formatWithPattern(date, 'MMM D, YYYY') : ''}`;
}

/**
 * An action other than added_user reads as an assignment, so a new kind of arrival needs a branch
 * here. An empty target name counts as missing too and becomes "someone".
 */
function arrival(feedItem: NonRealmFeedItem): Line {
  const params = feedItem.activityParamsToHash() as Params;
  const person = params.targetFullName || 'someone';
  return feedItem.activityActionType === 'added_user'
    ? {before: `${nameOf(params)} added `, person, after: ' to this workspace'}
    : {before: `${nameOf(params)} assigned this workspace to `, person};
}

const styles = StyleSheet.create({
  line: {gap: 4, paddingVertical: 10, paddingHorizontal: 12},
  text: {textAlign: 'center', color: Colors.GREY._TWO},
  person: {fontWeight: '500', color: Colors.BLACK._TWO},
});
