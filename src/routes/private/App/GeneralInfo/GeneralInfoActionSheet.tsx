/*
 * Shows a sheet with an optional title above either a plain text or a component supplied by the
 * caller. It has no button of its own: the sheet reports that it was closed, and `onClosed` then
 * removes the overlay and tells the caller.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface GeneralInfoProps {
  componentId: string;
  data: {
    title?: string;
    text?: string;
    /** Replaces `text`, for example when the text contains links. */
    textComponent?: ReactNode;
    onClose?(componentId: string): void;
  };
}

export function GeneralInfoActionSheet({componentId, data}: GeneralInfoProps) {
  const {title, text, textComponent, onClose} = data;
  const {actionSheetRef} = useUltraActionSheet();
  // The overlay's dismissal is requested before the caller's `onClose` runs, so anything the
  // caller opens there comes after that request.
  const onClosed = () => {
    NavigationAdapter.dismissOverlay(componentId);
    onClose?.(componentId);
  };

  // An empty title leaves the header out. `textComponent` gives way to `text` only when it is null
  // or undefined.
  return (
    <UltraActionSheet actionSheetRef={actionSheetRef} onClose={onClosed}>
      <View style={styles.body}>
        {title ? <Header>{title}</Header> : null}
        {textComponent ?? <PaperText style={[Typography.body18, styles.text]}>{text}</PaperText>}
      </View>
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {paddingTop: 8, paddingHorizontal: 14, paddingBottom: SCREEN._IS_IPHONE_X ? 34 : 14},
  text: {color: Colors.BLACK._TWO},
});
