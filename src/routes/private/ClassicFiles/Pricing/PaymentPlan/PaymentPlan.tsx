/*
 * Lays out the payment plan as a list of cards above a summary bar. usePaymentPlan supplies the
 * file, the list props and the handlers, and this component binds them to each payment. As an
 * observer, it renders again when the observable file data it reads changes.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {VirtualList} from '@/src/app/Components/lists/VirtualList';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {GrandTotalBar} from '../GrandTotalBar';
import {PaymentCard} from './PaymentCard';
import {PlanDifference} from './PlanDifference';
import {type PaymentPlanProps, usePaymentPlan} from './usePaymentPlan';

export const PaymentPlan = observer(function PaymentPlan({componentId, data}: PaymentPlanProps) {
  const plan = usePaymentPlan(componentId, data);
  const {file} = plan;
  // The difference is converted to a number before the comparison, so a text such as "0.00" counts
  // as balanced too.
  const isBalanced = Number(file.getPricingSubtractObject().subtraction) === 0;

  // The payments are copied into a new array on each render. List positions start at 0, so 1 is
  // added for the cards and handlers, which count from 1.
  return (
    <View style={styles.screen}>
      <VirtualList
        {...plan.listProps}
        data={[...file.getPayments()]}
        renderItem={({item, index}) => (
          <PaymentCard
            row={plan.editsOf(item)}
            payment={item}
            file={file}
            index={index + 1}
            dueText={plan.dueDateOf(item).string}
            onDatePress={() => plan.onDatePress(item, index + 1)}
            onMenuPress={() => plan.onMenuPress(item, index + 1)}
          />
        )}
        contentContainerStyle={styles.list}
      />
      {isBalanced ? <GrandTotalBar file={file} /> : <PlanDifference file={file} />}
      <KeyboardSpacer />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  list: {paddingTop: 10, paddingBottom: 80},
});
