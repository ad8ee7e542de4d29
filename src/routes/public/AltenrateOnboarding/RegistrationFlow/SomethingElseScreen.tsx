import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {QuizQuestionsKeys} from '@/controllers/Onboarding/quiz';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {askToDiscard} from '@/navigation/askToDiscard';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {OnboardingTitleAndSubtitle} from './OnboardingTitleAndSubtitle';
import {pageOf} from './useRegistrationFlowViewController';

const MAX_LENGTH = 150;
const ids = TestIds.ONBOARDING.INTENT_QUESTION.SOMETHING_ELSE;
const {SELECT_INTENT} = QuizQuestionsKeys;

interface SomethingElseProps {
  componentId: string;
  onCloseSomethingElse(): void;
}

export function SomethingElseScreen({componentId, onCloseSomethingElse}: SomethingElseProps) {
  const {alternateOnboardingStore: store} = rootStore;
  const [answered] = useState(() => {
    const {intentData} = store.alternateOnboardingData;
    return intentData?.isSomethingElse ? String(intentData[SELECT_INTENT]) : '';
  });
  const [text, setText] = useState(answered);

  const close = () => {
    onCloseSomethingElse();
    NavigationAdapter.dismissModal(componentId, 'something else');
  };
  const onClose = () => askToDiscard(text !== answered, close);
  const onPressNext = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._ACTION, 'signup_question_submit_free_text', {
      page: pageOf(1),
    });
    if (text && store.alternateOnboardingData.step === 1) {
      QNAnalyticsController.identifyUser(null, {intent: 'other'});
      store.setAlternateOnboardingData({intentData: {[SELECT_INTENT]: text, isSomethingElse: true}});
      store.goNext();
    }
    close();
  };
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'signup_question_free_text', pageName: pageOf(1)},
    onClose,
    buttonId => buttonId === Screens.ONBOARDING.INTENT_QUESTION.SOMETHING_ELSE._CLOSE && onClose(),
  );

  return (
    <FormPage
      bottom={
        <QNActionButton
          text="NEXT"
          size="large"
          theme="primary alternative"
          onPress={onPressNext}
          testID={ids._NEXT_BUTTON}
        />
      }
    >
      <OnboardingTitleAndSubtitle
        titleText="Looking for something else?"
        subTitleText="Tell us what interests you..."
      />
      <PresetTextInput
        mode="flat"
        label="Ex. Business/Client tracking, etc."
        multiline
        testID={ids._TEXT_INPUT}
        autoFocus
        maxLength={MAX_LENGTH}
        disableErrorView
        value={text}
        onChangeText={setText}
      />
      <PaperText style={styles.count}>{`${text.length}/${MAX_LENGTH}`}</PaperText>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  count: {...Typography.caption12, textAlign: 'right', color: Colors.GREY._TWO},
});
