/*
 * Shows an explanation for a recap block, with a link to the page that supplies its lines. The
 * block's type selects both the texts and the page id, so the two always match. Commands to the
 * web page go out at three moments: on mount, when the link is tapped, and after the sheet has
 * closed.
 */
import {StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import type {ReportedBlock} from '@/bridge/PageReports';
import {SmartFieldNames} from '@/bridge/SmartFieldWebActions';
import {injectJavaScript} from '@/bridge/WebViewController';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {Icon} from '@/src/app/Components/images/Icon';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TextLink} from '../Controls/TextLink';
import {FlowActionSheet} from '../FlowActionSheet';

/**
 * Has the same fields as `servicesRecap`, because the component destructures whichever of the two
 * applies.
 */
const paymentsRecap = {
  title: 'Payments recap',
  linkedTo: 'Linked to Invoice',
  text: `This section will auto-populate with the payment plan from the invoice in this ${EntityUINames.SMART_FILE_SINGLE}.`,
  linkText: 'View your payment plan',
};

const servicesRecap = {
  title: 'Services recap',
  linkedTo: 'Linked to Services',
  text: `This section will auto-populate with services in your ${EntityUINames.SMART_FILE_SINGLE}.`,
  linkText: 'View your services',
};

interface RecapActionSheetProps {
  /** The recap block, with the id of the page that its lines come from. */
  block: ReportedBlock;
  onClose(): void;
}

/** Explains where a recap in a contract gets its lines from, and opens that page. */
export function RecapActionSheet({block, onClose}: RecapActionSheetProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Hides the keyboard of the web page once, when the sheet opens, so that it doesn't compete with
  // the sheet for space.
  useOnMount(() => injectJavaScript(FlowBuilderCommands.dismissKeyboard()));
  // Any type other than the payments recap is treated as a services recap.
  const isOfPayments = block.type === SmartFieldNames._PAYMENTS_RECAP;
  const {title, linkedTo, text, linkText} = isOfPayments ? paymentsRecap : servicesRecap;
  // May be empty if the block reports no such page. The link is then left out, so `goThere` never
  // runs without an id.
  const pageId = isOfPayments ? block.invoicePageId : block.servicesPageId;

  // Selects the page before it starts closing the sheet. The block is unselected later, in
  // `onClosed`.
  const goThere = () => {
    injectJavaScript(FlowBuilderCommands.pageSelected(pageId));
    close();
  };
  // Runs for every way of closing, whether by the button or the link. The parent is told first,
  // then the web page drops its selection of the block.
  const onClosed = () => {
    onClose();
    injectJavaScript(FlowBuilderCommands.unselectBlock());
  };
  return (
    <FlowActionSheet actionSheetRef={actionSheetRef} title={title} callbacks={{onDone: close}} onClose={onClosed}>
      <View style={styles.box}>
        <View style={styles.row}>
          <Icon name="link" color={Colors.BLUE._THREE} />
          <PaperText style={Typography.title16}>{linkedTo}</PaperText>
        </View>
        <PaperText style={[Typography.body16, styles.text]}>{text}</PaperText>
        {pageId ? <TextLink text={linkText} onPress={goThere} style={styles.link} /> : null}
      </View>
    </FlowActionSheet>
  );
}

const styles = StyleSheet.create({
  box: {marginBottom: 48, padding: 16, gap: 8, borderRadius: 6, backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {color: Colors.GREY._TWO},
  link: {alignSelf: 'flex-end'},
});
