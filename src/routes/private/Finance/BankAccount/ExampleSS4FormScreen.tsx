/*
 * Explains two entries of the SS-4 form with an example picture and a panel of short descriptions.
 * The texts come from a constant list, and the component keeps no state. Its one action is to
 * dismiss itself, which it hands to the navigation hook.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {SvgImage} from '@/platform/svg';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {reflow} from '@/src/app/Components/texts/reflow';
import {Typography} from '@/src/app/Components/texts/Typography';
import exampleForm from '@/src/assets/illustrations/example-ss4-form.svg';

/**
 * Each title also serves as the React key, so titles must be unique. The line breaks inside the
 * descriptions are not rendered directly: each description goes through reflow first.
 */
const EXAMPLE_FORM_DETAILS = [
  {title: 'EIN', description: 'Check your SS-4 form for your IRS-issued,\n9-digit employer ID number.'},
  {
    title: 'Legal entity (business) name',
    description:
      'You need to enter it exactly as it appears in your SS-4 form—same spacing, capitalization,\nand punctuation.',
  },
];

/** Shows where on the SS-4 tax form the member finds the details that the bank asks for. */
export function ExampleSS4FormScreen({componentId}: {componentId: string}) {
  const close = () => NavigationAdapter.dismissModal(componentId, 'ExampleSS4FormScreen');
  // The second argument is undefined because this screen passes no page-view event. The fourth
  // reacts to the close button's id alone, so other navigation buttons would have no effect here.
  useNavigationScreen(componentId, undefined, close, buttonId => {
    if (buttonId === Screens.SETTINGS.BANK_ACCOUNT.PREPARE_FEW_THINGS.EXAMPLE_SS4_FORM._CLOSE) close();
  });
  // Both picture sides derive from the screen width, which keeps the proportions at 0.92 to 0.4 on
  // each device. A width of 400 gives 368 by 160.
  return (
    <View style={styles.page}>
      <SvgImage
        source={exampleForm}
        width={SCREEN._WIDTH * 0.92}
        height={SCREEN._WIDTH * 0.4}
        accessibilityLabel="Example of an SS-4 form"
        style={styles.picture}
      />
      <View style={styles.panel}>
        <PaperText style={Typography.title18}>Sole proprietor, LLC, partnership, and corporation</PaperText>
        {EXAMPLE_FORM_DETAILS.map(({title, description}) => (
          <View key={title} style={styles.detail}>
            <PaperText style={Typography.emphasis16}>{title}</PaperText>
            <PaperText style={Typography.body16}>{reflow(description)}</PaperText>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The panel stretches over the height that the picture leaves free. Its paddingTop of 24 takes
 * precedence over the general padding of 16 on that side.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  picture: {alignSelf: 'center', marginVertical: 24},
  panel: {flex: 1, gap: 24, padding: 16, paddingTop: 24, backgroundColor: Colors.WHITE._ONE},
  detail: {gap: 4},
});
