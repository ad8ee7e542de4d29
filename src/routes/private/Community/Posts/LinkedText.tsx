import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {WebViewScreens} from '@/bridge/WebViewScreens';
import {Colors} from '@/constants/Colors';
import {openExternalUrl} from '@/core/openExternalUrl';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {splitLinks} from './postTexts';

const open = (url: string) =>
  url.startsWith('mailto:')
    ? openExternalUrl(url)
    : WebViewScreens.startWebModal({requestURL: url, isAuthenticatedRequest: false});

/** What somebody wrote, with the addresses in it to be tapped. */
export const LinkedText = ({text, style}: {text: string; style?: StyleProp<TextStyle>}) => (
  <PaperText selectable style={[Typography.body16, style]}>
    {splitLinks(text).map((piece, index) =>
      piece.url ? (
        <PaperText
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text never move
          key={index}
          accessibilityRole="link"
          onPress={() => open(piece.url ?? '')}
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
