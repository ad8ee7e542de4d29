/*
 * Fills the file list when it has no rows. Members of the flows cohort see an illustration with a
 * title and an explanation, and others see a single plain line. The cohort flag is read during
 * rendering, and both variants share the title style.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {TestIds} from '@/constants/TestIds';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {SvgImage} from '@/platform/svg';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import files from '@/src/assets/illustrations/files.svg';

/**
 * These names are put into the explanation below, so its wording follows the constants.
 */
const {FILES_MANY, FILE_SINGLE} = EntityUINames;

export const NoFilesView = () =>
  FeatureFlagController.instance.isInFlowsCohort ? (
    <View style={styles.place} testID={TestIds.PROJECT.VIEW._EMPTY_STATE_SFB}>
      <SvgImage source={files} width={220} height={168} />
      <PaperText style={[Typography.title20, styles.title]}>The best file cabinet, ever</PaperText>
      <PaperText style={[Typography.emphasis16, styles.text]}>
        {`This is where you manage all the ${FILES_MANY}, images and any other attachments related to your project. ` +
          `The coolest thing? You can track exactly what’s happening with each ${FILE_SINGLE}.`}
      </PaperText>
    </View>
  ) : (
    <View style={styles.plain}>
      <PaperText style={[Typography.emphasis20, styles.title, styles.plainTitle]}>No files sent, yet.</PaperText>
    </View>
  );

/**
 * The illustrated variant has a minimum height, so longer text can stretch it: a screen height of
 * 800 gives at least 425. In the plain variant, plainTitle comes last in the style array, so its
 * weight wins over the one from Typography.
 */
const styles = StyleSheet.create({
  place: {
    minHeight: SCREEN._HEIGHT - 375,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
  },
  plain: {height: 400, alignItems: 'center', paddingTop: 140},
  title: {marginTop: 24, marginBottom: 12, textAlign: 'center'},
  plainTitle: {fontWeight: '500'},
  text: {textAlign: 'center', color: Colors.GREY._TWO},
});
