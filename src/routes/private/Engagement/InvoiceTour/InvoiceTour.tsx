/*
 * Lays out the invoice tour: the invoice at the back and a sheet with the explaining pages in
 * front. The view controller owns the step, which is passed to the invoice, the carousel and the
 * buttons so that they move together. NEXT and PREVIOUS change the step; GOT IT and the header's
 * button call `closeTour`, which closes the sheet, and the sheet's `onClose` leads to `onClosed`,
 * where the overlay is dismissed.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SheetScrollView} from '@/platform/bottomSheet';
import {SvgImage} from '@/platform/svg';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {PagerCarousel} from '@/src/app/Components/pages/PagerCarousel';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {InvoiceAndHeader} from './InvoiceAndHeader';
import {PAGES} from './pages';
import {useInvoiceTourViewController} from './useInvoiceTourViewController';

/**
 * Fragments are nested in one text element so that a bold part such as 'Bill to' flows within its
 * sentence. The text serves as key and must be unique within a page.
 */
const Page = ({page: {title, description, image}}: {page: (typeof PAGES)[number]}) => (
  <View style={styles.page}>
    <PaperText accessibilityRole="header" style={Typography.display24}>
      {title}
    </PaperText>
    <PaperText style={Typography.body18}>
      {description.map(({text, bold}) => (
        <PaperText key={text} style={bold && styles.bold}>
          {text}
        </PaperText>
      ))}
    </PaperText>
    {image ? <SvgImage source={image.svg} width="100%" height={image.height} /> : null}
  </View>
);

export function InvoiceTour({componentId, data}: {componentId: string; data: {isFromMenu: boolean}}) {
  const {actionSheetRef, step, isLast, isLeaving, closeTour, onNext, onBack, onClosed} = useInvoiceTourViewController(
    componentId,
    data.isFromMenu,
  );

  // The counter reads '1 of 6' at step 0 and '6 of 6' at step 5. The seventh page is the closing
  // one and shows no count, so the fixed 6 has to remain one less than the length of `PAGES`. At
  // step 0 there is no PREVIOUS button, and NEXT takes the large size instead.
  return (
    <View style={StyleSheet.absoluteFill}>
      <InvoiceAndHeader step={step} isLeaving={isLeaving} closeTour={closeTour} />
      <UltraActionSheet
        actionSheetRef={actionSheetRef}
        onClose={onClosed}
        withOverlay={false}
        useScrollView={false}
        accessibilityLabel="Invoice tour"
      >
        <View style={styles.head}>
          <Icon name="tour" color={Colors.BLUE._THREE} />
          {isLast ? null : <PaperText style={[Typography.body16, styles.grey]}>{`${step + 1} of 6`}</PaperText>}
        </View>
        <SheetScrollView style={styles.pages}>
          <PagerCarousel position={step}>
            {PAGES.map(page => (
              <Page key={page.title} page={page} />
            ))}
          </PagerCarousel>
        </SheetScrollView>
        <View style={styles.buttons}>
          {step > 0 && !isLast ? <QNActionButton text="PREVIOUS" theme="secondary" onPress={onBack} /> : null}
          {isLast ? (
            <QNActionButton text="GOT IT" theme="primary alternative" size="large" onPress={closeTour} />
          ) : (
            <QNActionButton
              text="NEXT"
              theme="primary alternative"
              size={step > 0 ? 'medium' : 'large'}
              onPress={onNext}
            />
          )}
        </View>
      </UltraActionSheet>
    </View>
  );
}

/**
 * `pages` does not grow, so the scroll view is no taller than its content. The horizontal padding
 * of `page` is what `DRAWING_WIDTH` subtracts in the page data.
 */
const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 40, paddingHorizontal: 16},
  grey: {color: Colors.GREY._TWO},
  pages: {flexGrow: 0},
  page: {gap: 12, paddingHorizontal: 16, paddingBottom: 30},
  bold: {fontWeight: 'bold'},
  buttons: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingBottom: 24},
});
