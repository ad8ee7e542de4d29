/*
 * Lays out a flow's action list and its page progress in one row. SecondRow passes the same flow
 * to both parts, and each reads what it needs from it.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmFlow} from '@/model/entities/NonRealmFlow';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ProgressSvg} from './ProgressSvg';
import {RightSide} from './RightSide';
import {TitledElement} from './TitledElement';

/** Shows what the client has to do, and the client's progress. */
export const SecondRow = ({flow, style}: {flow: NonRealmFlow; style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.row, style]}>
    {flow.actions?.length ? <RightSide flow={flow} /> : null}
    <LeftSide flow={flow} />
  </View>
);

/**
 * Rendered second, so it stands at the right end of the row when there are actions. Without them
 * it is the sole child, which space-between puts at the start.
 */
function LeftSide({flow}: {flow: NonRealmFlow}) {
  // Missing numbers count as zero, so the text reads "0 of 0" rather than "undefined of
  // undefined".
  const {filled = 0, total = 0} = flow.getPages();
  return (
    <TitledElement title="PAGES COMPLETED" style={styles.pages}>
      <PaperText style={Typography.body14}>{`${filled} of ${total}`}</PaperText>
      <ProgressSvg
        size={40}
        strokeWidth={4}
        progressPercent={flow.getProgressPercent()}
        bgColor={Colors.GREY._ONE}
        pgColor={Colors.BLUE._THREE}
        style={styles.ring}
      />
    </TitledElement>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  pages: {marginRight: 6},
  ring: {marginTop: 4, marginLeft: -4},
});
