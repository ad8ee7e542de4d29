/*
 * Lies over the login page and reacts to two flags from its parent. While a login runs, an
 * invisible shield takes the taps, and once it is accepted a coloured cover with the brand loader
 * fades in and takes over.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Navigation} from '@/navigation/Navigation';
import {AnimatedView} from '@/platform/animation';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';

interface LoginLoaderProps {
  componentId: string;
  isLoginInProgress: boolean;
  isLoginAccepted: boolean;
}

const FADE_MS = 200;

/** Blocks all taps during a login. When the server has accepted it, also covers the form and its top bar. */
export function LoginLoader({componentId, isLoginInProgress, isLoginAccepted}: LoginLoaderProps) {
  useEffect(() => {
    // The bar is hidden and the content drawn behind it in one step, so that the cover reaches the
    // top edge. Both are restored if isLoginAccepted turns false again.
    void Navigation.mergeOptions(componentId, {
      topBar: {visible: !isLoginAccepted, drawBehind: isLoginAccepted},
    });
  }, [componentId, isLoginAccepted]);

  // The cover stays mounted so that it can fade both ways, and lets touches through unless the
  // login is accepted. The loader inside is mounted only while it is needed.
  return (
    <>
      {isLoginInProgress && !isLoginAccepted ? <View style={[StyleSheet.absoluteFill, styles.shield]} /> : null}
      <AnimatedView
        animation={isLoginAccepted ? 'fadeIn' : 'fadeOut'}
        duration={FADE_MS}
        style={[StyleSheet.absoluteFill, {zIndex: isLoginAccepted ? 1 : -1}]}
        pointerEvents={isLoginAccepted ? 'auto' : 'none'}
      >
        <View style={styles.cover}>{isLoginAccepted && <NewBrandLoader isOnYellow />}</View>
      </AnimatedView>
    </>
  );
}

const styles = StyleSheet.create({
  shield: {zIndex: 1},
  cover: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.SPLASH._RELEASE},
});
