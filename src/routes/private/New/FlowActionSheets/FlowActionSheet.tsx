import {type ComponentProps, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {UltraActionSheet, type UltraActionSheetProps} from '@/src/app/Components/sheets/UltraActionSheet';
import {FlowActionSheetHeader} from './FlowActionSheetHeader';
import {SheetHold} from './SheetHold';

type HeaderProps = ComponentProps<typeof FlowActionSheetHeader>;

interface FlowActionSheetProps extends UltraActionSheetProps {
  title?: string;
  /** The head's actions. */
  callbacks?: Omit<HeaderProps, 'title'>;
  /** Of the body, which keeps 15 points free at both sides. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A sheet over a smart file, which stays in view and takes taps. */
export function FlowActionSheet({title, callbacks, containerStyle, children, ...props}: FlowActionSheetProps) {
  const [isHeld, setHeld] = useState(false);
  return (
    <UltraActionSheet
      withOverlay={false}
      accessibilityLabel={title}
      HeaderComponent={<FlowActionSheetHeader title={title} {...callbacks} />}
      panGestureEnabled={!isHeld}
      {...props}
    >
      {children ? (
        <View style={[styles.body, containerStyle]}>
          <SheetHold value={setHeld}>{children}</SheetHold>
        </View>
      ) : null}
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 15},
});
