/*
 * Draws the sheet in which one automation is picked for the open lead form. The view controller
 * hook supplies the list, the id of the connected automation and a load status. List and status
 * together decide what is shown: rows as soon as there are automations, the spinner or the empty
 * message while there are none, and the failure with its retry in either case. A press on a row
 * hands the automation's id back to the hook, which connects it and closes the sheet.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {LeadFormsAutomationsListItem} from './LeadFormsAutomationsListItem';
import {useLeadFormsAutomationsListViewController} from './useLeadFormsAutomationsListViewController';

/** Lets the member choose the automation that starts when someone sends the open lead form. */
export const LeadFormsAutomationsListActionSheet = observer(function LeadFormsAutomationsListActionSheet({
  componentId,
}: {
  componentId: string;
}) {
  // The hook reads the store during this observer's render, so a change to an observable field
  // that it reads draws the sheet again. Called from a plain component, it could go on showing an
  // old list.
  const {automationsList, connectedId, status, load, close, wrapperProps, onPressAutomation} =
    useLeadFormsAutomationsListViewController(componentId);
  // Zero hides the count line and leaves the word to the status: 'loading' gives the spinner,
  // 'ready' the empty message. With 1 the line reads "1 Automation", with 3 "3 Automations".
  const count = automationsList.length;

  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel="Automations">
      <View style={styles.content} testID={TestIds.LEAD_FORMS._LEAD_FORMS_AUTOMATIONS_LIST_ACTION_SHEET}>
        <Header>Automations</Header>
        <PaperText style={[Typography.body16, styles.grey]}>Select automation from list</PaperText>
        {count ? (
          <PaperText style={[Typography.body16, styles.count]}>
            {count === 1 ? '1 Automation' : `${count} Automations`}
          </PaperText>
        ) : null}
        {automationsList.map(automation => (
          <LeadFormsAutomationsListItem
            key={String(automation._id)}
            title={String(automation.title ?? '')}
            isConnected={automation._id === connectedId}
            onPress={() => onPressAutomation(String(automation._id))}
          />
        ))}
        {!count && status === 'loading' ? <Spinner size={35} color={Colors._QUILLNEST} /> : null}
        {status === 'failed' ? <LoadFailure text="Automations could not be loaded" onRetry={load} /> : null}
        {!count && status === 'ready' ? (
          <>
            <PaperText style={[Typography.body16, styles.empty]}>
              {'No automations created.\nHead over to desktop to create an automation.'}
            </PaperText>
            <QNActionButton text="GOT IT" theme="primary alternative" size="large" onPress={close} />
          </>
        ) : null}
      </View>
    </ActionsUltraActionSheet>
  );
});

const styles = StyleSheet.create({
  content: {paddingTop: 8, paddingHorizontal: 20, paddingBottom: 32},
  grey: {color: Colors.GREY._TWO},
  count: {marginTop: 24, color: Colors.GREY._TWO},
  empty: {marginVertical: 24},
});
