/*
 * Shows whether client authentication is on and lets the member switch it. Turning it on saves at
 * once, while turning it off only leads to the consent page, which does the saving. The state
 * comes from the sheet's context, so this page keeps no copy that could differ.
 */
import {StyleSheet, View} from 'react-native';
import {URLS} from '@/constants/AppConstants/URLS';
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {openExternalUrl} from '@/core/openExternalUrl';
import {FlowClient2FAIndicator} from '@/src/app/Components/domain/FlowClient2FAIndicator';
import {Header} from '@/src/app/Components/texts/Header';
import {LinkableText} from '@/src/app/Components/texts/LinkableText';
import {useClient2FA} from './Client2FAContext';
import {client2FAStyles as styles} from './client2FAStyles';

const {SMART_FILE_SINGLE} = EntityUINames;
/**
 * The consent page uses this link too. Both pages end their `fullText` with the same words as
 * `text`, so change them together.
 */
export const learnMore = {text: 'Learn more', onPress: () => void openExternalUrl(URLS._CLIENT_2FA_LEARN_MORE)};

export function Client2FAToggle() {
  const {flowId, isOn, isLoading, save, goToConsent} = useClient2FA();
  // Each text ends with a space, because "Learn more" is appended to it directly.
  const effect = isOn
    ? `Add client authentication measures by requiring your client to enter an access code when logging into this ${SMART_FILE_SINGLE}. `
    : `Sending a ${SMART_FILE_SINGLE} without an access code significantly reduces the ability to verify your client’s identity. `;
  return (
    <View style={styles.page} testID={TestIds.CLIENT_2FA._TOGGLE_SCREEN}>
      <Header>Security settings</Header>
      <FlowClient2FAIndicator
        flowId={flowId}
        hasText
        isLoading={isLoading}
        onToggle={() => (isOn ? goToConsent() : void save(true))}
        containerStyles={toggle.row}
      />
      <LinkableText
        fullText={`${effect}Learn more`}
        clickableTexts={[learnMore]}
        defaultStyle={styles.text}
        clickableTextStyle={styles.link}
      />
    </View>
  );
}

const toggle = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 60}});
