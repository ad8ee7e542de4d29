/*
 * Shows the tab bar, the floating button and the time tracker bar with sample content. The buttons
 * act on the app's one `TimeTrackerController`, so they change the real tracker and not a copy
 * made for the gallery.
 */
import {StyleSheet, View} from 'react-native';
import {TimeTrackerController} from '@/controllers/TimeTracker/TimeTrackerController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {TimeTrackerBar} from '@/src/app/Components/domain/TimeTrackerBar';
import {TabNavigation} from '@/src/app/Components/pages/TabNavigation';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Row, Section} from './Section';

/**
 * Returns a component, not an element, as the tabs expect one to draw.
 */
const page = (text: string) => () => <PaperText style={styles.text}>{text}</PaperText>;
/**
 * Made once, outside `Bars`. New component functions on each render would make React mount the
 * pages again and lose their state.
 */
const tabs = ['Templates', 'Folders', 'Sent'].map(title => ({title, component: page(`The page of ${title}`)}));
const tracker = TimeTrackerController.instance;

export const Bars = () => (
  <Section name="Bars">
    <View style={styles.tabs}>
      <TabNavigation tabsArray={tabs} />
    </View>
    <Row>
      <QNActionButton theme="secondary" text="Start or pause" onPress={() => tracker.recordingInteraction()} />
      <QNActionButton theme="secondary" text="Discard" onPress={() => tracker.discardRecording()} />
    </Row>
    <View style={styles.foot}>
      <PaperText>{'Content that runs on below the button. '.repeat(8)}</PaperText>
      <QNGradientButtonWrapper buttonText="SEND" isEnabled isFloating onPress={() => tracker.startTrackTime()} />
    </View>
    <View style={styles.bar}>
      <TimeTrackerBar />
    </View>
  </Section>
);

/**
 * The fixed heights give each sample its own space inside the section. `foot` also cuts off its
 * text, which is repeated eight times to run on below the button.
 */
const styles = StyleSheet.create({
  tabs: {height: 120},
  text: {padding: 14},
  foot: {height: 140, overflow: 'hidden'},
  bar: {height: 40},
});
