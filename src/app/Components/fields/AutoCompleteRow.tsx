/*
 * Renders one suggestion as a pressable row, with a spinner after the content while `isLoading` is
 * set. The row can still be pressed while it is loading.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {QNText} from '@/src/app/Components/texts/QNText';

interface AutoCompleteRowProps {
  description: string;
  isLoading?: boolean;
  style: StyleProp<ViewStyle>;
  descriptionStyle: StyleProp<TextStyle>;
  loaderStyle: StyleProp<ViewStyle>;
  onPress(): void;
  /** Shown instead of the description. */
  children?: ReactNode;
}

/**
 * The description is used if `children` is null or undefined. Other empty children, such as
 * `false`, replace it and leave the row blank.
 */
export const AutoCompleteRow = ({description, children, onPress, ...props}: AutoCompleteRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, props.style, pressed && styles.pressed]}
  >
    {children ?? (
      <QNText numberOfLines={1} style={[styles.description, props.descriptionStyle]}>
        {description}
      </QNText>
    )}
    {props.isLoading ? (
      <View style={props.loaderStyle}>
        <Spinner size={14} />
      </View>
    ) : null}
  </Pressable>
);

/**
 * The description takes up the free width, which pushes the spinner to the end of the row. Custom
 * children have to do this themselves. The height is a minimum, so taller children make the row
 * grow.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minWidth: SCREEN._WIDTH, minHeight: 44, paddingHorizontal: 14},
  pressed: {opacity: 0.6},
  description: {flex: 1, fontSize: 16, lineHeight: 22, color: Colors.BLACK._TWO},
});
