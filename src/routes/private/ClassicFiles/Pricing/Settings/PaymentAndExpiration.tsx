/*
 * Lets the member set how a proposal or invoice can be paid, whether gratuity and auto-pay are on,
 * and when it expires. There is no save button: each payment choice goes through `useSetting`,
 * which shows it at once, sends it to `PayableController` and then shows the file's value again.
 * Expiration is the exception, as its row leads to a screen of its own. Closing is refused until
 * the file has a title.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {PayableController} from '@/controllers/ClassicFiles/PayableController';
import {PaymentViewActions} from '@/controllers/ClassicFiles/PaymentViewActions';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {toSpaceCase} from '@/core/toSpaceCase';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import {SettingRowWithToggle} from '@/src/app/Components/fields/SettingRowWithToggle';
import {Icon} from '@/src/app/Components/images/Icon';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/texts/Typography';
import {type PayableScreenProps, payableNames} from '../payableNames';
import {usePricingScreen} from '../usePricingScreen';
import {ExpirationRow} from './ExpirationRow';
import {useSetting} from './useSetting';

/**
 * `value` is compared with the file's setting and sent to the server call, with null standing for
 * both methods, while `reported` is the name used in analytics. The rows are matched by object
 * identity (`each === method`), so the selected method has to be an entry of this very array, not
 * a copy.
 */
const METHODS = [
  {text: 'Credit card & bank transfer', icon: 'card-bank', value: null, reported: 'credit_card_and_bank_transfer'},
  {text: 'Credit card only', icon: 'payments', value: 'credit_card', reported: 'credit_card'},
  {text: 'Bank transfer only', icon: 'bank', value: 'bank_account', reported: 'bank_account'},
];
const GRATUITY =
  'Enabling gratuity will allow your client to choose if they’d like to tip you. The gratuity option will not show for retainer payments, but will show after all subsequent payments.';
const AUTO_PAY =
  'Setting up auto-pay will automatically charge your client on the appropriate due dates. Your client will need to agree to this before auto-pay takes effect.';

const {_TAPPED, _LOAD} = ANALYTICS_EVENT_NAMES;

export const PaymentAndExpiration = observer(function PaymentAndExpiration({componentId, data}: PayableScreenProps) {
  const file = data.getFile();
  const {type, title, screens, pages} = payableNames(file);
  const page = pages._SETTINGS;
  // Called before the save starts, so these events count choices made, not choices that were
  // stored.
  const trackChoice = (setting: string, value: unknown) =>
    QNAnalyticsController.newTrackWithProperties(_TAPPED, `${type} settings selected`, {page, setting, value});

  // A stored 'bank_account' finds the third entry. Undefined is not strictly equal to null and
  // finds nothing, so it falls back to the first entry, the same one that null selects.
  const stored = METHODS.find(({value}) => value === file.acceptedPaymentMethod) ?? METHODS[0];
  // The hook holds the whole entry, but only its `value` is sent. If the save fails, the member
  // gets a notice and the selection returns to what the file holds.
  const [method, changeMethod] = useSetting(stored, ({value}) =>
    PayableController.updatePaymentMethodSettings(file.id, value),
  );
  // A missing gratuity setting counts as off, because the toggle needs a real boolean.
  const [hasGratuity, changeGratuity] = useSetting(Boolean(file.allowGratuity), isOn =>
    PayableController.updateGratuitySettings(file.id, isOn),
  );
  const [hasAutoPay, changeAutoPay] = useSetting(file.isAutoPaymentEnabled(), isOn =>
    PayableController.updateAutoPaymentSettings(file.id, isOn),
  );

  useOnMount(() => QNAnalyticsController.newTrackWithProperties(_LOAD, toSpaceCase(page), {page}));
  // Runs for the close button and for Android's back button. The event is sent before the title is
  // checked, so an attempt that ends in the alert is reported too. Without a title the modal stays
  // open.
  usePricingScreen(componentId, `${title} Settings Screen View`, screens.PAYMENT_AND_EXPIRATION._CLOSE, () => {
    QNAnalyticsController.newTrackWithProperties(_TAPPED, toSpaceCase(`${page} closed`), {page});
    if (file.title) return NavigationAdapter.dismissModal(componentId, 'payment settings');
    showAlert(`This ${type} needs a name`, `\nPlease give this ${type} a name`, [{text: 'OKIE DOKIE'}]);
  });

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SettingsGroupTitle text="ALLOW PAYMENTS VIA" />
      <View accessibilityRole="radiogroup" style={styles.card}>
        {METHODS.map(each => (
          <ChoiceRow
            key={each.text}
            isSelected={each === method}
            onPress={() => {
              // A tap on the method that is already selected is still reported, but it starts no
              // request.
              trackChoice('payment_method', each.reported);
              if (each !== method) void changeMethod(each);
            }}
          >
            <Icon name={each.icon} color={each === method ? Colors.BLACK._TWO : Colors.GREY._TWO} />
            <PaperText style={[each === method ? Typography.title16 : Typography.body16, styles.method]}>
              {each.text}
            </PaperText>
          </ChoiceRow>
        ))}
      </View>
      <SettingsGroupTitle text="MORE SETTINGS" />
      <View style={styles.card}>
        <SettingRowWithToggle
          title="Allow gratuity"
          body={GRATUITY}
          value={hasGratuity}
          onValueChange={isOn => {
            trackChoice('allow_gratuity', isOn);
            void changeGratuity(isOn);
          }}
        />
        <SettingRowWithToggle
          title="Set to auto-pay"
          body={AUTO_PAY}
          value={hasAutoPay}
          onValueChange={isOn => {
            // Without a card-on-file account, the member gets the explaining sheet instead. The
            // return comes before tracking and saving, so `hasAutoPay` doesn't change and the
            // toggle keeps its value. A missing user or account takes the same path, and so does
            // switching off.
            if (!UserController.getConnectedUser()?.account?.cardOnFileEnabled) {
              return void PaymentViewActions.showRequireAutoPayActionSheet();
            }
            trackChoice('enable_auto_pay', isOn);
            void changeAutoPay(isOn);
          }}
        />
        <ExpirationRow file={file} componentId={componentId} />
      </View>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: {paddingBottom: 95},
  card: {backgroundColor: Colors.WHITE._ONE},
  method: {flex: 1},
});
