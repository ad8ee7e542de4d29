import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import type {SmartFileScreenData} from '@/controllers/SmartFiles/SmartFileScreenData';
import {Icon} from '@/src/app/Components/Icon';
import {useAndroidBackButton} from '@/src/app/Components/useAndroidBackButton';
import {useLatestCallback} from '@/src/app/Components/useLatestCallback';
import {FlowTitleView} from '@/src/routes/public/TopBar/FlowTitleView';
import type {FlowScreen} from './useFlowViewScreenViewController';
import {useIsSlow} from './useIsSlow';
import type {SmartFileBuilder} from './useSmartFileBuilderViewController';

interface FlowTitleContainerProps {
  data: SmartFileScreenData;
  screen: FlowScreen;
  builder: SmartFileBuilder;
}

/** The way out of a smart file, and its name. */
export const FlowTitleContainer = observer(function FlowTitleContainer({
  data,
  screen,
  builder,
}: FlowTitleContainerProps) {
  const {top} = useSafeAreaInsets();
  const isSlow = useIsSlow(screen.status === 'loading');
  const flow = screen.getFlow();
  const isCross = data.isModal && (!builder.builder.isForceEdit || screen.isEdit);

  const {closeWrapper} = builder.event;
  const onBack = useLatestCallback(() => {
    closeWrapper();
    return true;
  });
  useAndroidBackButton(onBack);

  return (
    <View style={[styles.bar, {paddingTop: top, height: SCREEN._NAV_BAR_HEIGHT + top}]}>
      {screen.status !== 'loading' || isSlow ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isCross ? 'Close' : 'Back'}
          onPress={closeWrapper}
          style={({pressed}) => [styles.close, pressed && styles.pressed]}
          testID={TestIds.FLOW.BUILDER._EXIT_FLOW}
        >
          <Icon name={isCross ? 'close' : 'back'} color={Colors.GREY._TWO} />
        </Pressable>
      ) : null}
      {flow && screen.status !== 'loading' ? (
        <FlowTitleView
          getFlow={() => flow}
          eventName={screen.workspace?.eventName ?? ''}
          defaultTitle={!data.hideAttachButton}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 1px 0 ${Colors.BLACK.SHADOW._FIVE}`,
    zIndex: 1,
  },
  close: {padding: 10, marginLeft: 8, marginRight: 6},
  pressed: {opacity: 0.6},
});
