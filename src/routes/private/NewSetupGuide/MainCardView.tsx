/*
 * Shows the next step of the guide as a large card with a picture, a title and, if the step can be
 * pressed, a button. The card decides nothing about the step: it passes the whole step to
 * `onPress` with the source "main_card", and the view controller does the rest.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import type {getNextStep} from '@/controllers/SetupGuide/setupGuideProgress';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {guideCardPictures} from './guideCardPictures';
import type {OnStepPress} from './useNewSetupGuideViewController';

interface MainCardProps {
  /**
   * Not every result of `getNextStep` has an `onPress`. The `in` check below narrows the type and
   * leaves out the button for those without one.
   */
  card: ReturnType<typeof getNextStep>;
  onPress: OnStepPress;
}

/**
 * The screen's width without the card's margins of 14 on both sides. The picture keeps the ratio
 * 150:342, so a screen of 370 gives 342 by 150. Calculated once, when the module loads.
 */
const WIDTH = SCREEN._WIDTH - 28;

/**
 * The outer Pressable only enlarges the button's touch area, so it's hidden from accessibility and
 * the keyboard focus. Otherwise the same action would be offered twice. Both handlers must stay
 * the same.
 */
export const MainCardView = ({card, onPress}: MainCardProps) => (
  <View style={styles.card}>
    <SvgImage source={guideCardPictures[card.picture]} width={WIDTH} height={WIDTH * (150 / 342)} />
    <PaperText accessibilityRole="header" style={styles.title}>
      {card.title}
    </PaperText>
    {'onPress' in card ? (
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID="given look"
        onPress={() => onPress(card, 'main_card')}
        style={styles.touchArea}
      >
        <QNActionButton
          text={card.actionButtonText}
          testID={TestIds.SETUP_GUIDE._MAIN_STEP_ACTION_BUTTON}
          customContainerStyle={styles.button}
          customTextStyle={styles.buttonText}
          onPress={() => onPress(card, 'main_card')}
        />
      </Pressable>
    ) : null}
  </View>
);

/**
 * The touch area is 4 + 36 + 4 = 44 high. Its negative bottom margin takes back the lower 4, so
 * the card's bottom padding still looks like 24.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    margin: 14,
    marginTop: 8,
    paddingTop: 20,
    paddingBottom: 24,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 2px 4px ${Colors.BLUE._ELEVEN_OPACITY_06}`,
  },
  title: {...Typography.buttonBold18, marginTop: 16, marginHorizontal: 24, textAlign: 'center'},
  touchArea: {marginTop: 14, marginBottom: -4, paddingVertical: 4},
  button: {width: SCREEN._WIDTH * 0.53, height: 36},
  buttonText: {fontSize: 14},
});
