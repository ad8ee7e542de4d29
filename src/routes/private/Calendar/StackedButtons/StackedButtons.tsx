/*
 * Shows a question as an action sheet with a title, a subtitle and one button for each answer,
 * stacked in order. The question and both callbacks arrive in `data`: the sheet hook receives the
 * whole object, and a button press reports its index through `onAnswer`. Presses pass through a
 * single-press wrapper that is given the sheet's own close function.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import type {StackedQuestion} from '@/controllers/Calendar/askStacked';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface StackedButtonsProps {
  componentId: string;
  data: {
    question: StackedQuestion;
    /** Gets the index of the tapped button. */
    onAnswer(place: number): void;
    /**
     * Not called by this component; it reaches the sheet hook as part of `data`.
     */
    onClosed(): void;
  };
}

/**
 * Indexes count from 0 in the order of `buttons`, and only index 0 gets the primary theme. With
 * the buttons 'Move' and 'Keep', a tap on 'Keep' answers 1. The text is also the React key, so two
 * buttons of one question must not have the same text.
 */
export function StackedButtons({componentId, data}: StackedButtonsProps) {
  const {title, subtitle, buttons, analyticsPage, source} = data.question;
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data,
    analytics: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: analyticsPage, props: {source}},
  });
  const answer = useSinglePress(providerProps.close);

  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel={title}>
      <View style={styles.content}>
        <Header style={styles.title}>{title}</Header>
        <PaperText style={[Typography.body16, styles.subtitle]}>{subtitle}</PaperText>
        {buttons.map((text, place) => (
          <QNActionButton
            key={text}
            text={text}
            size="large"
            theme={place ? 'secondary' : 'primary'}
            onPress={answer(() => data.onAnswer(place))}
          />
        ))}
      </View>
    </ActionsUltraActionSheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: 14, paddingTop: 20, paddingHorizontal: 24, paddingBottom: 24},
  title: {marginBottom: -6},
  subtitle: {marginBottom: 10, color: Colors.BLACK._TWO},
});
