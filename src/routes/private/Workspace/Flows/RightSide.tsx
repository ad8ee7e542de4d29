/*
 * Lists the first steps of a flow beside their status icons, with a line between neighbours and a
 * count of those that did not fit. RightSide takes the sorted actions from the flow, cuts them to
 * the limit and passes each to ListActionItem, while the footer gets the full length. Colours and
 * icons come from a table keyed by status, so the rows hold no state of their own.
 */
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionStatus} from '@/constants/ActionStatus';
import {Colors} from '@/constants/Colors';
import type {NonRealmAction} from '@/model/entities/NonRealmAction';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TitledElement} from './TitledElement';

/**
 * Used both for the cut and for the footer's count, so that the two agree: of 5 actions, 3 are
 * listed and the footer says "+2 more".
 */
const SHOWN_ACTIONS = 3;

/** The first actions that the client has to take in the file. */
export function RightSide({flow}: {flow: NonRealmFlow}) {
  // Without a sorted list the column keeps its title, with no rows and no footer.
  const actions = flow.getActionsSorted() ?? [];
  return (
    <TitledElement title="ACTIONS" style={styles.column}>
      {actions.slice(0, SHOWN_ACTIONS).map((action, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: actions have no id and keep their order
        <Fragment key={index}>
          {index ? <ActionSeparatorView /> : null}
          <ListActionItem item={action} />
        </Fragment>
      ))}
      <ListActionFooter numberOfActions={actions.length} />
    </TitledElement>
  );
}

/**
 * Actions in progress and completed ones share an icon and a text colour; the half-transparent
 * blue tells them apart.
 */
const MARKS = {
  [ActionStatus.PENDING]: {icon: 'status-pending-12', color: Colors.GREY._FOUR, text: Colors.GREY._TWO},
  [ActionStatus.IN_PROGRESS]: {
    icon: 'status-done-12',
    color: Colors.BLUE._THREE_OPACITY_50,
    text: Colors.BLACK._TWO,
  },
  [ActionStatus.COMPLETED]: {icon: 'status-done-12', color: Colors.BLUE._THREE, text: Colors.BLACK._TWO},
};

function ListActionItem({item}: {item: NonRealmAction}) {
  // A missing status, or one without an entry in MARKS, gives no mark, and the row then renders
  // nothing.
  const mark = item.status && MARKS[item.status];
  if (!mark) return null;
  // Dropping empty parts before the join avoids a stray space when the type or the progress has no
  // text.
  const text = [item.getTypePresentable(), item.getProgressText()].filter(Boolean).join(' ');
  return (
    <View style={styles.action}>
      <Icon name={mark.icon} color={mark.color} />
      <PaperText numberOfLines={1} style={[Typography.body14, styles.actionText, {color: mark.text}]}>
        {text}
      </PaperText>
    </View>
  );
}

/** The line between the status icons of two actions. */
const ActionSeparatorView = () => <View style={styles.link} />;

function ListActionFooter({numberOfActions}: {numberOfActions: number}) {
  // Zero or negative when everything fits: 2 actions give -1, and the footer stays away.
  const hidden = numberOfActions - SHOWN_ACTIONS;
  if (hidden <= 0) return null;
  return (
    <View style={styles.more}>
      <PaperText style={[Typography.emphasis14, styles.moreText]}>{`+${hidden} more`}</PaperText>
      <Icon name="chevron-right-16" color={Colors.GREY._NINE} />
    </View>
  );
}

/**
 * The link's margin of 5 plus half its width of 2 puts its centre 6 from the left, the middle of
 * an icon that is 12 wide.
 */
const styles = StyleSheet.create({
  column: {flexShrink: 1},
  action: {flexDirection: 'row', alignItems: 'center', height: 18, gap: 6},
  actionText: {flexShrink: 1},
  link: {width: 2, height: 8, marginLeft: 5, backgroundColor: Colors.GREY._ONE},
  more: {flexDirection: 'row', alignItems: 'center', marginTop: 8, gap: 5},
  moreText: {fontWeight: '500', color: Colors.GREY._TWO},
});
