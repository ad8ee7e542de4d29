/*
 * Asks how the member heard about the product and shows the answers as pills that zoom in at
 * random moments. Order and delays are drawn once per mount, and the pills are created when the
 * page is first shown and then kept. A tap sends the answer's id through answer, and the
 * highlighted pill is the one whose id the store holds.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QuizQuestionsKeys} from '@/controllers/Onboarding/quiz';
import {AnimatedView} from '@/platform/animation';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {OnboardingTitleAndSubtitle} from './OnboardingTitleAndSubtitle';
import type {Answer} from './useRegistrationFlowViewController';

/**
 * The keys are the ids that are passed on and compared with the stored answer, while the titles
 * are only displayed. A title can be reworded freely, but a changed key no longer matches an
 * answer stored under the old one.
 */
const ANSWERS = {
  referral: 'Referral',
  twitter: 'Twitter',
  verdelleSociety: 'Verdelle',
  reviewSites: 'Review Sites',
  searchEngine: 'Web Search',
  facebookInstagram: 'Facebook / Instagram',
  onlineAd: 'Online ad',
  youtube: 'YouTube',
  reddit: 'Reddit',
  tiktok: 'TikTok',
  podcastRadio: 'Podcast / Radio',
  linkedin: 'Linkedin',
  tv: 'TV',
  pinterest: 'Pinterest',
  snapchat: 'Snapchat',
  other: 'Other',
};
/**
 * Upper limit of the random delays, so the last pill starts to appear less than 900 ms after the
 * first showing.
 */
const MS_OF_ARRIVALS = 900;

/** The answers are in random order, so that none of them is always the first. */
export const HDYHAU = observer(function HDYHAU({isShown, answer}: {isShown: boolean; answer: Answer}) {
  // The initializer runs only on mount, so the pills don't jump on a re-render. Each answer draws
  // its place before the sort, which gives the comparison fixed numbers: places 0.7, 0.2 and 0.5
  // put the second answer first, then the third, then the first.
  const [answers] = useState(() =>
    Object.entries(ANSWERS)
      .map(([id, title]) => ({id, title, place: Math.random(), delay: Math.random() * MS_OF_ARRIVALS}))
      .sort((one, other) => one.place - other.place),
  );
  const [wasShown, setWasShown] = useState(false);
  // Setting state during render makes React render again at once, and the wasShown check prevents
  // an endless loop. The flag is never reset, so the pills don't zoom in again when the member
  // comes back to this page.
  if (isShown && !wasShown) setWasShown(true);
  // Stays undefined until there is an answer, and then no pill is marked.
  const chosen = rootStore.alternateOnboardingStore.alternateOnboardingData.hdyhau?.[QuizQuestionsKeys.SELECT_HDYHAU];

  return (
    <ScrollView accessibilityRole="radiogroup">
      <OnboardingTitleAndSubtitle titleText={'How did you hear about\nQuillnest?'} />
      <View style={styles.pills}>
        {wasShown &&
          answers.map(({id, title, delay}) => (
            <AnimatedView key={id} animation="zoomIn" delay={delay}>
              <Pressable
                accessibilityRole="radio"
                aria-checked={chosen === id}
                onPress={() => answer({hdyhau: {[QuizQuestionsKeys.SELECT_HDYHAU]: id}}, 'select_hdyhau', id)}
                style={({pressed}) => [styles.pill, (chosen === id || pressed) && styles.chosen]}
              >
                <PaperText style={[Typography.body16, chosen === id ? styles.white : styles.blue]}>{title}</PaperText>
              </Pressable>
            </AnimatedView>
          ))}
      </View>
    </ScrollView>
  );
});

/**
 * The radius is half the height of 44, which makes the ends of a pill fully round.
 */
const styles = StyleSheet.create({
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 12,
    marginTop: 16,
    paddingHorizontal: 20,
  },
  pill: {
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: Colors.BLUE._THREE_OPACITY_10,
  },
  chosen: {backgroundColor: Colors.BLUE._THREE},
  blue: {color: Colors.BLUE._THREE},
  white: {color: Colors.WHITE._ONE},
});
