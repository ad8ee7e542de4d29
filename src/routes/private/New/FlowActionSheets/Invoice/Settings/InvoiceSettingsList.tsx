/*
 * Shows the first page of the invoice settings: a header with the actions for the whole block, a
 * button for reusing a template, and one row for each further settings page. The rows come from a
 * table, and pressing one tracks the action and then moves the pager. The callbacks come from the
 * settings context, so the page works only inside the settings sheet.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ESettingsType} from '@/constants/InvoiceEnums';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {LineSeparator} from '../../Controls/LineSeparator';
import {FlowActionSheetHeader} from '../../FlowActionSheetHeader';
import {ReuseFromTemplateButton} from '../../Templates/ReuseFromTemplateButton';
import {trackAction} from '../../track';
import {useTrackLoad} from '../../useTrackLoad';
import {SettingsPage, useInvoiceSettings} from './InvoiceSettings';

/**
 * Adding a row takes only a new entry here, provided that its `page` exists in the pager. `type`
 * is both the React key and the end of the test id, so two entries must not share one.
 */
const SETTINGS_TYPE_OPTIONS = [
  {
    title: 'Add tax details',
    type: ESettingsType.TEX_DETAILS,
    action: 'add_tax_details',
    page: SettingsPage.Taxes,
  },
  {
    title: 'Set payment options',
    type: ESettingsType.PAYMENT_OPTIONS,
    action: 'set_payment_options',
    page: SettingsPage.PaymentOptions,
  },
  {
    title: 'Edit color & layout',
    type: ESettingsType.COLOR_LAYOUT,
    action: 'edit_color_and_layout',
    page: SettingsPage.ColorAndLayout,
  },
];

/**
 * Names this page both when its loading is tracked and as the origin of each row's action.
 */
const PAGE = 'invoice_settings_list';

/**
 * `isDeleteDisabled` also disables the template button here, whereas the header keeps its delete
 * button and leaves the refusal to `onDelete`.
 */
export function InvoiceSettingsList() {
  const {block, goToPage, onDelete, onMove, onDone, onPressTemplatePicker} = useInvoiceSettings();
  useTrackLoad(PAGE);
  return (
    <>
      <FlowActionSheetHeader title="Invoice settings" onDelete={onDelete} onMove={onMove} onDone={onDone} />
      <View style={styles.body}>
        <ReuseFromTemplateButton type="invoice" disabled={block.isDeleteDisabled} onPress={onPressTemplatePicker}>
          Reuse an invoice from a template
        </ReuseFromTemplateButton>
        <LineSeparator style={styles.line} />
        {SETTINGS_TYPE_OPTIONS.map(({title, type, action, page}) => (
          <InvoiceSettingListItem
            key={type}
            title={title}
            onPress={() => {
              // The action is reported with this list as its page, not with the page that opens
              // next.
              trackAction(action, {page: PAGE});
              goToPage(page);
            }}
            testID={`${TestIds.FLOW.BUILDER.INVOICE.SETTINGS_MENU._ITEM}_${type}`}
          />
        ))}
      </View>
    </>
  );
}

/**
 * Everything but the title goes to the `Pressable`. The role and the style stand after the spread,
 * so they would win over props of the same name.
 */
const InvoiceSettingListItem = ({title, ...button}: {title: string; onPress(): void; testID: string}) => (
  <>
    <Pressable {...button} accessibilityRole="button" style={({pressed}) => [styles.row, pressed && {opacity: 0.6}]}>
      <PaperText style={Typography.body18}>{title}</PaperText>
      <Icon name="chevron-right" color={Colors.GREY._TWO} />
    </Pressable>
    <LineSeparator style={styles.line} />
  </>
);

const styles = StyleSheet.create({
  body: {paddingHorizontal: 15, paddingBottom: 24},
  line: {marginVertical: 0},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 56},
});
