/*
 * Shows the mock document that fits the member's intent: a lone invoice, or a contract with an
 * invoice on a second page. The step in the store controls the second page. On the last step
 * scrolling is unlocked, the dots appear, and two timers turn to the invoice and back again.
 */
import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {isForContracts} from '@/controllers/Onboarding/getIntent';
import {useCarousel} from '@/src/app/Components/pages/useCarousel';
import {rootStore} from '@/stores/rootStore';
import {ContractCanvas} from './ContractCanvas';
import {InvoiceCanvas} from './InvoiceCanvas';
import type {MockDocument} from './mockDocument';

const [CONTRACT, INVOICE] = [0, 1];
/**
 * Both times are added up for the way back: the invoice appears after 1000 ms and the contract
 * returns after 3000 ms.
 */
const MS_UNTIL_INVOICE = 1000;
const MS_OF_INVOICE = 2000;

/** If the member is interested in contracts, the last step also shows the contract's invoice. */
export const SendTestFlowCanvas = observer(function SendTestFlowCanvas(document: MockDocument) {
  // Has to stay equal to LAST_STEP in the view controller of this flow.
  const isFinished = rootStore.alternateOnboardingStore.alternateOnboardingData.sendTestFlowStep === 4;
  return (
    <View style={styles.canvas} testID="given look">
      {isForContracts() ? (
        <BothDocuments document={document} isInvoiceShown={isFinished} />
      ) : (
        <>
          <InvoiceCanvas {...document} />
          <View style={styles.dots} />
        </>
      )}
    </View>
  );
});

/**
 * Both pages stay mounted side by side, so aria-hidden keeps screen readers away from the one that
 * is out of view.
 */
function BothDocuments({document, isInvoiceShown}: {document: MockDocument; isInvoiceShown: boolean}) {
  const {width, page, turnTo, scrollProps} = useCarousel();

  // Leaving the last step or the screen clears both timers, so no page turns afterwards. A new
  // turnTo function would also start the timers again, so it should stay the same between renders.
  useEffect(() => {
    if (!isInvoiceShown) return;
    const timers = [
      setTimeout(() => turnTo(INVOICE), MS_UNTIL_INVOICE),
      setTimeout(() => turnTo(CONTRACT), MS_UNTIL_INVOICE + MS_OF_INVOICE),
    ];
    return () => timers.forEach(clearTimeout);
  }, [isInvoiceShown, turnTo]);

  return (
    <>
      <ScrollView {...scrollProps} scrollEnabled={isInvoiceShown} contentContainerStyle={styles.pages}>
        <View aria-hidden={page !== CONTRACT} style={[styles.page, {width}]}>
          <ContractCanvas {...document} />
        </View>
        <View aria-hidden={page !== INVOICE} style={[styles.page, {width}]}>
          <InvoiceCanvas {...document} />
        </View>
      </ScrollView>
      <View style={styles.dots}>
        {isInvoiceShown &&
          [CONTRACT, INVOICE].map(index => <View key={index} style={[styles.dot, index === page && styles.current]} />)}
      </View>
    </>
  );
}

/**
 * The row of dots keeps its height of 25 while it's empty, so the document doesn't change size
 * when the dots appear.
 */
const styles = StyleSheet.create({
  canvas: {flex: 1},
  pages: {height: '100%'},
  // Leaves room for the shadow of the document.
  page: {height: '100%', paddingBottom: 8},
  dots: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, height: 25},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.GREY._FOUR},
  current: {backgroundColor: Colors.BLUE._THREE},
});
