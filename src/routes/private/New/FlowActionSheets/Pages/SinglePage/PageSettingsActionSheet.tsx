/*
 * Lets the member change the background of a page: its color, the opacity of that color, and its
 * image. The opacity is saved right here with changePage, under the dotted key of the same field
 * that the slider reads. Choosing a color or an image happens in other sheets, which the caller
 * opens through the callbacks.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {BackgroundImageControl} from '../../Controls/BackgroundImageControl';
import {ColorPicker} from '../../Controls/ColorPicker';
import {SliderProps} from '../../Controls/SliderProps';
import {colorOf} from '../../colorOf';
import {FlowActionSheet} from '../../FlowActionSheet';
import {changePage} from '../changePage';

interface PageSettingsProps {
  page: ReportedPage;
  onPressPageColorPicker(): void;
  onPressPageImagePicker(): void;
  onClearImageSelection(): void;
  onClose(): void;
}

export function PageSettingsActionSheet({page, onClose, ...group}: PageSettingsProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Wraps a callback that leads to another sheet: the callback runs first, then this sheet closes.
  // Clearing the image isn't wrapped, so the settings stay open after it.
  const leadTo = (lead: () => void) => () => {
    lead();
    close();
  };
  return (
    <FlowActionSheet actionSheetRef={actionSheetRef} title={page.title} callbacks={{onDone: close}} onClose={onClose}>
      <ColorPicker
        label="Page background color"
        selectedColor={colorOf(page)}
        onPress={leadTo(group.onPressPageColorPicker)}
      />
      <SliderProps
        text="Page background color opacity"
        minValue={0}
        value={page.styles?.background_color_opacity}
        save={opacity => changePage(page, {'styles.background_color_opacity': opacity})}
      />
      <BackgroundImageControl
        label="Page background image"
        image={page.background_image}
        onPress={leadTo(group.onPressPageImagePicker)}
        onClear={group.onClearImageSelection}
      />
    </FlowActionSheet>
  );
}
