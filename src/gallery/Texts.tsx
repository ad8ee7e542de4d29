/*
 * Prints a sample line in each style of Typography, labelled with the style's key, so a new style
 * shows up without a change here. Two more lines try QNText and a handwriting font.
 */
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {QNText} from '@/src/app/Components/texts/QNText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {Section} from './Section';

export const Texts = () => (
  <Section name="Texts">
    {Object.entries(Typography).map(([name, style]) => (
      <PaperText key={name} style={style}>
        {name}: Whitaker & Cole
      </PaperText>
    ))}
    <QNText style={{fontWeight: '500', fontSize: 16}}>Amounts stand in columns: $1,850.00</QNText>
    <PaperText style={{fontFamily: 'Allura', fontSize: 32}}>Nora Whitaker</PaperText>
  </Section>
);
