/*
 * Draws a text in which the links can be tapped. The text is split into pieces: those with a url
 * become nested text elements with their own tap handler, and the others stay plain strings, so
 * everything flows as one selectable paragraph.
 */
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {Colors} from '@/constants/Colors';
import {openExternalUrl} from '@/core/openExternalUrl';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {splitLinks} from './postTexts';

interface LinkedTextProps {
  text: string;
  /** Links open in the phone's browser, not in the app. */
  opensOutside?: boolean;
  /**
   * Applies to the whole paragraph. Links set Typography.body16 and their colour again, so those
   * values win over this style inside a link.
   */
  style?: StyleProp<TextStyle>;
}

/**
 * Mail links leave the app whatever isOutside says. A web link goes to the in-app modal unless
 * isOutside is true, and the modal is then opened without an authenticated request.
 */
const open = (url: string, isOutside?: boolean) =>
  isOutside || url.startsWith('mailto:')
    ? openExternalUrl(url)
    : WebViewScreens.startWebModal({requestURL: url, isAuthenticatedRequest: false});

export const LinkedText = ({text, opensOutside, style}: LinkedTextProps) => (
  <PaperText selectable style={[Typography.body16, style]}>
    {splitLinks(text).map((piece, index) =>
      piece.url ? (
        <PaperText
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text never move
          key={index}
          accessibilityRole="link"
          onPress={() => open(piece.url ?? '', opensOutside)}
          style={[Typography.body16, styles.link]}
        >
          {piece.text}
        </PaperText>
      ) : (
        piece.text
      ),
    )}
  </PaperText>
);

const styles = StyleSheet.create({link: {color: Colors.BLUE._THREE}});
