/*
 * Draws a numbered disc in the lower right corner of a chosen library item, and nothing for a
 * negative index.
 */
import {StyleSheet, View} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';

/**
 * The index counts from zero and the label from one, so index 0 shows 1. Half the size as radius
 * makes the square round.
 */
export const AttachmentIndicatorView = ({indexOfAttachedItem, size}: {indexOfAttachedItem: number; size: number}) =>
  indexOfAttachedItem < 0 ? null : (
    <View style={[styles.disc, {width: size, height: size, borderRadius: size / 2}]}>
      <PaperText style={styles.number}>{indexOfAttachedItem + 1}</PaperText>
    </View>
  );

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BLUE._OLD_BRAND,
  },
  number: {fontFamily: FONTS.PROXIMA_NOVA._BOLD, fontSize: 14, lineHeight: 18, color: Colors.WHITE._ONE},
});
