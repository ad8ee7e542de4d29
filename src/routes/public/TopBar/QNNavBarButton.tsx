/*
 * Draws a small filled button in a taller touchable area. While it's pressed, the fill changes to
 * the underlay colour; Pressable's render function supplies the pressed state, so the component
 * keeps none.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface QNNavBarButtonProps {
  buttonText: string;
  onPress(): void;
  /**
   * The fill while the button is pressed, when button and text are drawn at an opacity of 0.6.
   */
  underlayColor?: string;
  backgroundColor?: string;
  testID?: string;
}

/** The button for a screen's main action, at the right of its top bar. */
export const QNNavBarButton = ({
  buttonText,
  onPress,
  underlayColor = Colors._QUILLNEST,
  backgroundColor = Colors.BLUE._THREE,
  testID,
}: QNNavBarButtonProps) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.area} testID={testID}>
    {({pressed}) => (
      <View style={[styles.button, pressed ? {backgroundColor: underlayColor, opacity: 0.6} : {backgroundColor}]}>
        <PaperText style={styles.text}>{buttonText}</PaperText>
      </View>
    )}
  </Pressable>
);

/**
 * The area is 44 high and the button 30, so taps up to 7 above or below it count.
 */
const styles = StyleSheet.create({
  area: {height: 44, justifyContent: 'center', paddingHorizontal: 8},
  button: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 2,
    boxShadow: `0 2px 4px ${Colors.BLACK.SHADOW._FIVE}`,
  },
  text: {fontSize: 14, lineHeight: 17, fontWeight: 'bold', textAlign: 'center', color: Colors.WHITE._ONE},
});
