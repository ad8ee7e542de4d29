/*
 * Draws the horizontal row of stage tiles: active projects first, then the stages, then the
 * archive. The hook supplies the tiles' data, the ref for scrolling and the layout callback, and
 * the selection comes from the parent. A press reports the stage's id and name upwards; the bar
 * scrolls once the parent passes the new id back.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {EdgeStageView} from './EdgeStageView';
import {PuzzleStageView} from './PuzzleStageView';
import {usePipelineBarViewController} from './usePipelineBarViewController';

interface PipelineBarProps {
  selectedStageId: string;
  onStagePress(stageId: string, stageName: string): void;
}

/**
 * The shape that real stages and the two pseudo stages share, so that propsOf can serve both.
 */
interface Tile {
  id: string;
  nameCaps: string;
  projectsCount: number;
}

const archiveIcon = () => <Icon name="archived-16" size={14} color={Colors._QUILLNEST_RED} />;

/**
 * The arrows overlap to the right, so the stacking order falls from left to right: three stages
 * get the zIndex 3, 2 and 1.
 */
export const PipelineBar = observer(function PipelineBar({selectedStageId, onStagePress}: PipelineBarProps) {
  const {activeProjects, archivedProjects, stages, barView, onTileLayout} =
    usePipelineBarViewController(selectedStageId);

  // Exactly one tile is selected as long as the ids are unique and selectedStageId is among them.
  const propsOf = ({id, nameCaps, projectsCount}: Tile) => ({
    isSelected: id === selectedStageId,
    title: nameCaps,
    projectsCount,
    onPress: () => onStagePress(id, nameCaps),
  });

  return (
    <ScrollView
      ref={barView}
      accessibilityRole="radiogroup"
      accessibilityLabel="Stages"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
    >
      <EdgeStageView {...propsOf(activeProjects)} testID={TestIds.PIPELINE_STAGES._ACTIVE_PROJECTS} />
      {stages.map((stage, index) => (
        // Each tile's arrow lies over the start of the next tile.
        <View key={stage.id} onLayout={onTileLayout(index)} style={[styles.tile, {zIndex: stages.length - index}]}>
          <PuzzleStageView {...propsOf(stage)} isBooked={stage.isBooked} isLastItem={index === stages.length - 1} />
        </View>
      ))}
      <EdgeStageView
        {...propsOf(archivedProjects)}
        icon={archiveIcon}
        testID={TestIds.PIPELINE_STAGES._ARCHIVED_PROJECTS}
      />
    </ScrollView>
  );
});

/**
 * A ScrollView grows by default, so flexGrow 0 keeps the bar at its height, which equals that of a
 * tile.
 */
const styles = StyleSheet.create({
  bar: {flexGrow: 0, height: 100},
  tile: {marginHorizontal: 2},
});
