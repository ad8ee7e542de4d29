/*
 * Draws a button that shows whether a flow requires client authentication, as a closed or an open
 * lock, with a sentence beside it on request. The setting is read from `FlowController` during
 * render, and `observer` draws the button again when a MobX observable read there changes. A press
 * changes nothing here: it opens an action sheet, which gets only the id of the flow.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, type StyleProp, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FlowController} from '@/model/controllers/FlowController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {Drawing} from '@/platform/drawing';
import {Icon} from '@/src/app/Components/pictures/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import open from '@/src/assets/letterIcons/lock-open.svg';

interface FlowClient2FAIndicatorProps {
  flowId: string;
  containerStyles?: StyleProp<ViewStyle>;
  /** Says it in words, too. */
  hasText?: boolean;
}

/** Whether clients have to prove who they are before they see the file. */
export const FlowClient2FAIndicator = observer(function FlowClient2FAIndicator(props: FlowClient2FAIndicatorProps) {
  const {flowId, containerStyles, hasText = false} = props;
  // A flow that isn't found, or has no configuration, counts as off: the chain gives `undefined`,
  // which `!!` turns into false.
  const isAsked = !!FlowController.getFlowWithId(flowId)?.configuration?.requireAuthentication;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Client authentication is ${isAsked ? 'on' : 'off'}`}
      onPress={() =>
        void ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.Client2FATogglePager}, {flowId})
      }
      style={containerStyles}
    >
      {isAsked ? (
        <Icon name="lock" color={Colors.GREY._TWO} />
      ) : (
        <Drawing source={open} width={24} color={Colors.GREY._TWO} />
      )}
      {hasText ? (
        <PaperText style={Typography.body14}>{`Client authentication is turned ${isAsked ? 'ON' : 'OFF'}`}</PaperText>
      ) : null}
    </Pressable>
  );
});
