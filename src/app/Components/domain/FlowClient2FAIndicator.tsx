/*
 * Shows a flow's client authentication as a closed or open lock, with a sentence if wanted. The
 * setting is read from the flow on each render and not kept here, so the parent or the action
 * sheet has to change the flow itself. With `onToggle` the row is a plain view with a switch, and
 * without it the whole row is a button that opens the action sheet.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {SvgImage} from '@/platform/svg';
import {PaperSwitch} from '@/src/app/Components/fields/PaperSwitch';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import open from '@/src/assets/editorIcons/lock-open.svg';

const {_BUTTON, _ON_OFF_TEXT, _SWITCH} = TestIds.CLIENT_2FA;

interface FlowClient2FAIndicatorProps {
  flowId: string;
  containerStyles?: StyleProp<ViewStyle>;
  hasText?: boolean;
  /** If given, the row has a switch, and a tap on the row itself does nothing. */
  onToggle?(): void;
  /**
   * Disables the switch and shows it as on for the time being, even if the flow still says off.
   * The lock and the sentence keep to the flow's value.
   */
  isLoading?: boolean;
}

/** Shows whether clients have to verify their identity before they can see the file. */
export const FlowClient2FAIndicator = observer(function FlowClient2FAIndicator(props: FlowClient2FAIndicatorProps) {
  const {flowId, containerStyles, hasText = false, onToggle, isLoading = false} = props;
  // A flow that isn't found, or has no configuration, counts as off.
  const isAsked = !!FlowController.getFlowWithId(flowId)?.configuration?.requireAuthentication;
  // Both forms of the row use these signs, so the lock and the sentence can't differ between them.
  const signs = (
    <>
      {isAsked ? (
        <Icon name="lock" color={Colors.GREY._TWO} />
      ) : (
        <SvgImage source={open} width={24} color={Colors.GREY._TWO} />
      )}
      {hasText ? (
        <PaperText style={[Typography.body14, styles.text]} testID={_ON_OFF_TEXT}>
          Client authentication is turned{' '}
          <PaperText style={Typography.buttonBold14}>{isAsked ? 'ON' : 'OFF'}</PaperText>
        </PaperText>
      ) : null}
    </>
  );

  // The switch gets its value from the flow and `isLoading`, not from the tap, so `onToggle` has
  // to bring about the change.
  if (onToggle) {
    return (
      <View style={containerStyles} testID={_BUTTON}>
        {signs}
        <PaperSwitch
          value={isAsked || isLoading}
          disabled={isLoading}
          onValueChange={onToggle}
          color={Colors.BLUE._THREE}
          accessibilityLabel="Client authentication"
          style={styles.switch}
          testID={_SWITCH}
        />
      </View>
    );
  }
  // The label names the state because without `hasText` the button contains only an icon.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Client authentication is ${isAsked ? 'on' : 'off'}`}
      onPress={() =>
        void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.Client2FATogglePager}, {flowId})
      }
      style={containerStyles}
      testID={_BUTTON}
    >
      {signs}
    </Pressable>
  );
});

/**
 * The automatic margin pushes the switch to the far end. Nothing here sets a row direction, so
 * `containerStyles` has to do it.
 */
const styles = StyleSheet.create({text: {flexShrink: 1}, switch: {marginLeft: 'auto'}});
