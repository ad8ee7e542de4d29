import {runInAction} from 'mobx';
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '@/constants/Colors';
import {hideSnackbarAndroid, type SnackbarRecord} from '@/navigation/snackbar';
import {AnimatedView} from '@/platform/animation';
import {isBottomEdgeFree} from '@/src/app/Components/notices/bottomEdge';
import {snackbarHeight} from '@/src/app/Components/notices/snackbarHeight';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const ABOVE_TABS = 64;

const makeWay = (height: number) => runInAction(() => snackbarHeight.set(height));

/** With `isAboveSheets` it is at the top while a sheet or an alert has its buttons at the bottom. */
export const Snackbar = observer(function Snackbar({record}: {record: SnackbarRecord}) {
  const {text, background, isAboveSheets, action} = record;
  const {top, bottom} = useSafeAreaInsets();
  const isLow = !isAboveSheets || isBottomEdgeFree();
  const press = () => {
    hideSnackbarAndroid();
    action?.handler();
  };

  useOnMount(() => () => makeWay(0));

  return (
    <View style={[styles.screen, isLow ? [styles.low, {paddingBottom: ABOVE_TABS + bottom}] : {paddingTop: top + 8}]}>
      <AnimatedView
        accessibilityLiveRegion="polite"
        animation={isLow ? 'fadeInUp' : 'slideInDown'}
        duration={300}
        onLayout={({nativeEvent}) => makeWay(nativeEvent.layout.height)}
        style={[styles.bar, {backgroundColor: background}, !action && styles.passive]}
      >
        <PaperText style={[Typography.body16, styles.text]}>{text?.trim()}</PaperText>
        {action ? (
          <Pressable
            accessibilityRole="button"
            onPress={press}
            style={({pressed}) => [styles.action, pressed && styles.pressed]}
          >
            <PaperText style={Typography.title14}>{action.label ?? 'VIEW'}</PaperText>
          </Pressable>
        ) : null}
      </AnimatedView>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, padding: 8, pointerEvents: 'box-none'},
  low: {justifyContent: 'flex-end'},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 8,
    gap: 12,
    borderRadius: 8,
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
  passive: {pointerEvents: 'none'}, // taps go to the content below
  text: {flex: 1, color: Colors.WHITE._ONE},
  action: {
    minWidth: 56,
    height: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {opacity: 0.6},
});
