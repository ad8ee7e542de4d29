import type {ComponentProps} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {UltraActionSheet, type UltraActionSheetProps} from '@/src/app/Components/UltraActionSheet';
import {FlowActionSheetHeader} from './FlowActionSheetHeader';

type HeaderProps = ComponentProps<typeof FlowActionSheetHeader>;

interface FlowActionSheetProps extends UltraActionSheetProps {
  title?: string;
  /** The head's actions. */
  callbacks?: Omit<HeaderProps, 'title'>;
  /** Of the body, which keeps 15 points free at both sides. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A sheet over a smart file, which stays in view and takes taps. */
export const FlowActionSheet = ({title, callbacks, containerStyle, children, ...props}: FlowActionSheetProps) => (
  <UltraActionSheet
    withOverlay={false}
    accessibilityLabel={title}
    HeaderComponent={<FlowActionSheetHeader title={title} {...callbacks} />}
    {...props}
  >
    {children ? <View style={[styles.body, containerStyle]}>{children}</View> : null}
  </UltraActionSheet>
);

const styles = StyleSheet.create({
  body: {paddingHorizontal: 15},
});
