/*
 * Shows a deletion question with a decline and an accept button, using texts supplied by the
 * caller. The sheet deletes nothing itself: accepting tracks the choice and then calls
 * `onDeletePressed`. Both buttons go through one shared single-press guard, which also closes the
 * sheet. The overlay's lifecycle and the load event are left to `useActionsUltraActionSheet`.
 */
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {TBlockType} from '@/constants/BlockEnums';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {trackAction} from '../track';

interface DeleteConfirmationProps {
  componentId: string;
  data: {
    title: string;
    description: string;
    declineText: string;
    acceptText: string;
    onDeletePressed(): void;
    /** The type of the block that would be deleted. */
    type?: string;
  };
}

export function DeleteConfirmation({componentId, data}: DeleteConfirmationProps) {
  // Analytics distinguish only the scheduler from everything else. A missing type also counts as
  // `other`.
  const type = data.type === TBlockType.SchedulerBlock ? 'scheduler' : 'other';
  // `data` is empty here because the texts are read straight from the component's own props.
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({
    componentId,
    data: {},
    analytics: {
      mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
      eventName: 'delete_action_sheet',
      pageName: ANALYTICS_PAGES._BUILDER,
      props: {type},
    },
  });
  // One guard has to serve both buttons. With a guard for each, a quick tap on decline and then on
  // accept could give two answers and still delete.
  const answer = useSinglePress(providerProps.close);
  // The event is tracked before the caller's code runs, so it is sent even if that code throws.
  const onAccept = answer(() => {
    trackAction('confirm_delete', {type});
    data.onDeletePressed();
  });
  // The caller isn't told about a refusal: `data` has no callback for it.
  const onDecline = answer(() => trackAction('discard_delete'));

  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel={data.title}>
      <View style={styles.body}>
        <Header numberOfLines={2}>{data.title}</Header>
        <PaperText style={Typography.body18}>{data.description}</PaperText>
        <View style={styles.buttons}>
          <QNActionButton
            theme="secondary"
            text={data.declineText}
            onPress={onDecline}
            testID={TestIds.CLIENT_2FA._CONSENT._CANCEL}
          />
          <QNActionButton
            theme="primary destructive"
            text={data.acceptText}
            onPress={onAccept}
            testID={TestIds.CLIENT_2FA._CONSENT._CANCEL}
          />
        </View>
      </View>
    </ActionsUltraActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 14, paddingBottom: 24},
  buttons: {flexDirection: 'row', justifyContent: 'space-between', marginTop: 24},
});
