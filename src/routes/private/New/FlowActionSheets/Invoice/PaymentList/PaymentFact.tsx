/*
 * Draws a static row with a title, and an icon and a second line when they are given. The payment
 * sheets use it for entries that have no action. An empty icon or text counts as absent, so no
 * blank element takes up a gap.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** A row that only shows information, and can't be tapped. */
export const PaymentFact = ({title, text, icon}: {title: string; text?: string; icon?: string}) => (
  <View style={styles.row}>
    {icon ? <Icon name={icon} color={Colors.BLACK._TWO} /> : null}
    <View style={styles.texts}>
      <PaperText style={Typography.body18}>{title}</PaperText>
      {text ? <PaperText style={[Typography.body14, {color: Colors.GREY._TWO}]}>{text}</PaperText> : null}
    </View>
  </View>
);

/**
 * The height is a minimum, so that a text of several lines can make the row grow.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50, paddingHorizontal: 14, paddingVertical: 10},
  texts: {flex: 1, gap: 2},
});
