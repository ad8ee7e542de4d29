/*
 * Asks for confirmation before a file is expired at once. The three answers, expiring, declining
 * and previewing, share one helper that ties them to closing this sheet. The request itself is
 * left to SmartFileExpirationActions, which also gets the way back to the configure screen.
 */
import {View} from 'react-native';
import {SmartFileExpirationActions} from '@/controllers/SmartFiles/Expiration/SmartFileExpirationActions';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {expirationStyles} from './expirationStyles';
import {previewLater} from './previewLater';
import {TextButton} from './TextButton';

interface ExpireNowData {
  flowId: string;
  /**
   * Passed on to expireSmartFile and not called here, so declining or previewing doesn't leave the
   * screen below.
   */
  goBackToConfigureScreen(): void;
}

export function ExpireNowSmartFileActionSheet({componentId, data}: {componentId: string; data: ExpireNowData}) {
  const {flowId, goBackToConfigureScreen} = data;
  const {providerProps, wrapperProps} = useActionsUltraActionSheet({componentId, data: undefined});
  // One helper for the three controls: with an action it gives a handler that goes with closing
  // the sheet, without one a handler that just closes, as for DON'T EXPIRE.
  const answer = useSinglePress(providerProps.close);
  // Made while rendering, but the file isn't expired until the button calls the handler.
  const expire = answer(() => void SmartFileExpirationActions.expireSmartFile(flowId, goBackToConfigureScreen));
  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel="Expire file now?">
      <View style={expirationStyles.panel}>
        <Header>Expire file now?</Header>
        <PaperText style={Typography.body16}>
          This will prevent participants from interacting with this file and any automated payment reminders will be
          cancelled. You can always unexpire it later.
        </PaperText>
        <TextButton text="Preview how an expired file looks" onPress={answer(() => previewLater(flowId))} />
        <View style={expirationStyles.buttons}>
          <QNActionButton theme="tertiary" text="DON'T EXPIRE" onPress={answer()} />
          <QNActionButton theme="secondary destructive" text="EXPIRE NOW" onPress={expire} />
        </View>
      </View>
    </ActionsUltraActionSheet>
  );
}
