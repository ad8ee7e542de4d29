import {useMemo} from 'react';
import {StyleSheet, type TextStyle} from 'react-native';
import {openLink} from '@/bridge/openLink';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {htmlToElement} from './htmlToElement';

interface HTMLViewProps {
  value?: string;
  /** The styles by lower-case tag. They replace the default styles. */
  stylesheet?: Record<string, TextStyle>;
  style?: TextStyle;
  onLinkPress?(url: string): unknown;
}

/** Shows the HTML of an email as text that can be selected. */
export function HTMLView({value = '', stylesheet, style, onLinkPress = openLink}: HTMLViewProps) {
  const elements = useMemo(() => htmlToElement(value), [value]);
  const styles: Record<string, TextStyle> = {...defaults, ...stylesheet};

  return (
    <PaperText selectable style={style}>
      {elements.map(({text, tag = '', href}, index) => (
        <PaperText
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never change places
          key={index}
          accessibilityRole={href ? 'link' : undefined}
          onPress={href ? () => onLinkPress(href) : undefined}
          style={styles[tag]}
        >
          {text}
        </PaperText>
      ))}
    </PaperText>
  );
}

const strong: TextStyle = {fontWeight: '500'};
const slanted: TextStyle = {fontStyle: 'italic'};
const code: TextStyle = {fontFamily: 'Menlo'};

const defaults = StyleSheet.create({
  b: strong,
  strong,
  i: slanted,
  em: slanted,
  pre: code,
  code,
  a: {fontWeight: '500', color: Colors.BLUE._THREE},
});
