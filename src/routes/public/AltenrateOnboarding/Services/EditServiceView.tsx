/*
 * Lets the member pick one of the company's services or enter a new one. The typed text is local
 * state, and each render uses it to filter the list and to decide whether to offer the text itself
 * as a service. A tap on a row hands the name to the caller and leaves the screen; going back
 * reports nothing.
 */
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {dismissKeyboard} from '@/platform/keyboard';
import {Icon} from '@/src/app/Components/images/Icon';
import {SearchBox} from '@/src/app/Components/lists/search/SearchBox';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {rootStore} from '@/stores/rootStore';
import {InputListItem} from '../RegistrationFlow/InputListItem';

const {EDIT_SERVICE_VIEW} = TestIds.ONBOARDING.BRANDING.EDIT_SERVICES;

/**
 * The list shows a custom name inside double quotes, so quotes within names are dropped when one
 * is chosen: 5" pipe becomes 5 pipe.
 */
const withoutQuotes = (name: string) => name.replaceAll('"', '');
const testIdOf = (name: string) => `${EDIT_SERVICE_VIEW._NAME}.${withoutQuotes(name)}`;

interface EditServiceProps {
  componentId: string;
  selectedService: {displayName: string};
  /**
   * The name comes without double quotes. isCustom is true only for the row that offers the
   * member's own text.
   */
  onServiceItemPressed(name: string, isCustom: boolean): void;
}

export function EditServiceView({componentId, selectedService, onServiceItemPressed}: EditServiceProps) {
  const {top} = useSafeAreaInsets();
  // Starts with the current name, so the list opens already filtered by it. A later change of the
  // prop doesn't reset the text.
  const [serviceInput, setServiceInput] = useState(selectedService.displayName);
  const {companyServices} = rootStore.alternateOnboardingStore.alternateOnboardingData;
  const typed = serviceInput.toLowerCase();
  // Matches any part of a name and ignores case, so 'cut' finds 'Haircut'. An empty text matches
  // every service, so clearing the box brings back the whole list.
  const services = companyServices.filter(({displayName}) => displayName.toLowerCase().includes(typed));
  // Stricter than the filter, since it compares the whole name and respects case. If 'Haircut'
  // exists, typing 'haircut' still lists it but also offers 'haircut' as a custom service.
  const isKnown = companyServices.some(({displayName}) => withoutQuotes(displayName) === serviceInput);

  const goBack = () => {
    dismissKeyboard();
    NavigationAdapter.pop(componentId);
  };
  useNavigationScreen(componentId, undefined, goBack);

  // Reports the name before leaving, so the caller has it by the time this screen is popped.
  const choose = (name: string, isCustom = false) => {
    onServiceItemPressed(withoutQuotes(name), isCustom);
    goBack();
  };

  // With taps set to 'handled', the first tap on a row chooses it even while the keyboard is open,
  // instead of only closing the keyboard. The names serve as keys, so two services with the same
  // name would clash.
  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          testID={EDIT_SERVICE_VIEW._BACK_BUTTON}
          onPress={goBack}
          style={({pressed}) => [styles.back, pressed && styles.pressed]}
        >
          <Icon name="back" color={Colors.GREY._TWO} />
        </Pressable>
        <View style={styles.search}>
          <SearchBox
            canClear
            value={serviceInput}
            placeholder="Service name"
            testID={EDIT_SERVICE_VIEW._SERVICE_NAME_TEXT_INPUT}
            onChangeText={setServiceInput}
          />
        </View>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        {serviceInput && !isKnown ? (
          <InputListItem
            icon="idea"
            name={`"${serviceInput}"`}
            testID={testIdOf(serviceInput)}
            onPress={() => choose(serviceInput, true)}
          />
        ) : null}
        {services.map(({displayName}) => (
          <InputListItem
            key={displayName}
            name={displayName}
            search={serviceInput}
            isSelected={displayName === serviceInput}
            testID={testIdOf(displayName)}
            onPress={() => choose(displayName)}
          />
        ))}
      </ScrollView>
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  header: {flexDirection: 'row', alignItems: 'center', paddingVertical: 4},
  back: {width: 44, height: 44, marginLeft: 4, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  search: {flex: 1},
});
