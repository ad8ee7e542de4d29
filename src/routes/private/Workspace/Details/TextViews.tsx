/*
 * Draws the text elements of the project details in two sizes, each inside the shared row frame
 * with its optional title. The text is selectable in both, so that it can be copied.
 */
import {StyleSheet} from 'react-native';
import type {ProjectDetailsElement} from '@/controllers/Projects/ProjectDetailsSection';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {SectionListItemView} from './SectionListItemView';

interface TextViewProps {
  element: ProjectDetailsElement;
}

export const ShortTextView = ({element: {titleObj, text}}: TextViewProps) => (
  <SectionListItemView titleObj={titleObj}>
    <PaperText selectable style={Typography.body20}>
      {text}
    </PaperText>
  </SectionListItemView>
);

/**
 * Differs from the short form in its smaller type and in the 4 points that part it from the title.
 */
export const LongTextView = ({element: {titleObj, text}}: TextViewProps) => (
  <SectionListItemView titleObj={titleObj}>
    <PaperText selectable style={[Typography.body16, styles.long]}>
      {text}
    </PaperText>
  </SectionListItemView>
);

const styles = StyleSheet.create({long: {marginTop: 4}});
