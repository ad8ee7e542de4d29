/*
 * Shows the palette and the member's custom colors in a sheet, and opens a second sheet for adding
 * a color. Tapped colors go straight to the parent through `onSelectColor`, and the parent returns
 * the selection as `selectedColor`, so no selection is kept here. The custom colors live in
 * `FlowController`; the state holds what was last read from it and has to be read again after each
 * save.
 */
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FlowController} from '@/model/controllers/FlowController';
import {Icon} from '@/src/app/Components/images/Icon';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {FlowActionSheet} from '../FlowActionSheet';
import {AddColorSheet} from './AddColorSheet';
import {ColorItem, swatchStyle} from './ColorItem';
import {ColorPalette} from './ColorPalette';

interface ColorPickerActionSheetProps {
  title?: string;
  selectedColor: string;
  /** Called with each color that the member taps. The sheet stays open. */
  onSelectColor(color: string): void;
  onClose(): void;
}

export function ColorPickerActionSheet({
  title = 'Choose color',
  selectedColor,
  onSelectColor,
  onClose,
}: ColorPickerActionSheetProps) {
  // DONE calls `close` from this hook, while the parent's `onClose` is handed to the sheet itself.
  const {actionSheetRef, close} = useUltraActionSheet();
  // The getter is passed without being called, so React runs it for the first render and not on
  // later ones. React calls it as a plain function, so it can't rely on `this`.
  const [customColors, setCustomColors] = useState(FlowController.getFlowCustomColor);
  // `AddColorSheet` is mounted only while this is true, so each opening starts with fresh state
  // and the color selected at that time.
  const [isAdding, setAdding] = useState(false);

  // The order matters: the color is stored before the list is read again, otherwise the row would
  // lack the new color. Saving also selects the color, just like a tap on it.
  const onSave = (color: string) => {
    FlowController.setFlowCustomColor(color);
    setCustomColors(FlowController.getFlowCustomColor());
    onSelectColor(color);
  };

  return (
    <>
      <FlowActionSheet
        actionSheetRef={actionSheetRef}
        title={title}
        callbacks={{onDone: close}}
        containerStyle={styles.body}
        isUsingExternalList
        onClose={onClose}
      >
        <PaperText style={[Typography.body16, styles.text]}>{`Selected color: ${selectedColor}`}</PaperText>
        <ColorPalette value={selectedColor} onValueChange={onSelectColor} />
        <PaperText style={[Typography.title16, styles.text]}>Custom colors</PaperText>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.custom}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Add custom color"
            onPress={() => setAdding(true)}
            style={({pressed}) => [styles.add, pressed && styles.pressed]}
          >
            <Icon name="plus" color={Colors.BLUE._THREE} />
          </Pressable>
          {customColors.map((color, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a color can occur twice, and the order never changes
            <ColorItem key={index} color={color} activeColor={selectedColor} onPress={onSelectColor} />
          ))}
        </ScrollView>
      </FlowActionSheet>
      {isAdding ? <AddColorSheet color={selectedColor} onSave={onSave} onClose={() => setAdding(false)} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 0, paddingBottom: 24},
  text: {marginHorizontal: 15, marginVertical: 8},
  custom: {gap: 12, paddingHorizontal: 15},
  add: {...swatchStyle, backgroundColor: Colors.BLUE._THREE_OPACITY_15},
  pressed: {opacity: 0.6},
});
