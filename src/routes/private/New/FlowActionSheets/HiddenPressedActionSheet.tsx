/*
 * An overlay sheet that says why a field is hidden and leads to the invoice's display settings.
 * Its texts are looked up by `type` and `taxName`. The button sends a command to the web page and
 * then lets the opener close its own sheet.
 */
import {StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {TestIds} from '@/constants/TestIds';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useOverlaySheet} from './useOverlaySheet';

interface HiddenPressedProps {
  componentId: string;
  data: {
    /** A value of `InvoiceHiddenTypes`. */
    type: string;
    taxName?: string;
    closeParent?(): void;
  };
}

export function HiddenPressedActionSheet({componentId, data}: HiddenPressedProps) {
  const {type, taxName, closeParent} = data;
  const {sheetProps, answer} = useOverlaySheet(componentId);
  // The title may be empty, in which case the header is left out. The description runs straight
  // into the bold "Invoice display." that follows it, so it has to read as the start of that
  // sentence.
  const {title, description} = SmartFilesUtil.getGoToInvoiceDisplayTexts(type, taxName);
  // `answer` takes the work to do and returns the press handler, so nothing in this callback runs
  // during render.
  const goToDisplay = answer(() => {
    injectJavaScript(FlowBuilderCommands.goToInvoiceDisplay(type));
    closeParent?.();
  });
  return (
    <UltraActionSheet {...sheetProps}>
      <View style={styles.body}>
        {title ? <Header>{title}</Header> : null}
        <PaperText style={Typography.body18}>
          {description}
          <PaperText style={styles.place}>Invoice display.</PaperText>
        </PaperText>
        <QNActionButton
          size="large"
          text="GO TO INVOICE DISPLAY"
          onPress={goToDisplay}
          customContainerStyle={styles.button}
          testID={TestIds.CLIENT_2FA._CONSENT._CANCEL}
        />
      </View>
    </UltraActionSheet>
  );
}

const styles = StyleSheet.create({
  body: {paddingHorizontal: 14, paddingBottom: 24},
  place: {fontWeight: '600'},
  button: {marginTop: 24},
});
