/*
 * Shows a sheet that offers to create a file's link and then displays it. `useFlowLink` holds the
 * status, and the sheet only picks the matching content: the link, the offer, a retry or a
 * spinner. Creating needs a press of its own because it also moves the file out of draft. As an
 * observer, the component renders again when observable fields it reads, such as the link, change.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {CopyUrlView} from './CopyUrlView';
import {useFlowLink} from './useFlowLink';

interface FlowLinkData {
  flowId: string;
  /**
   * Passed on to the link view, which uses it to name the project's people.
   */
  workspaceId?: string;
  /** Called when the link is created, which also changes the file's status to “Sent”. */
  onPublish?(): void;
  /**
   * Not called here directly. It reaches the sheet's hook as part of `data`.
   */
  onClosed?(): void;
}

const FILE = EntityUINames.FILE_SINGLE;

export const FlowGetUrlActionSheetScreen = observer(function FlowGetUrlActionSheetScreen(props: {
  componentId: string;
  data: FlowLinkData;
}) {
  const {componentId, data} = props;
  const {wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data,
    analytics: {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'flow_url', pageName: 'Flow Url Screen'},
  });
  // `onPublish` goes into the hook because creation happens there. This component only starts it
  // through `create`.
  const {flow, status, create, load} = useFlowLink(data.flowId, data.onPublish);

  // The link view needs both the 'ready' status and an address. If the address is still empty, the
  // explanation stays, with a spinner below it.
  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel="Shareable link">
      <View style={styles.panel}>
        {status === 'ready' && flow?.flowUrl ? (
          <CopyUrlView flowId={data.flowId} title={flow.title} link={flow.flowUrl} workspaceId={data.workspaceId} />
        ) : (
          <>
            <Header>Create a shareable link</Header>
            <PaperText style={[Typography.body16, styles.text]}>
              {status === 'failed'
                ? 'The link could not be loaded'
                : `Creating a shareable link will change the status of your ${FILE} from “Draft” to “Sent”`}
            </PaperText>
            <Step status={status} create={create} load={load} />
          </>
        )}
      </View>
    </ActionsUltraActionSheet>
  );
});

/**
 * Handles the states before the link is shown. Only 'none' and 'failed' offer a button; any other
 * status falls through to the spinner, so there's nothing to press twice while the link is being
 * created. The retry calls `load` rather than `create`, so it doesn't itself ask for a change of
 * status.
 */
function Step({status, create, load}: Pick<ReturnType<typeof useFlowLink>, 'status' | 'create' | 'load'>) {
  if (status === 'none') return <QNActionButton size="large" text="CREATE & CHANGE TO “SENT”" onPress={create} />;
  if (status === 'failed') return <QNActionButton size="large" text="TRY AGAIN" onPress={() => void load()} />;
  return (
    <View style={styles.waiting}>
      <Spinner size={48} color={Colors._QUILLNEST} />
    </View>
  );
}

/**
 * The panel's padding is matched by the negative offsets of the closing layer in `CopyUrlView`, so
 * the two have to change together.
 */
const styles = StyleSheet.create({
  panel: {paddingTop: 16, paddingHorizontal: 24, paddingBottom: 24},
  text: {marginBottom: 24},
  waiting: {alignItems: 'center'},
});
