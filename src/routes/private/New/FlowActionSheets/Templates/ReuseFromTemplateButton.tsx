import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';
import {showError} from '../Messages/showError';

const refusals = {
  invoice: {
    title: 'Sorry, you can’t replace this invoice',
    text: 'You can edit this invoice, but you can’t replace it once it’s sent or contains paid payments.',
  },
  contract: {
    title: 'Sorry, you can’t replace this contract',
    text: 'A signed contract can be edited, but not replaced. You can copy the content of another contract into this contract block.',
  },
};

interface ReuseFromTemplateButtonProps {
  type: keyof typeof refusals;
  children: string;
  /** The block must stay as it is: a press says why. */
  disabled?: boolean;
  onPress(): void;
}

/** Leads to the templates from which a block can be filled. */
export const ReuseFromTemplateButton = ({type, children, disabled, onPress}: ReuseFromTemplateButtonProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={disabled ? () => showError(refusals[type]) : onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
  >
    <PaperText style={[Typography.title16, styles.text]}>{children}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44},
  text: {color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
});
