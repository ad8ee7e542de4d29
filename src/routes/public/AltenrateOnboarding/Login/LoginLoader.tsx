import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Navigation} from '@/navigation/Navigation';
import {AnimatedView} from '@/platform/animation';
import {NewBrandLoader} from '@/src/app/Components/NewBrandLoader';

const FADE_MS = 200;

/** Covers the form, its bar and every touch while a login runs. */
export function LoginLoader({componentId, isLoginInProgress}: {componentId: string; isLoginInProgress: boolean}) {
  useEffect(() => {
    void Navigation.mergeOptions(componentId, {
      topBar: {visible: !isLoginInProgress, drawBehind: isLoginInProgress},
    });
  }, [componentId, isLoginInProgress]);

  return (
    <AnimatedView
      animation={isLoginInProgress ? 'fadeIn' : 'fadeOut'}
      duration={FADE_MS}
      style={[StyleSheet.absoluteFill, {zIndex: isLoginInProgress ? 1 : -1}]}
      pointerEvents={isLoginInProgress ? 'auto' : 'none'}
    >
      <View style={styles.cover}>{isLoginInProgress && <NewBrandLoader />}</View>
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  cover: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.SPLASH._RELEASE},
});
