/*
 * Takes the place of the participant list with a short message and a button to add people. The
 * button has the same test id as the add button in ParticipantsView, which renders one or the
 * other, so tests find a single match.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';

/** Shown if the member is the only person in the project. */
export const NoParticipantsView = ({onPress}: {onPress(): void}) => (
  <View style={styles.row}>
    <Icon name="person" color={Colors.GREY._TWO} />
    <PaperText style={styles.text}>It's lonely...</PaperText>
    <Pressable
      accessibilityRole="button"
      hitSlop={5}
      onPress={onPress}
      testID={TestIds.PROJECT.VIEW._ADD_PARTICIPANTS_IN_WORKSPACE}
      style={({pressed}) => [styles.pill, pressed && styles.pressed]}
    >
      <PaperText style={styles.label}>ADD PARTICIPANTS</PaperText>
    </Pressable>
  </View>
);

/**
 * A radius of 17 is half the height of 34, which makes the ends of the pill round. With a hitSlop
 * of 5 on each side, the touch area is 44 high.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 20, paddingHorizontal: 15},
  text: {flex: 1, fontSize: 17, color: Colors.GREY._TWO},
  pill: {
    width: 140,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: Colors._QUILLNEST_OPACITY_2,
  },
  pressed: {backgroundColor: Colors._QUILLNEST_OPACITY_3},
  label: {fontSize: 12, fontWeight: '500', color: Colors._QUILLNEST},
});
