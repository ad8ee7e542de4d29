/*
 * Draws a link-coloured text that works as a button, with a touch area at least 44 high and a fade
 * while it is pressed.
 */
import {Pressable} from 'react-native';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {expirationStyles as styles} from './expirationStyles';

export const TextButton = ({text, onPress, testID}: {text: string; onPress(): void; testID?: string}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.textButton, pressed && styles.pressed]}
    testID={testID}
  >
    <PaperText style={[Typography.subtitle16, styles.link]}>{text}</PaperText>
  </Pressable>
);
