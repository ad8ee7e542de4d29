import {observer} from 'mobx-react-lite';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {OnboardingNavigation} from '@/controllers/Onboarding/OnboardingNavigation';
import {OnboardingIntentKeys, QuizQuestionsKeys} from '@/controllers/Onboarding/quiz';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {OnboardingTitleAndSubtitle} from './OnboardingTitleAndSubtitle';
import {type Answer, pageOf} from './useRegistrationFlowViewController';

const {_ANSWER_ITEM} = TestIds.ONBOARDING.INTENT_QUESTION;
const {INVOICES, CONTRACTS, TASKS} = OnboardingIntentKeys;

const INTENTS = [
  {
    id: INVOICES,
    title: 'Invoice & payments',
    subtitle: 'Get paid easily—send an invoice\nwith online payment option.',
    icon: 'invoice',
  },
  {
    id: CONTRACTS,
    title: 'Contract',
    subtitle: 'Protect yourself—have your\nclient eSign a legal document.',
    icon: 'signature',
  },
  {id: TASKS, title: 'Tasks', subtitle: 'Track your work and stay on top\nof your to-do list.', icon: 'tasks'},
];

interface AnswerItemProps {
  title: string;
  subtitle?: string;
  icon: string;
  isSelected: boolean;
  testID: string;
  onPress(): void;
}

function AnswerItem({title, subtitle, icon, isSelected, testID, onPress}: AnswerItemProps) {
  const color = isSelected ? Colors.BLUE._THREE : Colors.BLACK._TWO;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={title}
      testID={testID}
      onPress={onPress}
      style={({pressed}) => [styles.card, !subtitle && styles.low, (isSelected || pressed) && styles.selected]}
    >
      <View style={styles.line}>
        <Icon name={icon} color={color} />
        <PaperText style={[Typography.title20, {color}]}>{title}</PaperText>
      </View>
      {subtitle ? <PaperText style={[styles.subtitle, isSelected && {color}]}>{subtitle}</PaperText> : null}
    </Pressable>
  );
}

export const IntentQuestion = observer(function IntentQuestion({answer}: {answer: Answer}) {
  const {intentData} = rootStore.alternateOnboardingStore.alternateOnboardingData;
  const chosen = intentData?.isSomethingElse ? 'somethingElse' : intentData?.[QuizQuestionsKeys.SELECT_INTENT];
  const track = (action: string) =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, action, {page: pageOf(1)});

  return (
    <ScrollView accessibilityRole="radiogroup">
      <OnboardingTitleAndSubtitle titleText="Where do you want to start?" />
      <View style={styles.cards}>
        {INTENTS.map(({id, ...intent}, position) => (
          <AnswerItem
            key={id}
            {...intent}
            isSelected={chosen === id}
            testID={`${_ANSWER_ITEM}${position}`}
            onPress={() => {
              QNAnalyticsController.identifyUser(null, {intent: id});
              answer(
                {intentData: {[QuizQuestionsKeys.SELECT_INTENT]: id, isSomethingElse: false}},
                'select_intent',
                id,
              );
            }}
          />
        ))}
        <AnswerItem
          title="Something else?"
          icon="idea"
          isSelected={chosen === 'somethingElse'}
          testID={`${_ANSWER_ITEM}${INTENTS.length}`}
          onPress={() => {
            track('select_intent_add_free_text');
            OnboardingNavigation.onSomethingElseClicked({
              onCloseSomethingElse: () => track('close_intent_free_text'),
            });
          }}
        />
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  cards: {gap: 16, paddingHorizontal: 20},
  card: {
    justifyContent: 'center',
    gap: 6,
    minHeight: 100,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 2,
    borderColor: Colors.WHITE._ONE,
    borderRadius: 8,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 4px rgba(0,18,71,.06)',
  },
  low: {minHeight: 82},
  selected: {borderColor: Colors.BLUE._THREE, backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12},
  subtitle: {...Typography.body16, fontSize: 15, marginLeft: 36, color: Colors.GREY._TWO},
});
