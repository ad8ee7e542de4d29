/*
 * Draws a panel at the bottom of its container, with a toolbar above a row of wheels.
 * `usePickerAny` supplies the picked values, the slide animation and the handlers, and this
 * component only turns them into views. `wheelsOf` derives the items of each wheel from the data
 * and the picked values. When a wheel is turned, its index and the chosen place go back to the
 * hook through `turn`.
 */
import type {Ref} from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {AnimatedView, animations} from '@/platform/animation';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type PickerData, type PickerValue, wheelsOf} from './pickerWheels';
import {usePickerAny} from './usePickerAny';
import {Wheel} from './Wheel';

export interface PickerAnyHandle {
  show(): void;
  hide(): void;
  /** Does nothing while the panel is opening or closing. */
  toggle(): void;
  isPickerShow(): boolean;
}

export interface PickerAnyProps {
  ref?: Ref<PickerAnyHandle>;
  pickerData: PickerData;
  /** One value for each wheel. */
  selectedValue: PickerValue | readonly PickerValue[];
  /**
   * Styles the box with the toolbar and the wheels. Without `showMask`, its `height` is also the
   * height of the whole panel.
   */
  style?: ViewStyle;
  pickerTitle?: string;
  pickerTitleStyle?: StyleProp<TextStyle>;
  /** An empty text hides the button. */
  pickerBtnText?: string;
  pickerCancelBtnText?: string;
  /**
   * Applies to both buttons of the toolbar.
   */
  pickerBtnStyle?: StyleProp<TextStyle>;
  pickerToolBarStyle?: StyleProp<ViewStyle>;
  /** A tap outside the panel closes it without a selection. */
  showMask?: boolean;
  /** In milliseconds. */
  showDuration?: number;
  pickerElevation?: number;
  onValueChange?(values: readonly PickerValue[], wheel: number): void;
  onPickerDone?(values: readonly PickerValue[]): void;
  onPickerCancel?(): void;
}

/**
 * Both slides are registered once, when the module loads. They use the same two positions in
 * opposite order, so the panel leaves the way it came.
 */
const below = {translateY: SCREEN._HEIGHT};
const inPlace = {translateY: 0};
animations.set('pickerRising', {from: below, to: inPlace});
animations.set('pickerSinking', {from: inPlace, to: below});

/** A panel with one or more wheels. The values of a wheel may depend on the previous wheel. */
export function PickerAny(props: PickerAnyProps) {
  const {pickerData, style, pickerTitle = '', pickerBtnStyle, showMask, pickerElevation: elevation} = props;
  const {picked, turn, isDrawn, slide, done, cancel} = usePickerAny(props);
  const {width, height} = useWindowDimensions();
  if (!isDrawn) return null; // otherwise the Tab key would reach the panel below the screen

  // Unless `pickerData` is an array, the key of a wheel contains the values picked in the wheels
  // before it. If the first wheel turns from "A" to "B", the key of the second changes from
  // [1,["A"]] to [1,["B"]], so that wheel is mounted anew with its new items. With an array the
  // key stays [1,true], and the wheel survives the turns of the others.
  return (
    <AnimatedView {...slide} style={[styles.panel, {height: showMask ? height : style?.height, elevation}]}>
      {showMask ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={cancel}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View style={[styles.box, {width}, style]}>
        <View style={[styles.bar, props.pickerToolBarStyle]}>
          <BarButton text={props.pickerCancelBtnText ?? 'Cancel'} style={pickerBtnStyle} onPress={cancel} />
          <PaperText
            accessibilityRole="header"
            numberOfLines={1}
            style={[Typography.title16, styles.title, props.pickerTitleStyle]}
          >
            {pickerTitle}
          </PaperText>
          <BarButton text={props.pickerBtnText ?? 'Done'} style={[styles.last, pickerBtnStyle]} onPress={done} />
        </View>
        <View style={styles.wheels}>
          {wheelsOf(pickerData, picked).map(({values, chosen}, wheel) => (
            <Wheel
              key={JSON.stringify([wheel, Array.isArray(pickerData) || picked.slice(0, wheel)])}
              label={wheel ? `${pickerTitle} ${wheel + 1}` : pickerTitle}
              items={values.map(String)}
              chosen={chosen}
              onChoose={place => turn(wheel, place)}
            />
          ))}
        </View>
      </View>
    </AnimatedView>
  );
}

interface BarButtonProps {
  text: string;
  style?: StyleProp<TextStyle>;
  onPress(): void;
}

/**
 * The outer `View` is rendered even without a text. Its minimum width keeps the title from moving
 * to the side when one button is hidden.
 */
const BarButton = ({text, style, onPress}: BarButtonProps) => (
  <View style={styles.side}>
    {text ? (
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <PaperText style={[Typography.title16, styles.action, style]}>{text}</PaperText>
      </Pressable>
    ) : null}
  </View>
);

/**
 * With the mask, the panel is as tall as the window, and `flex-end` keeps the box at its bottom.
 * `box-none` lets touches beside the children of the panel reach the screen behind it.
 */
const styles = StyleSheet.create({
  panel: {position: 'absolute', left: 0, bottom: 0, zIndex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none'},
  box: {backgroundColor: Colors.WHITE._THREE},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._FOUR,
  },
  side: {minWidth: 88, height: 44},
  button: {height: 44, paddingHorizontal: 20, justifyContent: 'center'},
  pressed: {opacity: 0.6},
  action: {color: Colors.BLUE._THREE},
  last: {textAlign: 'right'},
  title: {flex: 1, textAlign: 'center'},
  wheels: {flexDirection: 'row'},
});
