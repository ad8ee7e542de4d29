/*
 * Prepares the member for the bank account form with numbered steps, a list of papers to have at
 * hand, and a button that goes on to the bank details. The screen keeps no state: its texts are
 * fixed, and what varies is the way back. Both the navigation hook and the _BACK button end in
 * onBack, which chooses between closing the modal and popping one screen.
 */
import {Fragment} from 'react';
import {ScrollView, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {showExampleSS4Form} from '@/controllers/Finance/bankAccountScreens';
import {showBankDetails} from '@/controllers/Finance/showAddBankDetails';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Icon} from '@/src/app/Components/images/Icon';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {LinkableText} from '@/src/app/Components/texts/LinkableText';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {SecureButton} from './SecureButton';

interface PrepareFewThingsProps {
  componentId: string;
  /** If true, the back button also closes the screens on which the member has just added a phone number. */
  isFromAddSecurityNumber?: boolean;
}

/**
 * Order matters, as the number in each circle is the index plus one: 'Bank details' has index 1
 * and shows 2. The texts also serve as React keys, so they must differ.
 */
const STEPS = ['Business details', 'Bank details', 'Owner details'];

/** Lists the documents that the member needs before they enter their bank details. */
export function PrepareFewThingsScreen({componentId, isFromAddSecurityNumber}: PrepareFewThingsProps) {
  // An omitted flag is undefined and therefore takes the pop branch.
  const onBack = () =>
    isFromAddSecurityNumber
      ? NavigationAdapter.dismissModal(componentId, 'BankAccountPrepareFewThings')
      : NavigationAdapter.pop(componentId);
  useNavigationScreen(componentId, undefined, onBack, buttonId => {
    if (buttonId === Screens.SETTINGS.BANK_ACCOUNT.PREPARE_FEW_THINGS._BACK) onBack();
  });

  // Index 0 is falsy, so no arrow precedes the first step, and three steps get two arrows.
  // 'Example SS-4 form' stands both at the end of fullText and in clickableTexts; reword the two
  // together so that the link text still matches.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.head}>
        <PaperText accessibilityRole="header" style={[Typography.display24, styles.centred]}>
          {'Soon you’ll be getting\nonline payments'}
        </PaperText>
        <PaperText style={[Typography.body16, styles.centred]}>It only takes 5-10 mins to set up.</PaperText>
      </View>
      <View style={styles.steps}>
        {STEPS.map((text, index) => (
          <Fragment key={text}>
            {index ? <Icon name="arrow-right-16" color={Colors.GREY._THREE} style={styles.arrow} /> : null}
            <StepItem step={String(index + 1)} text={text} />
          </Fragment>
        ))}
      </View>
      <View style={styles.documents}>
        <RowItem icon="draft" text="Documents you’ll need" customTextStyle={Typography.title18} />
        <RowItem icon="check" text="Checkbook for routing number" />
        <RowItem icon="check" text="Driver’s license or passport as photo ID" />
        <RowItem icon="check" text="Sole proprietor, LLC, Partnership, Corp" customTextStyle={Typography.emphasis16} />
        <LinkableText
          fullText={'Employer ID number (EIN) and legal\nentity name Example SS-4 form'}
          clickableTexts={[{text: 'Example SS-4 form', onPress: () => void showExampleSS4Form()}]}
          defaultStyle={styles.indented}
          clickableTextStyle={styles.link}
        />
      </View>
      <SecureButton text="NEXT" onPress={() => void showBankDetails()} />
    </ScrollView>
  );
}

const StepItem = ({step, text}: {step: string; text: string}) => (
  <View style={styles.step}>
    <View style={styles.circle}>
      <PaperText style={[Typography.emphasis14, {color: Colors.WHITE._ONE}]}>{step}</PaperText>
    </View>
    <PaperText style={[Typography.subtitle14, styles.centred, styles.grey]}>{text}</PaperText>
  </View>
);

interface RowItemProps {
  icon: string;
  text: string;
  /**
   * Comes last in the style array of RowItem, so it overrides the body font, while properties it
   * doesn't set, such as the shrinking, stay in force.
   */
  customTextStyle?: StyleProp<TextStyle>;
}

const RowItem = ({icon, text, customTextStyle}: RowItemProps) => (
  <View style={styles.row}>
    <Icon name={icon} color={Colors.GREY._TWO} />
    <PaperText style={[Typography.body16, styles.grey, styles.rowText, customTextStyle]}>{text}</PaperText>
  </View>
);

/**
 * A step takes 18% of the screen width. At 390 that is about 70, so three steps and four gaps of
 * 20 use about 291 of the 358 between the page paddings, which leaves 67 for both arrows. The top
 * margin of -12 in indented cuts the list gap of 16 to 4, so the EIN line reads as part of the row
 * above it.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 32,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 16,
    backgroundColor: Colors.WHITE._THREE,
  },
  head: {gap: 12},
  centred: {textAlign: 'center'},
  grey: {color: Colors.GREY._TWO},
  steps: {flexDirection: 'row', justifyContent: 'center', gap: 20},
  arrow: {marginTop: 4},
  step: {alignItems: 'center', gap: 8, width: SCREEN._WIDTH * 0.18},
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BLUE._THREE,
  },
  documents: {gap: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.WHITE._ONE},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  rowText: {flexShrink: 1},
  indented: {...Typography.body16, marginTop: -12, marginLeft: 36, color: Colors.GREY._TWO},
  link: {marginTop: 0, marginLeft: 0, color: Colors.BLUE._THREE},
});
