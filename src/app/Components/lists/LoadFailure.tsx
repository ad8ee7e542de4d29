/*
 * Shows in a single row that loading has failed, next to a button for another attempt. The row
 * doesn't track the attempt, so the parent decides when it appears and goes away.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface LoadFailureProps {
  /**
   * The default speaks of projects, so a list of anything else needs its own text.
   */
  text?: string;
  onRetry(): void;
}

/**
 * The polite live region lets screen readers announce the text without moving the focus, once they
 * have finished what they are saying.
 */
export const LoadFailure = ({text = 'Projects could not be loaded', onRetry}: LoadFailureProps) => (
  <View accessibilityLiveRegion="polite" style={styles.row}>
    <PaperText style={[Typography.body14, styles.text]}>{text}</PaperText>
    <Pressable
      accessibilityRole="button"
      onPress={onRetry}
      style={({pressed}) => [styles.button, pressed && styles.pressed]}
    >
      <PaperText style={[Typography.title14, styles.retry]}>TRY AGAIN</PaperText>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 14},
  text: {color: Colors.GREY._TWO},
  button: {height: 44, justifyContent: 'center'},
  pressed: {opacity: 0.6},
  retry: {fontWeight: '500', letterSpacing: 0.3, color: Colors.BLUE._THREE},
});
