/*
 * Presents the AI composer on a scrollable page with an animation, a list of sections and a link
 * to an article. The texts are plain strings with light marking, which Words splits into styled
 * pieces. The bar's close button, the navigation hook and the GOT IT button all lead to the same
 * close function.
 */
import {Fragment} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {URLS} from '@/constants/AppConstants/URLS';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {Screens} from '@/constants/Screens';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {DraftAnimation} from '../MagicDraft/DraftAnimation';

const FEATURE = EntityUINames.AI_COMPOSER_FEATURE_NAME;
/**
 * The group makes split keep the matches: via *Settings* becomes the parts via, *Settings* and an
 * empty string. The shortest match is taken, so two marked words in one text stay apart. The dot
 * doesn't match a line break, so marked text must stay on one line. The feature's name goes into
 * the pattern unescaped and must not contain characters with a meaning there.
 */
const SPECIAL = new RegExp(`(${FEATURE}|\\*.+?\\*)`);

/**
 * The headings serve as React keys and must differ. Paragraphs insert the name from the constant,
 * because Words only recognises exactly that spelling.
 */
const SECTIONS = [
  {
    heading: 'BEHIND-THE-SCENES MAGIC',
    paragraph: `Think of ${FEATURE} as a trusted virtual assistant who reads and analyzes the inquiry then writes a customized email just for that lead.`,
  },
  {
    heading: 'MORE CLICKS',
    paragraph:
      'Your AI-generated replies will get higher open, delivery, and reply rates from clients, all while avoiding spam filters.',
  },
  {
    heading: 'INCREASE BOOKINGS',
    paragraph:
      'Efficient client communications elevate to your professionalism and increase the chance of booking new clients.',
  },
  {
    heading: 'PERSONAL TOUCH',
    paragraph: `${FEATURE} writes emails with a friendly, personal tone but—to make sure it’s your voice—review, and if needed, edit the draft.`,
  },
  {
    heading: 'BE THE WORDSMITH',
    paragraph: 'AI gives you an edge, but if you want to unleash your inner writer, simply opt out via *Settings*',
  },
];

/** Shows the name of the feature in italics, and text between asterisks in bold. */
const Words = ({text}: {text: string}) =>
  text.split(SPECIAL).map((part, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the text never changes
    <PaperText key={index} style={part === FEATURE ? styles.name : part.startsWith('*') && styles.strong}>
      {part.replaceAll('*', '')}
    </PaperText>
  ));

/**
 * A falsy result means the article didn't open. That is only logged, and the page stays as it is.
 */
async function openArticle() {
  if (!(await openExternalUrl(URLS._AI_COMPOSER_LEARN_MORE))) Log.log('ai composer onPressLearnMore error:');
}

export function AboutMagicDraftView({componentId}: {componentId: string}) {
  // Dismisses the whole modal, so it needs the componentId of this screen.
  const close = () => NavigationAdapter.dismissModal(componentId, 'AboutMagicDraft');
  useNavigationScreen(componentId, {}, close, buttonId => {
    // Other buttons of the bar are ignored.
    if (buttonId === Screens.TABS.NOTIFICATION.INQUIRY.MAGIC_DRAFT._CLOSE_ABOUT_MAGIC_DRAFT) close();
  });

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.column}>
        <View style={styles.box}>
          <DraftAnimation />
        </View>
        <PaperText style={Typography.body18}>
          <Words
            text={
              'The *Quillnest mobile app*\nharnesses the power of AI to give you effective, personalized responses to lead inquiries. \n\nWhen a lead fills in a contact form, our AI drafts a response for you.'
            }
          />
        </PaperText>
        {SECTIONS.map(({heading, paragraph}) => (
          <Fragment key={heading}>
            <PaperText accessibilityRole="header" style={[Typography.subtitle14, styles.heading]}>
              {heading}
            </PaperText>
            <PaperText style={Typography.body18}>
              <Words text={paragraph} />
            </PaperText>
          </Fragment>
        ))}
        <PaperText
          accessibilityRole="link"
          onPress={() => void openArticle()}
          style={[Typography.emphasis18, styles.link]}
        >
          Learn more about <PaperText style={[styles.name, styles.linkColor]}>{FEATURE}</PaperText>
        </PaperText>
      </ScrollView>
      <QNGradientButtonWrapper isFloating isEnabled buttonText="GOT IT" onPress={close} />
    </View>
  );
}

/**
 * The box keeps its proportions on each screen: 32 is the column's padding of 16 on both sides, so
 * a width of 400 gives (400 - 32) * 0.875 = 322. The large bottom padding lets the link scroll
 * clear of the floating button.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  column: {padding: 16, paddingBottom: 150},
  box: {
    height: (SCREEN._WIDTH - 32) * 0.875,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 24,
    borderRadius: 16,
    backgroundColor: Colors.BLUE._THREE_OPACITY_08,
  },
  heading: {marginTop: 24, marginBottom: 8, letterSpacing: 0.4, color: Colors.GREY._TWO},
  name: {fontStyle: 'italic'},
  strong: {fontWeight: 'bold'},
  link: {marginTop: 24, paddingVertical: 10, color: Colors.BLUE._THREE},
  linkColor: {color: Colors.BLUE._THREE},
});
