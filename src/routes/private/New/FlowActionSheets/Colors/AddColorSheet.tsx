/*
 * Lets the member mix a color by hex code or with sliders for hue, saturation and lightness. The
 * hex digits are the main state: both ways of editing end in `show`, which stores them and reports
 * valid colors through `onTry`. The slider positions are derived from the digits, except while the
 * last slider shade still gives the same color. Saving and cancelling both end in `onClosed`,
 * which puts the first color back unless the color was saved.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {StringUtils} from '@/core/StringUtil';
import {colorOf, digitsOf, type Shade, shadeOf} from '@/src/app/Components/colors/hexColor';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {Slider} from '@/src/app/Components/fields/Slider';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ColorSheetHeader} from './ColorSheetHeader';
import {ColorTrack, RAINBOW} from './ColorTrack';

const PARTS = [
  {label: 'Hue', part: 'hue', most: 360, colorsAround: () => RAINBOW},
  {
    label: 'Saturation',
    part: 'saturation',
    most: 100,
    // The track runs from grey to the full color at the current hue and lightness, so it shows
    // what each position of the slider would give.
    colorsAround: (shade: Shade) => [colorOf({...shade, saturation: 0}), colorOf({...shade, saturation: 100})] as const,
  },
  {
    label: 'Lightness',
    part: 'lightness',
    most: 100,
    // Three stops are needed, because black and white alone would give a grey track; the hue shows
    // most clearly at a lightness of 50.
    colorsAround: (shade: Shade) => ['#000', colorOf({...shade, lightness: 50}), '#FFF'] as const,
  },
] as const;

interface AddColorSheetProps {
  title?: string;
  saveText?: string;
  color: string;
  testID?: string;
  /**
   * Called with each color while the member mixes it, and with the first color again if the sheet closes without
   * saving. With this callback, the screen behind the sheet isn't darkened, so the member sees the color there.
   */
  onTry?(color: string): void;
  onSave(color: string): void;
  onClose(): void;
}

export function AddColorSheet({
  title = 'Add custom color',
  saveText = 'SAVE',
  color,
  testID,
  onTry,
  onSave,
  onClose,
}: AddColorSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Kept from the first render, since the parent may pass each tried color back as `color`.
  // Reading the prop on closing could then restore a tried color instead of the first one.
  const [before] = useState(color);
  // A ref, so that `onClosed` sees the new value even if the sheet closes before another render.
  const isSaved = useRef(false);
  // Holds the text without "#", and may be incomplete while the member types; `mixed` is therefore
  // not always a valid color.
  const [digits, setDigits] = useState(digitsOf(color));
  // While a slider is held, the sheet's pan gesture is off, so the drag can't move the sheet as
  // well.
  const [isHeld, setHeld] = useState(false);
  const mixed = `#${digits}`;
  // Grey has no hue. Without this state, the hue slider would jump away when the color becomes grey.
  const [put, setPut] = useState(() => shadeOf(color));
  // After typing, the color no longer matches `put`, so the sliders follow the text. After a
  // slider move it matches, and the exact position is kept: with a saturation of 0, a hue of 200
  // survives although the hex code can't express it.
  const shade = colorOf(put) === mixed.toUpperCase() ? put : shadeOf(mixed);

  const show = (text: string) => {
    const next = digitsOf(text);
    setDigits(next);
    if (StringUtils.isValidHex(`#${next}`)) onTry?.(`#${next}`);
  };
  // Starts from `shade` rather than `put`, so a drag after typing continues from the typed color.
  const mix = (changes: Partial<Shade>) => {
    const next = {...shade, ...changes};
    setPut(next);
    show(colorOf(next));
  };
  const save = () => {
    // Must be set before `close`, or `onClosed` would try the first color again over the saved
    // one.
    isSaved.current = true;
    onSave(mixed);
    close();
  };
  const onClosed = () => {
    if (!isSaved.current) onTry?.(before);
    onClose();
  };

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      accessibilityLabel={title}
      panGestureEnabled={!isHeld}
      keyboardShouldPersistTaps="always"
      backdropComponent={onTry ? View : undefined}
      backdropPressBehavior={onTry ? 'none' : undefined}
      onClose={onClosed}
    >
      <ColorSheetHeader
        title={title}
        saveText={saveText}
        canSave={StringUtils.isValidHex(mixed)}
        onCancel={close}
        onSave={save}
      />
      <View style={styles.body} testID={testID}>
        <View style={[styles.preview, StringUtils.isValidHex(mixed) && {backgroundColor: mixed}]} />
        <PresetTextInput
          label="Hex code"
          value={mixed}
          onChangeText={show}
          autoCapitalize="characters"
          autoCorrect={false}
          spellCheck={false}
          disableErrorView
        />
        {PARTS.map(({label, part, most, colorsAround}) => (
          <View key={part}>
            <PaperText style={Typography.body14}>{label}</PaperText>
            <Slider
              accessibilityLabel={label}
              value={shade[part]}
              minValue={0}
              maxValue={most}
              track={<ColorTrack colors={colorsAround(shade)} />}
              onHold={() => setHeld(true)}
              onChange={value => mix({[part]: value})}
              onRelease={() => setHeld(false)}
            />
          </View>
        ))}
      </View>
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {padding: 14, paddingBottom: 34, gap: 8},
  preview: {height: 100, borderRadius: 6, borderWidth: 1, borderColor: Colors.GREY._ONE},
});
