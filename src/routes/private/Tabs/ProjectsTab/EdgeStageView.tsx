/*
 * Draws a count above a centered title, with room for an icon before the title. StageTile owns the
 * frame, the press and the colors; it calls the render function with the ink color, so the texts
 * stay readable on the light and the dark tile. The spoken label joins title and count, for
 * example "ARCHIVED, 4".
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {StageTile} from './StageTile';
import {tileText} from './tileText';

interface EdgeStageViewProps {
  isSelected: boolean;
  title: string;
  projectsCount: number;
  testID: string;
  /**
   * A function, so the element is created during the tile's render. Without it the title stands
   * alone in its row.
   */
  icon?(): ReactNode;
  onPress(): void;
}

/** The tile at either end of the pipeline: all active projects, and the archive. */
export const EdgeStageView = ({isSelected, title, projectsCount, testID, icon, onPress}: EdgeStageViewProps) => (
  <StageTile
    isSelected={isSelected}
    label={`${title}, ${projectsCount}`}
    onPress={onPress}
    style={styles.tile}
    testID={testID}
  >
    {({ink}) => (
      <>
        <PaperText style={[tileText.count, isSelected && tileText.boldCount, {color: ink}]}>{projectsCount}</PaperText>
        <View style={styles.row}>
          {icon?.()}
          <PaperText style={[tileText.title, styles.title, {color: ink}]}>{title}</PaperText>
        </View>
      </>
    )}
  </StageTile>
);

const styles = StyleSheet.create({
  tile: {marginHorizontal: 10, alignItems: 'center', justifyContent: 'center', gap: 4},
  row: {flexDirection: 'row', alignItems: 'center', gap: 2},
  title: {textAlign: 'center'},
});
