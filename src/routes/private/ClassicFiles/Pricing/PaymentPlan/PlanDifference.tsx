/*
 * Explains a gap between the payment plan and the grand total, with wording and colour that depend
 * on whether the file can be edited. In an editable file it's an error that gives the size of the
 * gap. Otherwise it's a neutral notice that presents the gap as the result of a refund.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {formatPriceWithCurrency} from '@/core/common/money';
import {roundTo} from '@/core/common/numbers';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** Shown below the payment plan if its payments don't add up to the grand total. */
export const PlanDifference = observer(function PlanDifference({file}: {file: NonRealmWorkspaceFile}) {
  const {subtraction, describingText} = file.getPricingSubtractObject();
  const total = Number(file.getTotalPrice());
  const canEdit = file.canEdit();
  // With a total of 100 and a subtraction of 20, the read-only text goes from 100 to 80. The
  // rounding removes floating-point remainders: 0.3 - 0.1 gives 0.19999999999999998, which becomes
  // 0.2.
  return (
    <View accessibilityLiveRegion="polite" style={[styles.notice, canEdit && styles.error]}>
      {canEdit ? (
        <PaperText style={[Typography.body14, styles.text]}>
          Payment plan is <Money amount={Number(subtraction)} /> {describingText}
          {'\n'}than grand total of <Money amount={total} />
        </PaperText>
      ) : (
        <PaperText style={[Typography.body14, styles.text]}>
          Refund has changed the payment plan total{'\n'}from <Money amount={total} /> to{' '}
          <Money amount={roundTo(total - Number(subtraction), 2)} />
        </PaperText>
      )}
    </View>
  );
});

/**
 * Nested inside another text, so the amount flows within the sentence and differs only in its type
 * style.
 */
const Money = ({amount}: {amount: number}) => (
  <PaperText style={[Typography.title14, styles.text]}>{formatPriceWithCurrency(amount)}</PaperText>
);

const styles = StyleSheet.create({
  notice: {height: 74, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.BLUE._NAVY},
  error: {backgroundColor: Colors._QUILLNEST_RED},
  text: {textAlign: 'center', color: Colors.WHITE._ONE},
});
