/*
 * Draws a divider and a header of icon and title above the children it is given, to set one group
 * of fields apart from the one before.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperDivider} from '@/src/app/Components/lists/PaperDivider';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface MeetingSectionProps {
  icon: string;
  title: string;
  children: ReactNode;
}

export const MeetingSection = ({icon, title, children}: MeetingSectionProps) => (
  <View>
    <PaperDivider style={styles.divider} />
    <View style={styles.head}>
      <Icon name={icon} color={Colors.GREY._TWO} />
      <PaperText accessibilityRole="header" style={[Typography.title14, styles.title]}>
        {title}
      </PaperText>
    </View>
    {children}
  </View>
);

/**
 * The divider's negative margin cancels 14 points of the parent's horizontal padding on both
 * sides, so the line reaches further out than the header and the fields.
 */
const styles = StyleSheet.create({
  divider: {marginHorizontal: -14, marginTop: 8},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 20},
  title: {color: Colors.GREY._TWO},
});
