/*
 * Shows the entries of the imported FAQ array as a scrolling list of rows that open and close on
 * press. Each row holds its own open state, so several answers can stand open together, and none
 * is remembered once the screen is gone. The question text doubles as the React key, so two
 * entries must not share the same question.
 */
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {CollapsibleView} from '@/platform/animation/CollapsibleView';
import {Icon} from '@/src/app/Components/images/Icon';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FAQ} from './FAQ';

export function PaymentsFAQScreen({componentId}: {componentId: string}) {
  const close = () => NavigationAdapter.dismissModal(componentId, 'PaymentsFAQScreen');
  // The hook gets the same close function that the _CLOSE button id triggers below, so both ways
  // out dismiss the modal with the same arguments.
  useNavigationScreen(componentId, undefined, close, buttonId => {
    if (buttonId === Screens.SETTINGS.BANK_ACCOUNT.FAQ._CLOSE) close();
  });
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.list}>
      {FAQ.map(({question, answer}) => (
        <QuestionItem key={question} title={question} subtitle={answer} />
      ))}
    </ScrollView>
  );
}

/**
 * One limit for all answers, in density-independent pixels, not measured from the text. A longer
 * answer or a larger font needs this value checked again.
 */
const MAX_HEIGHT = 500;

function QuestionItem({title, subtitle}: {title: string; subtitle: string}) {
  const [expanded, setExpanded] = useState(false);
  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={styles.question}
      >
        <PaperText style={[Typography.emphasis16, styles.title]}>{title}</PaperText>
        <Icon name="chevron-down" color={Colors.GREY._TWO} style={expanded && styles.turned} />
      </Pressable>
      <CollapsibleView isOpen={expanded} maxHeight={MAX_HEIGHT}>
        <PaperText style={[Typography.body16, styles.answer]}>{subtitle}</PaperText>
      </CollapsibleView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.WHITE._THREE},
  list: {gap: 8, paddingVertical: 8},
  item: {paddingHorizontal: 16, backgroundColor: Colors.WHITE._ONE},
  question: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 64, gap: 12},
  title: {flexShrink: 1},
  turned: {transform: [{rotate: '180deg'}]},
  answer: {paddingBottom: 16, color: Colors.GREY._TWO},
});
