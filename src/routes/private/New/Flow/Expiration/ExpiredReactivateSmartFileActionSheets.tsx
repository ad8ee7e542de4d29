/*
 * Lets a member deal with an expired smart file in a sheet of three pages: the notice that it has
 * expired, the question whether to reactivate it, and a form for the expiration message. The pager
 * ref moves between these pages. Handlers that finish the member's business are wrapped by
 * `answer`, which is built from the sheet's close function, while the moves between pages are not
 * wrapped and leave the sheet open. The requests go to `SmartFileExpirationActions`, and nothing
 * here waits for their result.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {SmartFileExpirationActions} from '@/controllers/SmartFiles/Expiration/SmartFileExpirationActions';
import {FlowController} from '@/model/controllers/FlowController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {PagerActionSheet} from '@/src/app/Components/sheets/PagerActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ExpirationMessageForm} from './ExpirationMessageForm';
import {expirationStyles} from './expirationStyles';
import {previewLater} from './previewLater';
import {TextButton} from './TextButton';

const ids = TestIds.FLOW.CONFIGURE.EXPIRATION;

/**
 * `onPreview` ends the sheet, but `onEdit` and `onReactivate` lead to another page of it.
 */
interface ExpiredPageProps {
  onPreview(): void;
  onEdit(): void;
  /**
   * A press changes nothing on the file yet. It opens the page that asks for confirmation.
   */
  onReactivate(): void;
}

const ExpiredPage = ({onPreview, onEdit, onReactivate}: ExpiredPageProps) => (
  <View style={expirationStyles.panel}>
    <View style={expirationStyles.titleRow} testID={ids._EXPIRED_SMART_FILE_HEADER}>
      <Header style={{marginBottom: 0}}>File expiration</Header>
      <TextButton text="PREVIEW" onPress={onPreview} testID={ids._EXPIRED_SMART_FILE_PREVIEW_BUTTON} />
    </View>
    <PaperText style={Typography.body16}>
      Clients can no longer interact with this file or take action on it. Any automated payment reminders have been
      cancelled as well. To unexpire it, tap “Reactivate file” below.
    </PaperText>
    <View style={expirationStyles.titleRow} testID={ids._EXPIRED_SMART_FILE_EXPIRATION_MESSAGE_SECTION_HEADER}>
      <PaperText style={Typography.subtitle16}>Expiration message</PaperText>
      <TextButton
        text="Edit"
        onPress={onEdit}
        testID={ids._EXPIRED_SMART_FILE_EXPIRATION_MESSAGE_SECTION_EDIT_BUTTON}
      />
    </View>
    <PaperText style={Typography.body16}>Personalize the message that's displayed when your file expires.</PaperText>
    <View style={expirationStyles.buttons}>
      <QNActionButton
        size="large"
        text="REACTIVATE FILE"
        onPress={onReactivate}
        testID={ids._EXPIRED_SMART_FILE_REACTIVATE_BUTTON}
      />
    </View>
  </View>
);

/**
 * Both handlers end the sheet. `onReactivate` also starts the request, while `onKeep` leaves the
 * file as it is.
 */
const ReactivatePage = ({onReactivate, onKeep}: {onReactivate(): void; onKeep(): void}) => (
  <View style={[expirationStyles.panel, {gap: 12}]} testID={ids.REACTIVATE._CONTENT}>
    <Header style={{marginBottom: 0}}>Reactivate file?</Header>
    <PaperText style={Typography.body16}>
      Reactivating this file will allow clients to interact with it again and resume any relevant payment reminders
      moving forward.
    </PaperText>
    <QNActionButton
      size="large"
      text="YES, REACTIVATE FILE"
      onPress={onReactivate}
      testID={ids.REACTIVATE._YES_REACTIVATE_BUTTON}
    />
    <QNActionButton
      size="large"
      theme="secondary"
      text="DO NOT REACTIVATE"
      onPress={onKeep}
      testID={ids.REACTIVATE._DO_NOT_REACTIVATE_BUTTON}
    />
  </View>
);

export function ExpiredReactivateSmartFileActionSheets(props: {componentId: string; data: {flowId: string}}) {
  // The page functions below are made in the first render and keep the `flowId` of that render.
  // The message, however, is looked up when the form page renders, not when the sheet opens.
  const {flowId} = props.data;
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({componentId: props.componentId, data: undefined});
  // Takes an optional action and gives back a press handler. The form's `onSave` learns the
  // message only when it is called, so it builds its handler at that moment and runs it at once.
  const answer = useSinglePress(providerProps.close);
  const pager = useRef<PagerHandle>(null);
  // The numbers are positions in the `pages` array: `goTo(1)` shows the question and `goTo(2)` the
  // message form, so a new order of pages needs new numbers. The ref is read at the press and not
  // during render, because it is null until the pager has mounted.
  const goTo = (page: number) => () => pager.current?.goToPageIndex(page);

  // These components are created only once. The pager mounts a page again when its component changes.
  const [pages] = useState(() => [
    () => <ExpiredPage onPreview={answer(() => previewLater(flowId))} onReactivate={goTo(1)} onEdit={goTo(2)} />,
    () => (
      <ReactivatePage
        onReactivate={answer(() => void SmartFileExpirationActions.reactivateSmartFile(flowId))}
        onKeep={answer()}
      />
    ),
    () => (
      <ExpirationMessageForm
        flowId={flowId}
        message={FlowController.getFlowWithId(flowId)?.configuration?.autoExpiration?.message as string}
        onCancel={answer()}
        onSave={message => answer(() => void SmartFileExpirationActions.saveMessage(flowId, message))()}
      />
    ),
  ]);
  return (
    <PagerActionSheet
      ref={pager}
      actionSheetRef={wrapperProps.actionSheetRef}
      onClose={wrapperProps.onClosed}
      tabs={pages}
    />
  );
}
