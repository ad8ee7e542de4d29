/*
 * Draws one step of the guide as a row with a round check box, a title and a picture. A completed
 * step is ticked, greyed and disabled, so only open steps reach `onPress`.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {SvgImage} from '@/platform/svg';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {SetupGuideItem} from '@/stores/SetupGuideStore';
import {guidePictures} from './guidePictures';
import type {OnStepPress} from './useNewSetupGuideViewController';

interface StepItemProps {
  step: SetupGuideItem;
  /**
   * The step has an `onPress` of its own, but the row doesn't call it. It hands the step to the
   * view controller, which logs the press and treats one step differently during a sign-up.
   */
  onPress: OnStepPress;
}

/**
 * The tick is only visible, so the label says it in words: a completed step "Add a contact" would
 * be read as "Add a contact, done". `grey` serves both a pressed and a completed row, while `flat`
 * is for completed ones only.
 */
export const StepItem = ({step, onPress}: StepItemProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${step.title}${step.isCompleted ? ', done' : ''}`}
    disabled={step.isCompleted}
    onPress={() => onPress(step, 'list_item')}
    style={({pressed}) => [styles.row, (pressed || step.isCompleted) && styles.grey, step.isCompleted && styles.flat]}
  >
    <View style={[styles.box, step.isCompleted && styles.ticked]} testID={TestIds.SETUP_GUIDE._STEP_ITEM_CHECK_BOX}>
      {step.isCompleted ? <Icon name="check-16" size={12} color={Colors.WHITE._ONE} /> : null}
    </View>
    <PaperText style={[styles.title, step.isCompleted && styles.done]}>{step.title}</PaperText>
    <SvgImage source={guidePictures[step.picture]} width={72} style={step.isCompleted && styles.pale} />
  </Pressable>
);

/**
 * The box is a circle, because its radius of 9 is half of its size. Its border leaves 16 inside,
 * enough for the icon of 12. `flat` has to come after `row` in the style array to remove the
 * shadow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 100,
    paddingLeft: 14,
    paddingRight: 14,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 0 1px ${Colors.BLACK.SHADOW._FIVE}, 0 2px 4px ${Colors.BLUE._ELEVEN_OPACITY_06}`,
  },
  grey: {backgroundColor: Colors.WHITE._THREE},
  flat: {boxShadow: 'none'},
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: Colors.GREY._THREE,
  },
  ticked: {borderColor: Colors.BLACK._TWO, backgroundColor: Colors.BLACK._TWO},
  title: {...Typography.emphasis16, flex: 1, marginHorizontal: 14, fontWeight: 'bold'},
  done: {color: Colors.GREY._NINE},
  pale: {opacity: 0.6},
});
