/*
 * Wraps the file's web page in a screen that switches the page to its client view on mount and
 * hands back the command that leaves it again. The page and the button strip work as a loop: the
 * button asks the page to go to a step, the page reports the step that became active, and that
 * report alone changes the state. The strip then offers the step after the reported one.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import type {FileType} from '@/controllers/ClassicFiles/fileKinds';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {FilePage} from '../Interact/FilePage';

/**
 * These functions only build scripts; nothing reaches the web page until the result goes through
 * injectJavaScript.
 */
const {showClientView, exitClientView, goToStep} = FileInteractionCommands;

type Step = 'proposal' | 'contract' | 'pay';

/**
 * What the button offers while a given step is showing. During proposal it reads CONTRACT... and
 * leads to contract; pay is the last step, so its undefined entry hides the strip.
 */
const NEXT: Record<Step, {text: string; step: Step} | undefined> = {
  proposal: {text: 'CONTRACT...', step: 'contract'},
  contract: {text: 'PAY...', step: 'pay'},
  pay: undefined,
};

const analytics = {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'client_view', pageName: 'Client View'};

interface ClientScreenViewProps {
  componentId: string;
  type: FileType;
}

/** Shows the open classic file as its client sees it. A proposal has several steps. */
export function ClientScreenView({componentId, type}: ClientScreenViewProps) {
  const isProposal = type === 'proposal';
  const [step, setStep] = useState<Step>('contract');
  // Other file types have no steps, so they get no strip whatever step is held.
  const next = isProposal ? NEXT[step] : undefined;

  const close = () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'hide_client_view', {});
    NavigationAdapter.dismissModal(componentId, 'AA12');
  };
  useNavigationScreen(componentId, analytics, close, id => {
    if (id === Screens.WORKSPACE_FILE.CLIENT._CLOSE) close();
  });
  useOnMount(() => {
    // Entering and leaving must stay paired, since the command changes the page itself and not
    // just this screen.
    injectJavaScript(showClientView());
    return () => injectJavaScript(exitClientView());
  });

  return (
    <View style={styles.screen}>
      <FilePage
        name="file_client_preview"
        componentId={componentId}
        onMessage={({eventName, eventData}) => {
          // Other messages from the page are ignored. Pressing the button does not set the step,
          // so the strip cannot run ahead of the page.
          if (eventName === EVENT.WORKSPACE_FILE.INBOUND._FILE_STEP_ACTIVE) setStep(eventData?.step);
        }}
      />
      {next ? (
        <View style={styles.strip}>
          <QNActionButton
            text={next.text}
            isCapitalized={false}
            size="large"
            theme="primary alternative"
            onPress={() => injectJavaScript(goToStep({step: next.step}))}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  strip: {height: 68, justifyContent: 'center', paddingHorizontal: 14},
});
