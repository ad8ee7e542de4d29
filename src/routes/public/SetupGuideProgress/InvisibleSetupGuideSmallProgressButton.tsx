import {StyleSheet, View} from 'react-native';
import {SetupGuideSmallProgressButton} from './SetupGuideSmallProgressButton';

/** Takes up as much space as the visible button, so that the title doesn't move when that button appears. */
export const InvisibleSetupGuideSmallProgressButton = () => (
  <View aria-hidden style={styles.hidden}>
    <SetupGuideSmallProgressButton disabled />
  </View>
);

const styles = StyleSheet.create({hidden: {opacity: 0, pointerEvents: 'none'}});
