/*
 * Renders the centred heading and subtitle shared by the phone number and code forms, passing the
 * subtitle through reflow first.
 */
import {StyleSheet, View} from 'react-native';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {reflow} from '@/src/app/Components/texts/reflow';
import {Typography} from '@/src/app/Components/texts/Typography';

export const TitleSection = ({title, subtitle}: {title: string; subtitle: string}) => (
  <View style={styles.section}>
    <Header style={styles.title}>{title}</Header>
    <PaperText style={[Typography.body16, styles.subtitle]}>{reflow(subtitle)}</PaperText>
  </View>
);

/**
 * The zero margin leaves the distance between title and subtitle to the section's gap.
 */
const styles = StyleSheet.create({
  section: {marginTop: 22, gap: 12},
  title: {marginBottom: 0, textAlign: 'center'},
  subtitle: {textAlign: 'center'},
});
