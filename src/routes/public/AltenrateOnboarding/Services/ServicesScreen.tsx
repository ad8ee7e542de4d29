/*
 * Shows the form in which the member lists services and prices, with their total below. The view
 * controller supplies the services, the check of a price and the actions, and this screen ties
 * them to the items by index. Errors and the total are worked out from the services at each
 * render, so no copy of them can fall behind.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {TestIds} from '@/constants/TestIds';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperDivider} from '@/src/app/Components/lists/PaperDivider';
import {FormPage} from '@/src/app/Components/screens/FormPage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {OnboardingTitleAndSubtitle} from '../RegistrationFlow/OnboardingTitleAndSubtitle';
import {totalOf} from './prices';
import {ServiceItem} from './ServiceItem';
import {useServicesViewController} from './useServicesViewController';

/**
 * Wrapped in observer so that a change in store data read during the render, also inside the hook,
 * draws the form again.
 */
export const ServicesScreen = observer(function ServicesScreen({componentId}: {componentId: string}) {
  const {invoiceServices, priceError, onEditServiceName, onEditServicePrice, onDoneEditServices} =
    useServicesViewController(componentId);

  // Each item's callbacks carry its index, because names can change or be equal: typing in the
  // second price field calls onEditServicePrice with the text and 1. The button stays enabled, so
  // what happens on a price error is up to onDoneEditServices.
  return (
    <FormPage
      style={styles.page}
      bottom={
        <QNActionButton
          text="DONE"
          size="large"
          theme="primary alternative"
          testID={TestIds.ONBOARDING.BRANDING.EDIT_SERVICES._DONE}
          onPress={() => void onDoneEditServices()}
        />
      }
    >
      <OnboardingTitleAndSubtitle titleText="Now, list your services" />
      <View style={styles.services}>
        {invoiceServices.map((service, index) => (
          <ServiceItem
            // biome-ignore lint/suspicious/noArrayIndexKey: there are always two services, and their names can change
            key={index}
            index={index}
            service={service}
            error={priceError(service.price)}
            onEditName={() => onEditServiceName(service, index)}
            onEditPrice={text => onEditServicePrice(text, index)}
          />
        ))}
      </View>
      <PaperDivider />
      <View style={styles.total}>
        <PaperText style={Typography.title18}>Total (USD)</PaperText>
        <PaperText style={[Typography.title18, styles.sum]}>{totalOf(invoiceServices)}</PaperText>
      </View>
    </FormPage>
  );
});

/**
 * The sum can shrink, so a very long total stays within the row. Digits of equal width keep it
 * from jittering while a price is typed.
 */
const styles = StyleSheet.create({
  page: {paddingTop: 0, paddingHorizontal: 20},
  services: {gap: 24, marginBottom: 24},
  total: {flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 20},
  sum: {flexShrink: 1, fontVariant: ['tabular-nums']},
});
