import {runInAction} from 'mobx';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {hideSnackbarAndroid, type SnackbarRecord} from '@/navigation/snackbar';
import {AnimatedView} from '@/platform/animation';
import {snackbarHeight} from '@/src/app/Components/notices/snackbarHeight';
import {LowerEdge} from '@/src/app/Components/screens/LowerEdge';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const makeWay = (height: number) => runInAction(() => snackbarHeight.set(height));

/** A message at the bottom, above the tabs. */
export function Snackbar({record: {text, background, action}}: {record: SnackbarRecord}) {
  const press = () => {
    hideSnackbarAndroid();
    action?.handler();
  };

  useOnMount(() => () => makeWay(0));

  return (
    <View style={styles.screen}>
      <AnimatedView
        accessibilityLiveRegion="polite"
        animation="fadeInUp"
        duration={300}
        onLayout={({nativeEvent}) => makeWay(nativeEvent.layout.height)}
        style={[styles.bar, {backgroundColor: background}]}
      >
        <PaperText style={[Typography.body16, styles.text]}>{text}</PaperText>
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
      <LowerEdge />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end', padding: 8, paddingBottom: 64, pointerEvents: 'box-none'},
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
