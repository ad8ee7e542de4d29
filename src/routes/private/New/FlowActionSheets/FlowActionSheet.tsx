import {type ComponentProps, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {UltraActionSheet, type UltraActionSheetProps} from '@/src/app/Components/sheets/UltraActionSheet';
import {FlowActionSheetHeader} from './FlowActionSheetHeader';
import {SheetHold} from './SheetHold';

type HeaderProps = ComponentProps<typeof FlowActionSheetHeader>;

interface FlowActionSheetProps extends UltraActionSheetProps {
  title?: string;
  callbacks?: Omit<HeaderProps, 'title'>;
  /** The style of the body, which has 15 points of padding on both sides. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A sheet over a smart file. The file stays visible, and can still be tapped. */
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
