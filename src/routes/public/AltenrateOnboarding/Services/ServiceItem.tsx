/*
 * Draws one service of the form: a button that shows the name, and a field for the price. The name
 * can't be typed here, since a press only asks the parent to edit it. The parent holds both values
 * and passes them back in, so nothing is stored here.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {PaperHelperText} from '@/src/app/Components/fields/PaperHelperText';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * Both are only the start of a test id; the index is added to tell the services apart.
 */
const {_EDIT_SERVICE_NAME_BUTTON, _EDIT_SERVICE_PRICE_TEXT_INPUT} = TestIds.ONBOARDING.BRANDING.EDIT_SERVICES;

interface ServiceItemProps {
  /**
   * Counts from 0, but screen readers hear it from 1: index 0 is 'Service 1'.
   */
  index: number;
  service: {displayName: string; price: string};
  /**
   * If it's missing or empty, the field isn't marked and no text appears below it.
   */
  error?: string;
  onEditName(): void;
  /**
   * Gets the whole text of the field after each change. The field shows the price prop, so the
   * parent has to store the text for it to stay.
   */
  onEditPrice(text: string): void;
}

/**
 * The decimal input mode only selects a keyboard. Pasted letters still reach onEditPrice, so
 * checking the price is left to the parent.
 */
export const ServiceItem = ({
  index,
  service: {displayName, price},
  error,
  onEditName,
  onEditPrice,
}: ServiceItemProps) => (
  <View style={styles.item}>
    <PaperText style={styles.label}>SERVICE NAME & PRICE</PaperText>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Service ${index + 1}, ${displayName || 'not chosen'}`}
      testID={`${_EDIT_SERVICE_NAME_BUTTON}${index}`}
      onPress={onEditName}
      style={({pressed}) => [styles.field, styles.name, pressed && styles.pressed]}
    >
      <PaperText numberOfLines={1} style={[Typography.body16, styles.text, !displayName && styles.missing]}>
        {displayName || 'Choose a service'}
      </PaperText>
      <Icon name="edit" color={Colors.GREY._TWO} />
    </Pressable>
    <PaperTextInput
      mode="outlined"
      accessibilityLabel={`Price of service ${index + 1}`}
      testID={`${_EDIT_SERVICE_PRICE_TEXT_INPUT}${index}`}
      placeholder="$0"
      inputMode="decimal"
      returnKeyType="done"
      baseColor={Colors._TRANSPARENT}
      error={!!error}
      value={price}
      onChangeText={onEditPrice}
      style={styles.field}
    />
    {error ? (
      <PaperHelperText type="error" visible>
        {error}
      </PaperHelperText>
    ) : null}
  </View>
);

/**
 * The name takes all the free width, which keeps the edit icon at the right edge.
 */
const styles = StyleSheet.create({
  item: {gap: 8},
  label: {...Typography.emphasis14, letterSpacing: 0.4, color: Colors.GREY._TWO},
  field: {minHeight: 56, borderRadius: 4, backgroundColor: Colors.WHITE._THREE},
  name: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14},
  pressed: {opacity: 0.6},
  text: {flex: 1},
  missing: {color: Colors.GREY._TWO},
});
