/*
 * Shows the settings of an image block, one tab at a time, above a row of tabs. The chosen tab is
 * local state, so a newly mounted sheet starts with General. Values are read from the reported
 * block, and each edit goes out through `sendChange`; nothing is written to `block` here.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import type {Changes} from '@/bridge/pendingChanges';
import {sendChange} from '@/bridge/sendChange';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {OptionTabs} from '../../Controls/OptionTabs';
import {SliderProps} from '../../Controls/SliderProps';
import type {ImageSettingsProps} from './InvoiceServiceImageBlock';
import {radiusChange, radiusOf, sizeOf} from './imageLook';
import {ReplaceAndCrop} from './ReplaceAndCrop';

/**
 * The keys identify the tabs, and their order is the order on screen. A new key also needs a case
 * in `ImageBlockInnerView`.
 */
const ImageBlockViewState = {
  General: {text: 'General', img: 'image'},
  Resize: {text: 'Resize', img: 'resize'},
  Radius: {text: 'Radius', img: 'radius'},
  Opacity: {text: 'Opacity', img: 'opacity'},
  Alignment: {text: 'Alignment', img: 'alignment'},
} as const;
type ImageTab = keyof typeof ImageBlockViewState;

/**
 * The cast is needed because `Object.keys` is typed as returning plain strings.
 */
const tabs = Object.keys(ImageBlockViewState) as ImageTab[];
/**
 * Pairs of the label on screen and the value that is sent as `styles.alignment`.
 */
const alignments = [
  ['Left', 'left'],
  ['Center', 'center'],
  ['Right', 'right'],
] as const;

export function ImageBlock(props: ImageSettingsProps) {
  const [current, setCurrent] = useState<ImageTab>('General');
  return (
    <>
      <View style={styles.settings}>
        <ImageBlockInnerView {...props} tab={current} />
      </View>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {tabs.map(tab => (
          <BottomButtonWithText key={tab} tab={tab} isCurrent={tab === current} onPress={() => setCurrent(tab)} />
        ))}
      </View>
    </>
  );
}

/**
 * Takes `tab` out of the props, so that the rest can be handed to `ReplaceAndCrop` unchanged.
 */
function ImageBlockInnerView({tab, ...props}: ImageSettingsProps & {tab: ImageTab}) {
  const {block} = props;
  // The keys of `changes` are dotted paths into the block, such as `image.resize_ratio`, so one
  // field can change without sending the whole image.
  const change = (changes: Changes) => sendChange(block, changes);

  switch (tab) {
    case 'General':
      return <ReplaceAndCrop {...props} />;
    case 'Resize':
      // The three sliders take the same place in the tree. The key makes React mount a new one for
      // each tab; otherwise a slider would carry its state over to the next setting. The slider
      // works in percent and the block holds a ratio: 0.5 is shown as 50, and saving 75 sends
      // 0.75.
      return (
        <SliderProps
          key={tab}
          text="Size"
          value={sizeOf(block.image)}
          save={size => change({'image.resize_ratio': size / 100})}
        />
      );
    case 'Radius':
      // Saves two fields at once, because the radius also decides the crop: 100 sends the circle
      // ratio, and 40 sends the one-on-one ratio.
      return (
        <SliderProps key={tab} text="Radius" value={radiusOf(block)} save={radius => change(radiusChange(radius))} />
      );
    case 'Opacity':
      // Opacity is sent as the slider gives it, without the division by 100 that the size needs. A
      // block without styles passes undefined as the value.
      return (
        <SliderProps
          key={tab}
          text="Opacity"
          value={block.styles?.opacity}
          save={opacity => change({'styles.opacity': opacity})}
        />
      );
    case 'Alignment':
      return (
        <OptionTabs
          label="Alignment"
          options={alignments}
          value={block.styles?.alignment}
          onChange={alignment => change({'styles.alignment': alignment})}
        />
      );
  }
}

interface BottomButtonWithTextProps {
  tab: ImageTab;
  isCurrent: boolean;
  onPress(): void;
}

function BottomButtonWithText({tab, isCurrent, onPress}: BottomButtonWithTextProps) {
  // One colour serves both the icon and the text, so they change together when the tab is chosen.
  const {text, img} = ImageBlockViewState[tab];
  const color = isCurrent ? Colors.BLUE._THREE : Colors.GREY._TWO;
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isCurrent}
      onPress={onPress}
      style={({pressed}) => [styles.tab, isCurrent && styles.current, pressed && styles.pressed]}
    >
      <Icon name={img} color={color} />
      <PaperText numberOfLines={1} style={[isCurrent ? Typography.emphasis12 : Typography.caption12, {color}]}>
        {text}
      </PaperText>
    </Pressable>
  );
}

/**
 * The fixed height of `settings` keeps the tabs in place when the content above them changes.
 */
const styles = StyleSheet.create({
  settings: {height: 143, justifyContent: 'center'},
  tabs: {flexDirection: 'row', justifyContent: 'space-between', paddingBottom: 14},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, height: 56, borderRadius: 6},
  current: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  pressed: {opacity: 0.6},
});
