/*
 * Shows the settings for the picture of an invoice item: replacing, cropping and the corner
 * radius, all at once instead of in tabs.
 */
import {StyleSheet, View} from 'react-native';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {SliderProps} from '../../Controls/SliderProps';
import {radiusChange, radiusOf} from './imageLook';
import {ReplaceAndCrop} from './ReplaceAndCrop';

/**
 * Shared by both image settings components, which lets `BlockActionSheet` choose either one and
 * render it with the same props.
 */
export interface ImageSettingsProps {
  block: ReportedBlock;
  /** Opens the photo library. */
  onChoseImage(): void;
}

/**
 * Uses the same radius helpers as `ImageBlock`, so 100 makes a circle here too.
 */
export const InvoiceServiceImageBlock = ({block, onChoseImage}: ImageSettingsProps) => (
  <View style={styles.area}>
    <ReplaceAndCrop block={block} onChoseImage={onChoseImage} />
    <SliderProps text="Radius" value={radiusOf(block)} save={radius => sendChange(block, radiusChange(radius))} />
  </View>
);

const styles = StyleSheet.create({area: {minHeight: 200, paddingTop: 16, gap: 24}});
