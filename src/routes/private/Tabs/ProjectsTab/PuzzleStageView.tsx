/*
 * Draws a stage between the two ends of the bar, from top to bottom: the booked mark, the count
 * and the title. StageTile passes in two colors: ink for the texts and paper for the arrow's tip,
 * so the tip changes together with the tile when it is selected or pressed.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {StageTile} from './StageTile';
import {tileText} from './tileText';

interface PuzzleStageViewProps {
  isSelected: boolean;
  title: string;
  projectsCount: number;
  /**
   * When false, the mark's row stays as an empty space, so the counts of neighboring tiles remain
   * at the same height.
   */
  isBooked: boolean;
  /**
   * The last stage has no arrow, as no further stage follows it.
   */
  isLastItem: boolean;
  onPress(): void;
}

export const PuzzleStageView = ({isSelected, title, projectsCount, isLastItem, ...props}: PuzzleStageViewProps) => (
  <StageTile
    isSelected={isSelected}
    label={`${title}, ${projectsCount}`}
    onPress={props.onPress}
    style={styles.tile}
    testID={TestIds.PIPELINE_STAGES._STAGE_ITEM}
  >
    {({ink, paper}) => (
      <>
        <View style={styles.booked}>{props.isBooked && <BookedView color={ink} />}</View>
        <PaperText style={[tileText.count, isSelected && tileText.boldCount, styles.share, {color: ink}]}>
          {projectsCount}
        </PaperText>
        <PaperText numberOfLines={2} style={[tileText.title, styles.share, {color: ink}]}>
          {title}
        </PaperText>
        {!isLastItem && <ArrowView color={paper} />}
      </>
    )}
  </StageTile>
);

const BookedView = ({color}: {color: string}) => (
  <>
    <Icon name="booked-16" size={14} color={Colors._HOSPITAL_GREEN_ICONS} />
    <PaperText style={[tileText.booked, {color}]}>BOOKED</PaperText>
  </>
);

/** The outer arrow is the gap between two tiles, the inner one the tip of this tile. */
const ArrowView = ({color}: {color: string}) => (
  <>
    <Icon name="stage-arrow" size={40} color={Colors.WHITE._THREE} style={styles.gap} />
    <Icon name="stage-arrow" size={30} color={color} style={styles.tip} />
  </>
);

// The positions are in points from the right edge, because phones calculate "100%" without the tile's padding.
const arrow = {position: 'absolute', pointerEvents: 'none'} as const;

/**
 * Both arrows are centered on the tile's height of 100: 30 + 40 / 2 and 35 + 30 / 2 both give 50.
 * The outer one sticks out by 35 points and the tip by 24, which leaves a visible gap of 11 at the
 * point. A new tile height or icon size needs new offsets.
 */
const styles = StyleSheet.create({
  tile: {paddingVertical: 10},
  booked: {flex: 0.7, flexDirection: 'row', alignItems: 'center', gap: 4},
  share: {flex: 1},
  gap: {...arrow, top: 30, right: -35},
  tip: {...arrow, top: 35, right: -24},
});
