/*
 * Shows the options of the store's current lead form in a sheet. The form's status decides which
 * rows appear, and the hook supplies their handlers and the state of both switches. Since the
 * component observes the store, a changed status or automation redraws the open sheet.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {FormStatus} from '../FormStatus';
import {SwitchRow} from './SwitchRow';
import {type LeadFormSheetProps, useLeadFormsActionSheet} from './useLeadFormsActionSheet';

export const LeadFormsActionSheet = observer(function LeadFormsActionSheet(props: LeadFormSheetProps) {
  const {wrapperProps, close, onSharePress, onPreviewPress, liveSwitch, automationSwitch} =
    useLeadFormsActionSheet(props);
  // May be empty, hence the optional chaining. The sheet then opens without header and rows, since
  // `status` is undefined and matches none of the cases below.
  const form = rootStore.leadForms.currentItem;
  const status = form?.public_flow_status;

  // A live form gets sharing, viewing and both switches, plus a notice if it has pending changes.
  // An inactive one keeps only the 'Live form' switch, which is the way to turn it on again. A
  // draft has no switch, just an explanation and a button to close. With another status, only the
  // header remains.
  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel={form?.title}>
      <View style={styles.content} testID={TestIds.LEAD_FORMS._LEAD_FORMS_ACTION_SHEET}>
        {form ? (
          <View style={styles.header}>
            <Header>{form.title}</Header>
            <FormStatus form={form} />
          </View>
        ) : null}
        {status === 'live' ? (
          <>
            <SheetRow item={{title: 'Share', icon: 'share'}} onPress={onSharePress} />
            <SheetRow item={{title: 'View live form', icon: 'eye'}} onPress={onPreviewPress} />
          </>
        ) : null}
        {status === 'live' || status === 'inactive' ? (
          <SwitchRow title="Live form" icon="live" {...liveSwitch} />
        ) : null}
        {status === 'live' ? (
          <SwitchRow title="Trigger automation on submit" icon="automation" {...automationSwitch} />
        ) : null}
        {status === 'live' && form?.has_pending_changes ? (
          <View style={styles.pending}>
            <View style={styles.dot} />
            <PaperText style={[Typography.body14, styles.pendingText]}>
              This form has unpublished changes. Publish changes on desktop to add them to the live version.
            </PaperText>
          </View>
        ) : null}
        {status === 'draft' ? (
          <View style={styles.draft}>
            <PaperText style={Typography.body16}>
              This form is in draft mode and cannot be viewed and shared yet. Head over to desktop to publish it first.
            </PaperText>
            <QNActionButton text="GOT IT" theme="primary alternative" size="large" onPress={close} />
          </View>
        ) : null}
      </View>
    </ActionsUltraActionSheet>
  );
});

/**
 * `flex: 1` on the pending text makes it wrap beside the dot instead of running out of the row.
 * The dot's top margin brings it level with the first line.
 */
const styles = StyleSheet.create({
  content: {paddingBottom: 24},
  header: {gap: 4, paddingHorizontal: 14, paddingBottom: 12},
  pending: {flexDirection: 'row', gap: 10, padding: 14},
  dot: {width: 8, height: 8, marginTop: 5, borderRadius: 4, backgroundColor: Colors.ORANGE._ONE},
  pendingText: {flex: 1, color: Colors.GREY._TWO},
  draft: {gap: 24, paddingHorizontal: 14},
});
