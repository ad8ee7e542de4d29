/*
 * Shows the progress of the setup guide as a ring with a percentage, above the list of steps. The
 * hook supplies the steps, the progress and the press handler, and each row works out for itself
 * whether its step is done.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ProgressRing} from '@/src/routes/public/SetupGuideProgress/ProgressRing';
import {SetupGuideItemView} from './SetupGuideItemView';
import {type SetupGuideData, useSetupGuide} from './useSetupGuide';

const PALE = '#EEEFF1';

interface SetupGuideProps {
  componentId: string;
  data: SetupGuideData;
}

export function SetupGuide({componentId, data}: SetupGuideProps) {
  const {items, progress, onItemPress} = useSetupGuide(componentId, data);
  // The progress is a fraction, so 0.375 becomes "38%". The ring gets the unrounded value.
  const percent = `${Math.round(progress * 100)}%`;

  // The ring and its text form one accessible element, so a screen reader announces "38% done"
  // once. Only rows after the first get a border, which leaves none above the list.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View accessible accessibilityLabel={`${percent} done`} style={styles.progress}>
        <ProgressRing size={180} stroke={24} progress={progress} color={Colors.BLUE._THREE} unfilledColor={PALE} />
        <PaperText style={[Typography.display32, styles.percent]}>{percent}</PaperText>
      </View>
      {items.map((item, index) => (
        <SetupGuideItemView key={item.type} item={item} onPress={onItemPress} style={index > 0 && styles.separated} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {paddingBottom: 32},
  progress: {alignItems: 'center', justifyContent: 'center', marginVertical: 32},
  percent: {position: 'absolute'},
  separated: {borderTopWidth: 1, borderTopColor: PALE},
});
