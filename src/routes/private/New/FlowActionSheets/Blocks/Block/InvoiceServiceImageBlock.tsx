import {StyleSheet, View} from 'react-native';
import type {ReportedBlock} from '@/bridge/PageReports';
import {SliderProps} from '../../Controls/SliderProps';
import {changeImage, radiusChange, radiusOf} from './changeImage';
import {ReplaceAndCrop} from './ReplaceAndCrop';

export interface ImageSettingsProps {
  flowId: string;
  block: ReportedBlock;
  /** Opens the photo library. */
  onChoseImage(): void;
}

/** The picture of an invoice's item. */
export const InvoiceServiceImageBlock = ({flowId, block, onChoseImage}: ImageSettingsProps) => (
  <View style={styles.area}>
    <ReplaceAndCrop flowId={flowId} block={block} onChoseImage={onChoseImage} />
    <SliderProps
      text="Radius"
      value={radiusOf(block)}
      save={radius => changeImage(flowId, block, radiusChange(radius))}
    />
  </View>
);

const styles = StyleSheet.create({area: {minHeight: 200, paddingTop: 16, gap: 24}});
