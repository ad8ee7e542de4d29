/*
 * Shows that a screen has failed, with a button to try again and, if there is a way back, one to
 * leave. The same markup serves a full page and a sheet: `isSheet` adds styles that move the panel
 * to the bottom, over a dimmed background. What the buttons do is up to the caller.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {FailureProps} from '@/platform/navigation/types';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {BottomInset} from '@/src/app/Components/screens/BottomInset';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';

/**
 * Without `onBack` the second button is left out. Only the sheet ends in a `BottomInset`, because
 * its panel touches the lower edge, while that of a page is centered.
 */
export const ScreenFailure = ({isSheet, onRetry, onBack}: FailureProps) => (
  <View style={[styles.place, isSheet && styles.dimmed]}>
    <View accessibilityRole="alert" accessibilityLiveRegion="assertive" style={[styles.panel, isSheet && styles.sheet]}>
      <SvgImage source={unplugged} width={220} height={168} />
      <PaperText style={[Typography.title20, styles.text]}>Something went wrong.</PaperText>
      <QNActionButton text="Try again" size="large" onPress={onRetry} />
      {onBack ? <QNActionButton text="Go back" size="large" theme="secondary" onPress={onBack} /> : null}
      {isSheet ? <BottomInset /> : null}
    </View>
  </View>
);

/**
 * `dimmed` and `sheet` follow `place` and `panel` in the style arrays, so their values win where
 * both set the same property.
 */
const styles = StyleSheet.create({
  place: {flex: 1, justifyContent: 'center', backgroundColor: Colors.WHITE._THREE},
  dimmed: {justifyContent: 'flex-end', backgroundColor: Colors.BLACK._ONE_OPACITY_2},
  panel: {alignItems: 'center', gap: 12, padding: 14},
  sheet: {paddingTop: 24, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: Colors.WHITE._ONE},
  text: {marginTop: 4, marginBottom: 12, textAlign: 'center'},
});
