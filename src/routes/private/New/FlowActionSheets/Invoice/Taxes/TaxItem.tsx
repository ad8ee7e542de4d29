/*
 * Shows one tax as a row with its name and rate. It serves two kinds of lists: with an edit
 * callback it adds the number of taxed items and an edit button, and without one it is plain text
 * that can stand beside another control.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {CalculationTypesArray} from '@/constants/CalculationTypes';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rateOf, type TaxPlace} from './taxPlaces';

interface TaxItemProps {
  tax: TaxPlace;
  /** Without this callback, only the name and the rate are shown. */
  onPressEditTax?(): void;
}

/**
 * The test id ends with the label of the calculation type, so taxes of the same type share one. An
 * unknown type adds nothing.
 */
const editIdOf = ({type}: TaxPlace) =>
  TestIds.FLOW.BUILDER.INVOICE.DISPLAY._EDIT_TAX +
  (CalculationTypesArray.find(kind => kind.type === type)?.label ?? '');

/**
 * A tax without a name appears as “Tax”, and a missing count of items as 0. A long name is cut to
 * one line, so the rate after it can be cut off too.
 */
export const TaxItem = ({tax, onPressEditTax}: TaxItemProps) => (
  <View style={styles.tax}>
    <View style={styles.texts}>
      <PaperText numberOfLines={1} style={Typography.emphasis16}>{`${tax.label || 'Tax'} ${rateOf(tax)}`}</PaperText>
      {onPressEditTax ? (
        <PaperText style={[Typography.body14, styles.items]}>{`Taxed items: ${tax.taxedItems ?? 0}`}</PaperText>
      ) : null}
    </View>
    {onPressEditTax ? (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Edit ${tax.label || 'tax'}`}
        onPress={onPressEditTax}
        style={({pressed}) => [styles.edit, pressed && {opacity: 0.6}]}
        testID={editIdOf(tax)}
      >
        <Icon name="edit" color={Colors.GREY._TWO} />
      </Pressable>
    ) : null}
  </View>
);

/**
 * The row takes the width left by its neighbors. The negative margin moves the 44-point touch area
 * 10 points outwards, which brings the smaller icon nearer to the edge.
 */
const styles = StyleSheet.create({
  tax: {flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 52},
  texts: {flex: 1, gap: 2},
  items: {color: Colors.GREY._TWO},
  edit: {width: 44, height: 44, marginRight: -10, alignItems: 'center', justifyContent: 'center'},
});
