/*
 * Provides the text pieces of a message: a paragraph, and a link that can be nested in it.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {tryAndLog} from '@/core/tryAndLog';
import {links} from '@/platform/links';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** A paragraph of a message. It may contain a `LinkText`. */
export const ErrorText = ({children}: {children: ReactNode}) => (
  <PaperText style={[Typography.body18, styles.paragraph]}>{children}</PaperText>
);

/**
 * It is a text and not a `Pressable`, so that it flows within the lines of the surrounding
 * paragraph. Opening the address runs inside `tryAndLog`, and nothing waits for the result.
 */
export const LinkText = ({url, children}: {url: string; children: string}) => (
  <PaperText
    accessibilityRole="link"
    onPress={() => void tryAndLog('A link', () => links.openURL(url))}
    style={[Typography.body18, styles.link]}
  >
    {children}
  </PaperText>
);

const styles = StyleSheet.create({
  paragraph: {marginVertical: 20},
  link: {color: Colors.BLUE._THREE},
});
