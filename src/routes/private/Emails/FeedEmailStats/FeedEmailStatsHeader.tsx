/*
 * Renders the top of the email status list: when the email was sent, who sent it, and then either
 * a "TO" caption for the rows below or a section with details.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface Section {
  header: string;
  title?: string | null;
  subTitle?: string | null;
}

interface FeedEmailStatsHeaderProps {
  sentOn: Section;
  sender: Section;
  /**
   * Decides the last part of the header. With tracking, `hasRows` decides if "TO" appears, so that
   * the caption never stands above an empty list. Without tracking, the texts of `details` are
   * shown instead.
   */
  details: Section & {isTracking: boolean};
  hasRows: boolean;
}

export const FeedEmailStatsHeader = ({sentOn, sender, details, hasRows}: FeedEmailStatsHeaderProps) => (
  <View style={styles.header}>
    <FeedEmailStatsSection {...sentOn} />
    <FeedEmailStatsSection {...sender} />
    {details.isTracking ? hasRows && <Caption text="TO" /> : <FeedEmailStatsSection {...details} />}
  </View>
);

/**
 * An empty or missing `subTitle` takes no space, while the line for `title` is rendered in any
 * case.
 */
const FeedEmailStatsSection = ({header, title, subTitle}: Section) => (
  <View style={styles.section}>
    <Caption text={header} />
    <PaperText style={Typography.body16}>{title}</PaperText>
    {subTitle ? <PaperText style={[Typography.body14, styles.second]}>{subTitle}</PaperText> : null}
  </View>
);

const Caption = ({text}: {text: string}) => (
  <PaperText accessibilityRole="header" aria-level={2} style={[Typography.emphasis14, styles.caption]}>
    {text}
  </PaperText>
);

const styles = StyleSheet.create({
  header: {paddingTop: 24, paddingHorizontal: 14},
  section: {marginBottom: 32},
  caption: {lineHeight: 18, marginBottom: 4, color: Colors.GREY._TWO},
  second: {color: Colors.GREY._TWO},
});
