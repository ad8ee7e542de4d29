/*
 * Draws a small pressable badge with an eye-off icon. A tap tracks the event with the kind of
 * field, then opens an overlay. The overlay takes one `data` object, whose keys must match the
 * `data` prop of HiddenPressedActionSheet.
 */
import {Pressable, StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface HiddenProps {
  /** A value of `InvoiceHiddenTypes`. */
  type: string;
  /**
   * Only handed on to the overlay, which uses it together with `type` to find its texts.
   */
  taxName?: string;
  /**
   * Also handed on. The overlay calls it when the member chooses to go to the setting, so that the
   * sheet with this badge can close too.
   */
  closeParent?(): void;
}

/** A badge for a field that the invoice hides. A tap explains why, and offers to open the setting. */
export function Hidden({type, taxName, closeParent}: HiddenProps) {
  const onPress = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._LOAD, 'hidden_invoice_field', {type});
    const data = {closeParent, type, taxName};
    void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.HiddenPressedActionSheet}, data);
  };
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.badge, pressed && styles.pressed]}
    >
      <Icon name="eye-off" color={Colors.GREY._TWO} />
      <PaperText style={[Typography.body14, {color: Colors.GREY._TWO}]}>Hidden</PaperText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  badge: {flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44, paddingHorizontal: 10},
  pressed: {opacity: 0.6},
});
