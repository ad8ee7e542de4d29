/*
 * Shows a payment status as a small colored chip. The same text is displayed and passed to
 * getPaymentStatusStyle, which supplies the background color.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {getPaymentStatusStyle} from './paymentStatusStyle';

export const PaymentStatusTitleElement = ({status}: {status: string}) => (
  <PaperText
    numberOfLines={1}
    style={[Typography.emphasis12, styles.chip, {backgroundColor: getPaymentStatusStyle(status).color}]}
  >
    {status}
  </PaperText>
);

/**
 * Hiding the overflow clips the text's background to the rounded corners.
 */
const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    marginLeft: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    color: Colors.WHITE._ONE,
  },
});
