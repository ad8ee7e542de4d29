/*
 * Draws the decorative banner used by both update prompts and hides it from screen readers.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';

export const UpdateBanner = () => (
  <View aria-hidden style={styles.banner}>
    <NewBrandLoader scale={1.8} />
  </View>
);

/**
 * The 32 matches the padding of 16 on each side in both prompts. A screen 400 wide gives a banner
 * of 368 by 300.
 */
const styles = StyleSheet.create({
  banner: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SCREEN._WIDTH - 32,
    height: SCREEN._WIDTH * 0.75,
    borderRadius: 8,
    backgroundColor: Colors.BLUE._NINE,
  },
});
