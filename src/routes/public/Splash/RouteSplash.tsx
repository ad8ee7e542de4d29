/*
 * Shows the loader while the app starts, and an offer to try again if that fails. useSplashScreen
 * does the work and supplies the state. Outside production, the API address and the running log
 * appear above the loader.
 */
import {StyleSheet, View} from 'react-native';
import {Globals} from '@/core/Globals';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useSplashScreen} from './useSplashScreen';

export function RouteSplash({componentId}: {componentId: string}) {
  // tryAgain is undefined until a start has failed, and its presence alone brings up the failure
  // message. Where logs are shown, the loader waits for the first line of text; in production it
  // is there from the beginning.
  const {text, canShowLogsOnSplash, tryAgain} = useSplashScreen(componentId);

  return (
    <View style={styles.screen}>
      {canShowLogsOnSplash && (
        <>
          <PaperText style={styles.address}>Base url is {Globals.API_URL}</PaperText>
          <PaperText numberOfLines={20} style={styles.log}>
            {text}
          </PaperText>
        </>
      )}
      <View style={styles.loader}>
        {(!canShowLogsOnSplash || text !== '') && <NewBrandLoader scale={0.8} isOnYellow />}
        {tryAgain && (
          <View style={styles.failure} accessibilityLiveRegion="polite">
            <PaperText style={[Typography.body16, styles.words]}>Quillnest could not load your account.</PaperText>
            <QNActionButton text="TRY AGAIN" onPress={tryAgain} />
          </View>
        )}
      </View>
    </View>
  );
}

// Static options apply to the route itself, so the bar is hidden without the component having to
// ask for it.
RouteSplash.options = {topBar: {visible: false, drawBehind: true}};

/**
 * log and loader both have flex 1, so they share the height left below the address equally.
 * Without logs, the loader gets all of it.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  address: {marginTop: 80},
  log: {flex: 1, width: '100%'},
  loader: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  failure: {alignSelf: 'stretch', alignItems: 'center', gap: 16, padding: 20},
  words: {textAlign: 'center'},
});
