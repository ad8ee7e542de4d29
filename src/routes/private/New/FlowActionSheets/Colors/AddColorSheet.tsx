import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {PresetTextInput} from '@/src/app/Components/PresetTextInput';
import {Slider} from '@/src/app/Components/Slider';
import {Typography} from '@/src/app/Components/Typography';
import {UltraActionSheet} from '@/src/app/Components/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/useUltraActionSheet';
import {TopButton} from '../Controls/TopButton';
import {digitsOf, isColor, partOf, withPart} from './hexColor';

const PARTS = ['Red', 'Green', 'Blue'];

interface AddColorSheetProps {
  title?: string;
  saveText?: string;
  /** It begins with the colour that is chosen now. */
  color: string;
  onSave(color: string): void;
  onClose(): void;
}

/** Mixes a colour, or takes its code. */
export function AddColorSheet({
  title = 'Add custom color',
  saveText = 'SAVE',
  color,
  onSave,
  onClose,
}: AddColorSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const [digits, setDigits] = useState(digitsOf(color));
  const [isHeld, setHeld] = useState(false);
  const mixed = `#${digits}`;
  const save = () => {
    onSave(mixed);
    close();
  };

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      accessibilityLabel={title}
      panGestureEnabled={!isHeld}
      keyboardShouldPersistTaps="always"
      onClose={onClose}
    >
      <View style={styles.header}>
        <TopButton onPress={close}>CANCEL</TopButton>
        <PaperText accessibilityRole="header" style={Typography.title18}>
          {title}
        </PaperText>
        <TopButton disabled={!isColor(mixed)} onPress={save}>
          {saveText}
        </TopButton>
      </View>
      <View style={styles.body}>
        <View style={[styles.preview, isColor(mixed) && {backgroundColor: mixed}]} />
        <PresetTextInput
          label="Color code"
          value={mixed}
          onChangeText={text => setDigits(digitsOf(text))}
          autoCapitalize="characters"
          autoCorrect={false}
          spellCheck={false}
          disableErrorView
        />
        {PARTS.map((part, index) => (
          <View key={part}>
            <PaperText style={Typography.body14}>{part}</PaperText>
            <Slider
              accessibilityLabel={part}
              value={partOf(digits, index)}
              minValue={0}
              maxValue={255}
              onHold={() => setHeld(true)}
              onChange={value => setDigits(current => withPart(current, index, value))}
              onRelease={() => setHeld(false)}
            />
          </View>
        ))}
      </View>
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    marginHorizontal: 14,
  },
  body: {padding: 14, paddingBottom: 34, gap: 8},
  preview: {height: 100, borderRadius: 6, borderWidth: 1, borderColor: Colors.GREY._ONE},
});
