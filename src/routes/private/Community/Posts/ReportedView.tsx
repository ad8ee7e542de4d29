/*
 * Provides two covers for a post that the member has reported: one lies over a card in the list,
 * the other fills the full view and has a button to leave it. They share the wording and the link
 * to the guidelines, but only the full one takes a callback, as its screen has to be closed by its
 * owner.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {URLS} from '@/constants/AppConstants/URLS';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import hands from '@/src/assets/illustrations/reported-hands.svg';

/**
 * Kept apart from REVIEW because the full view shows it as a header. The card joins both into one
 * paragraph.
 */
const THANKS = 'Thanks for being an awesome community member. We appreciate you.';
/**
 * The space at the end separates "the" from the link that follows directly.
 */
const REVIEW = 'We will be reviewing your report ASAP. In the meantime you can check out the ';

const openGuidelines = () =>
  WebViewScreens.startWebModal({requestURL: URLS._OPPORTUNITIES_GUIDELINES, isAuthenticatedRequest: false});

const Guidelines = () => <PaperText style={styles.link}>Opportunity Guidelines.</PaperText>;

/**
 * Takes its size from the parent through absoluteFill, so the parent has to keep a height of its
 * own. The whole paragraph opens the guidelines, not just the coloured words.
 */
export const ReportedView = () => (
  <View style={[StyleSheet.absoluteFill, styles.card]}>
    <SvgImage source={hands} width={100} height={100} />
    <Pressable accessibilityRole="link" onPress={openGuidelines}>
      <PaperText style={styles.text}>
        {`${THANKS} ${REVIEW}`}
        <Guidelines />
      </PaperText>
    </Pressable>
  </View>
);

/**
 * Covers its parent, so it must be drawn after the content that it hides. The background is opaque
 * only as far as Colors.WHITE._ONE is.
 */
export const ReportedFullView = ({onPress}: {onPress(): void}) => (
  <View style={[StyleSheet.absoluteFill, styles.page]}>
    <PaperText accessibilityRole="header" style={styles.title}>
      {THANKS}
    </PaperText>
    <Pressable accessibilityRole="link" onPress={openGuidelines}>
      <PaperText style={styles.pageText}>
        {REVIEW}
        <Guidelines />
      </PaperText>
    </Pressable>
    <QNActionButton size="large" text="GOT IT" customContainerStyle={styles.button} onPress={onPress} />
  </View>
);

/**
 * In "link", the undefined size and line height have to come after the spread: they drop the
 * values of emphasis16, so the link can take on those of the text around it, body16 on the card
 * and body18 on the page.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 22,
    paddingHorizontal: 35,
    backgroundColor: Colors.GREY._ONE,
  },
  text: {...Typography.body16, lineHeight: 21, textAlign: 'center'},
  link: {...Typography.emphasis16, fontSize: undefined, lineHeight: undefined, color: Colors._QUILLNEST},
  page: {alignItems: 'center', paddingTop: 78, paddingHorizontal: 30, backgroundColor: Colors.WHITE._ONE},
  title: {...Typography.display24, lineHeight: 34, textAlign: 'center'},
  pageText: {marginTop: 20, ...Typography.body18, textAlign: 'center', color: Colors.GREY._TWO},
  button: {marginTop: 90},
});
