/*
 * Fills the screen with a notice that an update is required, a button to the store and a link to
 * the support chat. Nothing drawn here closes it, and the Android back button is taken over as
 * well. `useUpdateGate` supplies the tracking and the way to the store.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {IntercomController} from '@/core/IntercomController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {useOccupyBottomEdge} from '@/src/app/Components/notices/bottomEdge';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {Header} from '@/src/app/Components/texts/Header';
import {LinkableText} from '@/src/app/Components/texts/LinkableText';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {UpdateBanner} from './UpdateBanner';
import {useUpdateGate} from './useUpdateGate';

/** Covers the app until the member installs a newer version. */
export function ForceUpdate({targetVersion}: {targetVersion: string}) {
  const insets = useSafeAreaInsets();
  // The type decides more than the analytics: with 'force_update' the hook also registers a
  // cleanup that clears the prompt flag and checks for the update again. With 'soft_update' it
  // would not.
  const {track, onGoToStore} = useUpdateGate('force_update');
  // In React Native, true means that the press has been handled, so it goes no further and can't
  // close the screen.
  useAndroidBackButton(() => true);
  useOccupyBottomEdge();

  // Opens the chat without dismissing anything, so the requirement to update still stands
  // afterwards.
  const contactSupport = () => {
    track(ANALYTICS_EVENT_NAMES._ACTION, 'update_banner_contact_support');
    IntercomController.instance.openIntercomChat();
  };

  // The top inset is added to the normal padding to keep the banner below the status bar: an inset
  // of 47 gives 63.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, {paddingTop: insets.top + 16}]}>
      <View style={styles.words}>
        <UpdateBanner />
        <Header style={styles.title}>Update required</Header>
        <PaperText style={[Typography.body18, styles.centred]}>
          To keep using the app, an essential update to the latest version is required.
        </PaperText>
        <LinkableText
          fullText="Need help? Contact Support"
          clickableTexts={[{text: 'Contact Support', onPress: contactSupport}]}
          defaultStyle={[Typography.body16, styles.centred]}
          clickableTextStyle={styles.link}
        />
        <PaperText style={[Typography.caption12, styles.version]}>v{targetVersion}</PaperText>
      </View>
      <QNActionButton text="UPDATE NOW" size="large" testID={TestIds._FORCE_UPDATE_UPDATE_NOW} onPress={onGoToStore} />
    </ScrollView>
  );
}

/**
 * `flexGrow` with `space-between` pushes the button to the bottom when there is room to spare,
 * while content taller than the screen can still scroll.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {flexGrow: 1, justifyContent: 'space-between', gap: 24, padding: 16, paddingBottom: 24},
  words: {alignItems: 'center', gap: 16},
  title: {marginTop: 16, marginBottom: 0},
  centred: {textAlign: 'center'},
  link: {textDecorationLine: 'underline'},
  version: {color: Colors.GREY._TWO},
});
