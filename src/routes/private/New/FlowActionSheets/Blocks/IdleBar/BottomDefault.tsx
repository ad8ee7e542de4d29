/*
 * Places the idle bar and the round button for adding a block above the bottom edge of the screen.
 * It renders nothing until the builder reports that the page is ready. Pressing the button only
 * changes the view state in the shared builder data, or shows an alert on a payment page.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TestIds} from '@/constants/TestIds';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {showAlert} from '@/platform/dialogs';
import {PlusButton} from '@/src/app/Components/buttons/PlusButton';
import type {BuilderSheetContext} from '../../builderSheet';
import {BuilderIdleStateView} from './BuilderIdleStateView';

const {getSmartFileBuilderData, setSmartFileBuilderData} = SmartFileBuilderBridge;

/**
 * Reads the data at the time of the press, so the check doesn't depend on the last render.
 */
function addBlock(flowId: string) {
  if (getSmartFileBuilderData(flowId).isPaymentPage) {
    return showAlert('Only company info block is allowed within payment page');
  }
  setSmartFileBuilderData(flowId, {viewState: ViewState.AddComposition});
}

type BottomDefaultProps = Pick<BuilderSheetContext, 'flowId' | 'builder' | 'onScreenEvents'>;

/** The floating bar over a file while no block is selected. */
export const BottomDefault = observer(function BottomDefault({flowId, builder, onScreenEvents}: BottomDefaultProps) {
  const {bottom} = useSafeAreaInsets();
  // Has to stay below the hook, because hooks must run in the same order on each render.
  if (!builder.isPageReady) return null;
  return (
    <View style={[styles.row, {bottom: bottom + 12}]}>
      <BuilderIdleStateView builder={builder} onScreenEvents={onScreenEvents} />
      <PlusButton label="Add block" onPress={() => addBlock(flowId)} testID={TestIds.FLOW.CREATE._FAB} />
    </View>
  );
});

/**
 * `wrap-reverse` puts a wrapped item above the first line instead of below it. `box-none` lets
 * touches in the gaps reach the file underneath, while the bar and the button still get theirs.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 12,
    right: 12,
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    pointerEvents: 'box-none',
  },
});
