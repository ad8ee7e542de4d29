/*
 * Presents the referral offer, with a loader until the view controller has finished loading. The
 * component keeps no state: the hook supplies the campaign, the two progress flags and the actions
 * behind the button and links. The campaign may be absent, in which case the texts leave out the
 * amounts but the rest of the page, including the refer button, stays the same.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {ShowReferralSource} from '@/constants/ShowReferralSource';
import {AnimatedView} from '@/platform/animation';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/referral.svg';
import step from '@/src/assets/illustrations/referral-step.svg';
import {useReferralViewController} from './useReferralViewController';

/**
 * Used for both the page padding and the picture height, which have to agree.
 */
const SIDE = 14;
/**
 * Scales a picture of 358 by 152 to the width of the card. On a screen 390 wide the card is 362,
 * which gives a height of about 154.
 */
const PICTURE_HEIGHT = ((SCREEN._WIDTH - 2 * SIDE) * 152) / 358;

/**
 * Callers pass the text in braces because '\n' is a line break only in a JavaScript string; in a
 * quoted JSX attribute it would show as a backslash and an n.
 */
const Step = ({text}: {text: string}) => <PaperText style={[Typography.subtitle16, styles.centred]}>{text}</PaperText>;
const Arrow = () => <SvgImage source={step} width={40} height={40} />;

export function Referral(props: {componentId: string; source: ShowReferralSource}) {
  // `isLoading` replaces the whole page, whereas `isAsking` only marks the refer button as busy
  // and leaves the page in place.
  const {isLoading, isAsking, campaign, referAFriend, openSeeHowMuch, openTerms} = useReferralViewController(props);
  // Returning early means that the page below mounts after loading, so its fade-in plays when the
  // content appears and not behind the loader.
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <NewBrandLoader scale={0.7} />
      </View>
    );
  }

  // With a `maxCommissionAmount` of 50 the heading ends in 'up to $50 per referral' on its own
  // line. The first dollar sign in the template is literal and the second opens the placeholder.
  // Without a campaign the heading stops after 'earn', and the text below mentions neither
  // discount nor cash.
  return (
    <AnimatedView animation="fadeIn" style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <SvgImage source={picture} width="100%" height={PICTURE_HEIGHT} style={styles.picture} />
          <PaperText accessibilityRole="header" style={[Typography.display24, styles.centred]}>
            {`Spread the word and earn${campaign ? `\nup to $${campaign.maxCommissionAmount} per referral` : ''}`}
          </PaperText>
          <PaperText style={[Typography.body16, styles.centred, styles.grey]}>
            {campaign
              ? `Share how Quillnest improved your\nclientflow—referrals get a ${campaign.discountAmountText},\nyou earn extra cash.`
              : 'Share how Quillnest improved your\nclientflow.'}
          </PaperText>
        </View>
        <View style={styles.middle}>
          <View style={styles.steps}>
            <Step text={'You\nshare'} />
            <Arrow />
            <Step text={'They\nsubscribe'} />
            <Arrow />
            <Step text={'You\nearn'} />
          </View>
          <Pressable
            accessibilityRole="link"
            onPress={openSeeHowMuch}
            style={({pressed}) => [styles.link, pressed && styles.pressed]}
          >
            <PaperText style={[Typography.emphasis16, {color: Colors.BLUE._THREE}]}>
              See how much you can earn
            </PaperText>
          </Pressable>
        </View>
        <View>
          <QNActionButton text="REFER & EARN" size="large" isBusy={isAsking} onPress={referAFriend} />
          <Pressable
            accessibilityRole="link"
            onPress={openTerms}
            style={({pressed}) => [styles.link, pressed && styles.pressed]}
          >
            <PaperText style={[Typography.caption12, styles.grey]}>Terms & conditions apply</PaperText>
          </Pressable>
        </View>
      </ScrollView>
    </AnimatedView>
  );
}

/**
 * `content` grows to at least the screen's height and spreads its three blocks over it; on a short
 * screen they keep a gap of 24 and scroll. `card` hides overflow so that the picture follows its
 * rounded corners. `link` has a minimum height of 44 to give its small text a larger area to
 * press.
 */
const styles = StyleSheet.create({
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  page: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  content: {flexGrow: 1, justifyContent: 'space-between', gap: 24, padding: SIDE},
  card: {
    gap: 12,
    paddingBottom: 24,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 4px rgba(0,18,71,.06)',
  },
  picture: {marginBottom: 12, backgroundColor: Colors.BLUE._NINE},
  centred: {textAlign: 'center'},
  grey: {color: Colors.GREY._TWO},
  middle: {gap: 16},
  steps: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly'},
  link: {alignSelf: 'center', alignItems: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 16},
  pressed: {opacity: 0.6},
});
