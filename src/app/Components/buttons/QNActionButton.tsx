import type {ReactNode} from 'react';
import {Pressable, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {QNPlainText} from '@/src/app/Components/texts/QNPlainText';
import {BTN_OPACITY, buttonStyles, PRESSED_BTN_OPACITY} from './actionButton/buttonStyles';
import {capitalize} from './actionButton/capitalize';
import {type ButtonTheme, getStylesByTheme} from './actionButton/getStylesByTheme';

export interface QNActionButtonProps {
  text?: string;
  theme?: ButtonTheme;
  /** `medium` is almost half as wide as the row, `large` is as wide as the row. */
  size?: 'medium' | 'large';
  isCapitalized?: boolean;
  disabled?: boolean;
  /** Shows a spinner next to the label and ignores presses. */
  isBusy?: boolean;
  numberOfLines?: number;
  testID?: string;
  CustomLeftElement?: ReactNode;
  CustomRightElement?: ReactNode;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  onPress?(): void;
}

/** In browsers, `Pressable` waits 50 ms for a scroll before it shows that it is pressed. This turns that off. */
const atOnce: object = {delayPressIn: 0};

export function QNActionButton({
  text = '',
  theme = 'primary',
  size = 'medium',
  isCapitalized = true,
  isBusy = false,
  disabled = isBusy,
  numberOfLines,
  testID,
  CustomLeftElement,
  CustomRightElement,
  customContainerStyle,
  customTextStyle,
  onPress,
}: QNActionButtonProps) {
  const themeStyles = getStylesByTheme(theme);

  return (
    <Pressable
      {...atOnce}
      accessibilityRole="button"
      aria-busy={isBusy}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={({pressed}) => [
        {opacity: pressed ? PRESSED_BTN_OPACITY : BTN_OPACITY},
        buttonStyles.baseContainerStyle,
        disabled && buttonStyles.disabledContainer,
        size === 'medium' ? buttonStyles.mediumContainerSize : buttonStyles.largeContainerSize,
        themeStyles.container,
        customContainerStyle,
      ]}
    >
      {isBusy ? <Spinner size={16} color={themeStyles.text.color} /> : CustomLeftElement}
      <QNPlainText
        numberOfLines={numberOfLines}
        style={[buttonStyles.baseTextStyle, themeStyles.text, customTextStyle]}
      >
        {isCapitalized ? capitalize(text) : text}
      </QNPlainText>
      {CustomRightElement}
    </Pressable>
  );
}
