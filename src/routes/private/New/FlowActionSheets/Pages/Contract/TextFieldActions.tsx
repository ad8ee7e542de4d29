/*
 * Floats a row of buttons over the page while the text of a contract is edited. Done ends the
 * editing, and the others insert a smart field or a recap into the block through the web page. A
 * recap that is not possible here opens an error sheet instead, with a text worked out from the
 * pages. The row accepts presses while the keyboard is open, so inserting something does not first
 * close it.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock, ReportedPage} from '@/bridge/PageReports';
import {SmartFieldWebActions} from '@/bridge/SmartFieldWebActions';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {IS_ANDROID} from '@/platform/device';
import {Icon} from '@/src/app/Components/images/Icon';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {showError} from '../../Messages/showError';
import {recapRefusals} from './recapRefusals';

interface TextFieldActionsProps {
  /** The text block of a contract. */
  block: ReportedBlock;
  /**
   * Read when a recap is refused, to find the page named in the advice.
   */
  pages: readonly ReportedPage[];
  /**
   * Selects between the two reasons for refusing a payment recap: no invoice, or services chosen
   * on a later page.
   */
  isFlowContainInvoice: boolean;
}

export function TextFieldActions({block, pages, isFlowContainInvoice}: TextFieldActionsProps) {
  // Each flag is used twice below, for the button's look and for what a press does, so the two
  // cannot disagree.
  const {block_id, isPaymentsRecapDisabled, isServicesRecapDisabled} = block;
  // Sends two commands, first to dismiss the keyboard and then to unselect the block whose text
  // had the focus.
  const onDone = () => {
    injectJavaScript(FlowBuilderCommands.dismissKeyboard());
    injectJavaScript(FlowBuilderCommands.unselectBlock());
  };
  return (
    <View style={styles.place}>
      <View style={styles.row}>
        <FloatingButton name="Done" icon="check" color={Colors.GREY._TWO} onPress={onDone} />
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="always"
          contentContainerStyle={styles.actions}
        >
          <FloatingButton
            name="Smart field"
            icon="smart-field"
            onPress={() => injectJavaScript(SmartFieldWebActions.addInlineSmartField(block_id))}
          />
          <FloatingButton
            name="Payment recap"
            icon="payments"
            isDisabled={isPaymentsRecapDisabled}
            onPress={() =>
              isPaymentsRecapDisabled
                ? showError(recapRefusals.payments(pages, isFlowContainInvoice))
                : injectJavaScript(SmartFieldWebActions.addPaymentsRecap(block_id))
            }
          />
          <FloatingButton
            name="Service recap"
            icon="services"
            isDisabled={isServicesRecapDisabled}
            onPress={() =>
              isServicesRecapDisabled
                ? showError(recapRefusals.services(pages))
                : injectJavaScript(SmartFieldWebActions.addServicesRecap(block_id))
            }
          />
        </ScrollView>
      </View>
      {IS_ANDROID ? null : <KeyboardSpacer />}
    </View>
  );
}

/**
 * `name` is the visible label.
 */
interface FloatingButtonProps {
  name: string;
  icon: string;
  /**
   * Replaces the usual blue, but gives way to the disabled colour.
   */
  color?: string;
  /** Whether the button looks disabled. `onPress` is still called, and explains why. */
  isDisabled?: boolean;
  onPress(): void;
}

/**
 * Does not pass `disabled` to the `Pressable`, since that would swallow the press and the member
 * would get no explanation. For the same reason, a button that looks disabled still fades while
 * pressed.
 */
const FloatingButton = ({name, icon, color = Colors.BLUE._THREE, isDisabled, onPress}: FloatingButtonProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [
      styles.button,
      {backgroundColor: isDisabled ? Colors.BLUE._TEN : color},
      pressed && styles.pressed,
    ]}
  >
    <Icon name={icon} size={20} color={Colors.WHITE._ONE} />
    <PaperText style={[Typography.title16, {color: Colors.WHITE._ONE}]}>{name}</PaperText>
  </Pressable>
);

/**
 * `box-none` lets touches between the buttons reach the page underneath, although the row's
 * container spans the full width. Android places the row at the very bottom without a keyboard
 * spacer; elsewhere it sits 20 higher and the spacer is added.
 */
const styles = StyleSheet.create({
  place: {position: 'absolute', left: 0, right: 0, bottom: IS_ANDROID ? 0 : 20, pointerEvents: 'box-none'},
  row: {flexDirection: 'row', alignItems: 'center', paddingLeft: 8},
  actions: {gap: 8, padding: 8},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 6,
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
  pressed: {opacity: 0.6},
});
