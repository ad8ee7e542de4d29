import {StyleSheet, View} from 'react-native';
import {SetupGuideSmallProgressButton} from './SetupGuideSmallProgressButton';

/** Takes the room of the button, so that the title stays in its place when that appears. */
export const InvisibleSetupGuideSmallProgressButton = () => (
  <View aria-hidden style={styles.hidden}>
    <SetupGuideSmallProgressButton disabled />
  </View>
);

const styles = StyleSheet.create({hidden: {opacity: 0, pointerEvents: 'none'}});
