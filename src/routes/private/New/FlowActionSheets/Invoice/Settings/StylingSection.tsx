/*
 * Lets the user change the look of an invoice: the column titles, the background color and the
 * margins. The column titles belong to a block of their own inside the invoice, so their change is
 * sent to that block. The color and the margins work on the invoice block, and choosing a color or
 * a custom padding leads to another sheet through the context.
 */
import {StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {sendChange} from '@/bridge/sendChange';
import {EInvoiceAppearanceTypes} from '@/constants/BlockEnums';
import {ColorPicker} from '../../Controls/ColorPicker';
import {MarginSection} from '../../Controls/MarginSection';
import {OptionTabs} from '../../Controls/OptionTabs';
import {colorOf} from '../../colorOf';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {useTrackLoad} from '../../useTrackLoad';
import {SettingsPage, useInvoiceSettings} from './InvoiceSettings';

const appearances = [
  ['Plain', EInvoiceAppearanceTypes.Plain],
  ['Theme color', EInvoiceAppearanceTypes.ThemeColor],
] as const;

export function StylingSection() {
  const {block, goToPage, onPressColorPicker, onPressCustomPadding} = useInvoiceSettings();
  // An invoice may have no column header block. The tabs are then left out, and
  // `onChangeAppearance` sends nothing.
  const columns: ReportedBlock | undefined = block.invoice_column_header_block;
  useTrackLoad('edit_color_and_layout');

  const onChangeAppearance = (appearance: string) => {
    // The key is a path into the block: it names the single field `invoice_appearance` within
    // `styles`, so the other styles aren't part of the change.
    const change = {'styles.invoice_appearance': appearance};
    if (columns) sendChange(columns, change, FlowBuilderCommands.updateInvoiceAppearanceColumnsBlock);
  };
  return (
    <>
      <FlowActionSheetHeader title="Edit color & layout" onBack={() => goToPage(SettingsPage.List)} />
      <View style={styles.body}>
        {columns ? (
          <OptionTabs
            label="Column title appearance"
            options={appearances}
            value={columns.styles?.invoice_appearance}
            onChange={onChangeAppearance}
          />
        ) : null}
        <ColorPicker label="Background color" selectedColor={colorOf(block)} onPress={onPressColorPicker} />
        <MarginSection
          label="Margins (top & bottom)"
          block={block}
          usualPadding={0}
          onPressCustomPadding={onPressCustomPadding}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({body: {paddingHorizontal: 15, paddingBottom: 24}});
