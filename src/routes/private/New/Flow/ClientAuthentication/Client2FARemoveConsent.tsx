/*
 * Asks the member to accept the risk before client authentication is turned off. The row and its
 * checkbox flip the same local flag, and the remove button works only while that flag is set and
 * no save is running. Removing calls `save(false)` from the sheet's context, which closes the
 * sheet or shows an alert, so this page handles no errors. Cancelling goes back in the pager
 * without saving.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperCheckbox} from '@/src/app/Components/fields/PaperCheckbox';
import {Header} from '@/src/app/Components/texts/Header';
import {LinkableText} from '@/src/app/Components/texts/LinkableText';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useClient2FA} from './Client2FAContext';
import {learnMore} from './Client2FAToggle';
import {client2FAStyles as styles} from './client2FAStyles';

const {_SCREEN, _CHECKBOX, _CANCEL, _REMOVE} = TestIds.CLIENT_2FA._CONSENT;
/**
 * Both the visible text and the checkbox's accessibility label. The row around them is hidden from
 * accessibility, so that the checkbox is the one control to announce.
 */
const CONSENT =
  'I accept notice and assume full liability in a case of any dispute following unverified access to this Flow.';

/** Without the code, anyone with the link can open the file. */
export function Client2FARemoveConsent() {
  const {isLoading, save, goBack} = useClient2FA();
  // Starts unticked, so that consent is an act of the member. During a save the box looks checked
  // whatever this flag holds.
  const [isTicked, setTicked] = useState(false);
  const flip = () => setTicked(!isTicked);
  return (
    <View style={styles.page} testID={_SCREEN}>
      <Header>Remove client authentication?</Header>
      <LinkableText
        fullText={`By disabling client authentication, you are significantly reducing the ability to verify your client’s identity, which may lead to unauthorized access to your ${EntityUINames.SMART_FILE_SINGLE}. Learn more`}
        clickableTexts={[learnMore]}
        defaultStyle={styles.text}
        clickableTextStyle={styles.link}
      />
      <Pressable accessible={false} tabIndex={-1} onPress={flip} style={consent.row}>
        <PaperCheckbox
          status={isTicked || isLoading ? 'checked' : 'unchecked'}
          accessibilityLabel={CONSENT}
          onPress={flip}
          testID={_CHECKBOX}
        />
        <PaperText style={[Typography.body14, consent.text]}>{CONSENT}</PaperText>
      </Pressable>
      <View style={consent.buttons}>
        <QNActionButton text="CANCEL" theme="secondary" disabled={isLoading} onPress={goBack} testID={_CANCEL} />
        <QNActionButton
          text="YES, REMOVE"
          theme="secondary destructive"
          isBusy={isLoading}
          disabled={isLoading || !isTicked}
          onPress={() => void save(false)}
          testID={_REMOVE}
        />
      </View>
    </View>
  );
}

/**
 * The page's padding of 20 and the row's margin of -12 put the checkbox 8 from the edge. `flex: 1`
 * makes the long text wrap beside it.
 */
const consent = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginVertical: 16, marginLeft: -12},
  text: {flex: 1},
  buttons: {flexDirection: 'row', justifyContent: 'space-between'},
});
