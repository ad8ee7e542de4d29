/*
 * Asks a yes-or-no question in an action sheet and passes the answer to the callbacks in `data`.
 * The outer component gets the sheet's props and its `close` function from one hook, and hands
 * `close` to a second hook that wraps the submit and cancel callbacks. The inner component just
 * lays out the texts and the two buttons. It has to use the wrapped callbacks from its own props,
 * because those in `data` bypass the wrapping.
 */
import {View} from 'react-native';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {useWorkspaceDeleteViewController} from '@/src/app/Components/domain/useWorkspaceDeleteViewController';
import type {ScreenAnalytics} from '@/src/app/Components/screens/ScreenAnalytics';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {ConfirmationSheetStyles as styles} from '@/src/app/Components/sheets/ConfirmationSheetStyles';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Quote} from '@/src/app/Components/texts/Quote';

interface DeleteConfirmationData {
  title: string;
  subtitle: string;
  quoteSubtitle?: string;
  /**
   * An empty text counts as missing, here and for the cancel button, because the panel falls back
   * to "OK" and "CANCEL" with `||`.
   */
  submitButtonText?: string;
  cancelButtonText?: string;
  onSubmit(): void;
  onCancel?(): void;
  /** Must dismiss the overlay. */
  onClose(componentId: string): void;
  analytics?: ScreenAnalytics;
  modalType?: string;
}

/** Asks the member for confirmation before something that can't be undone. */
export function WorkspaceDeleteConfirmation({componentId, data}: {componentId: string; data: DeleteConfirmationData}) {
  const {analytics, modalType} = data;
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({componentId, data: {}, analytics, modalType});
  // The names are bound by position, so swapping the first two would make the cancel button
  // submit.
  const [onSubmit, onCancel, onClosed] = useWorkspaceDeleteViewController({
    onSubmitFunction: data.onSubmit,
    onCancelFunction: data.onCancel,
    onCloseFunction: data.onClose,
    close: providerProps.close,
    componentId,
  });

  return (
    <ActionsUltraActionSheet {...wrapperProps} onClose={onClosed} accessibilityLabel={data.title}>
      <ActionSheetWorkspaceDeleteConfirmation onSubmit={onSubmit} onCancel={onCancel} data={data} />
    </ActionsUltraActionSheet>
  );
}

interface ContentProps {
  onSubmit(): void;
  onCancel(): void;
  data: DeleteConfirmationData;
}

export const ActionSheetWorkspaceDeleteConfirmation = ({onSubmit, onCancel, data}: ContentProps) => (
  <View style={styles.panel}>
    <Header style={styles.header}>{data.title}</Header>
    <PaperText style={styles.subtitle}>{data.subtitle}</PaperText>
    <Quote>{data.quoteSubtitle}</Quote>
    <View style={styles.buttons}>
      <QNActionButton theme="secondary" text={data.cancelButtonText || 'CANCEL'} onPress={onCancel} />
      <QNActionButton theme="primary destructive" text={data.submitButtonText || 'OK'} onPress={onSubmit} />
    </View>
  </View>
);
