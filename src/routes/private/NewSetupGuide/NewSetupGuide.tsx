/*
 * Lays out the setup guide's page: the card of the next step on top, then the progress and the
 * list of all steps. The data and the press handler come from the view controller. The card and
 * the rows share that handler and differ only in the source they pass to it.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ProgressLine} from '@/src/app/Components/motion/ProgressLine';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {MainCardView} from './MainCardView';
import {StepItem} from './StepItem';
import {type NewSetupGuideProps, useNewSetupGuideViewController} from './useNewSetupGuideViewController';

/**
 * The hook reads the store while this component renders, so `observer` can render the page again
 * when observable progress changes.
 */
export const NewSetupGuide = observer(function NewSetupGuide(props: NewSetupGuideProps) {
  const {nextStep, percent, steps, onStepPress} = useNewSetupGuideViewController(props);

  // `analyticsType` is the key of a row and must be unique among the steps.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <MainCardView card={nextStep} onPress={onStepPress} />
      <View style={styles.panel}>
        <PaperText style={[Typography.body16, styles.percent]}>{percent}% done</PaperText>
        <ProgressLine percent={Number(percent)} />
        <View style={styles.steps}>
          {steps.map(step => (
            <StepItem key={step.analyticsType} step={step} onPress={onStepPress} />
          ))}
        </View>
      </View>
    </ScrollView>
  );
});

/**
 * `content` and `panel` both grow, so the white panel reaches the bottom of the screen even if the
 * list is short.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  content: {flexGrow: 1},
  panel: {flexGrow: 1, paddingHorizontal: 14, paddingTop: 18, paddingBottom: 24, backgroundColor: Colors.WHITE._ONE},
  percent: {marginBottom: 6, color: Colors.GREY._NINE},
  steps: {gap: 8, marginTop: 20},
});
