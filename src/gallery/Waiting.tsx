/*
 * Shows the loaders and progress signs side by side, and below them two waiting views, one with a
 * plain message and one with layout B and a title of two lines. All values are fixed, so the
 * circle stays at 0.4 and no real work is being awaited.
 */
import {StyleSheet, View} from 'react-native';
import {PROGRESS_CIRCLE} from '@/constants/AppConstants/PROGRESS_CIRCLE';
import {Colors} from '@/constants/Colors';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';
import {PendingView} from '@/src/app/Components/motion/PendingView';
import {ProgressCircle} from '@/src/app/Components/motion/ProgressCircle';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {Row, Section} from './Section';

export const Waiting = () => (
  <Section name="Waiting">
    <Row>
      <NewBrandLoader />
      <Spinner />
      <Spinner size={14} />
      <ProgressCircle progress={0.4} color={Colors.BLUE._THREE} showsText />
    </Row>
    <View style={styles.frame}>
      <PendingView message="Loading..." progressType={PROGRESS_CIRCLE} />
    </View>
    <View style={styles.frame}>
      <PendingView
        layout="B"
        title="Creating a new project"
        titleSecondLine="Whitaker & Cole Wedding"
        details="This takes a moment"
        progressType={PROGRESS_CIRCLE}
        duration={2000}
        style={styles.dark}
      />
    </View>
  </Section>
);

/**
 * The waiting views get a frame of fixed height because the page around them scrolls and so sets
 * no height that they could fill.
 */
const styles = StyleSheet.create({frame: {height: 260}, dark: {backgroundColor: Colors._QUILLNEST}});
