/*
 * Presents online payments with an illustration, a few selling points and two links, and ends in a
 * button that starts the setup. The content is static and comes from BANK_ACCOUNT_INFO, while the
 * view controller hook supplies the fee comparison and the start of the setup. The FAQ link needs
 * no such logic and opens its screen directly.
 */
import {Pressable, ScrollView, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {showPaymentsFAQ} from '@/controllers/Finance/bankAccountScreens';
import {SvgImage} from '@/platform/svg';
import type {Shape} from '@/platform/svg/types';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {reflow} from '@/src/app/Components/texts/reflow';
import {Typography} from '@/src/app/Components/texts/Typography';
import onlinePayments from '@/src/assets/illustrations/online-payments.svg';
import paymentMethods from '@/src/assets/illustrations/payment-methods.svg';
import {SecureButton} from './SecureButton';
import {useValuePropositionViewController} from './useValuePropositionViewController';

const BANK_ACCOUNT_INFO = [
  {
    title: 'Easy to pay and get paid',
    icon: paymentMethods,
    subtitle: 'Get credit card payments in 2-3 business days\nor 7-8 for ACH bank transfers.',
  },
  {
    title: 'Money goes to your bank',
    subtitle: 'No integrations needed! Your payments are automatically deposited in your bank account.',
  },
  {
    title: 'Competitive transaction fees',
    subtitle: 'Among the best in the market—as low as 2.9%\u00a0+\u00a025¢',
  },
];

/** Explains the advantages of online payments before the member adds a bank account. */
export function ValuePropositionScreen({componentId}: {componentId: string}) {
  // This call does more than return handlers: it also registers how the screen closes and listens
  // for the event that resumes the setup, so it must stay even if a button is removed.
  const {onPressCompareTxn, onGetStartedPressed} = useValuePropositionViewController(componentId);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.head}>
        <SvgImage source={onlinePayments} width={184} height={140} />
        <PaperText accessibilityRole="header" style={[Typography.display24, styles.centred]}>
          {'Get fast, convenient\nonline payments'}
        </PaperText>
      </View>
      {BANK_ACCOUNT_INFO.map(({title, subtitle, icon}) => (
        <TitleAndSubtitle key={title} title={title} subtitle={subtitle} icon={icon} />
      ))}
      <View>
        <TextLink text="Compare transaction fees" onPress={onPressCompareTxn} style={styles.underlined} />
        <TextLink text="Online payments FAQ" onPress={() => void showPaymentsFAQ()} style={styles.blue} />
      </View>
      <SecureButton text="GET STARTED" onPress={onGetStartedPressed} />
    </ScrollView>
  );
}

/**
 * Subtitles pass through reflow before they are drawn, so a \n in the data is its input and not
 * necessarily the final line break.
 */
const TitleAndSubtitle = ({title, subtitle, icon}: {title: string; subtitle: string; icon?: Shape}) => (
  <View style={styles.point}>
    <PaperText style={[Typography.title18, styles.centred]}>{title}</PaperText>
    {icon ? <SvgImage source={icon} width={148} height={32} /> : null}
    <PaperText style={[Typography.body16, styles.centred, styles.grey]}>{reflow(subtitle)}</PaperText>
  </View>
);

/**
 * The given style reaches the text alone. Size and press feedback belong to the Pressable, whose
 * style function fades the whole link to 0.6 while it is held down.
 */
const TextLink = ({text, onPress, style}: {text: string; onPress(): void; style: StyleProp<TextStyle>}) => (
  <Pressable accessibilityRole="link" onPress={onPress} style={({pressed}) => [styles.link, pressed && styles.pressed]}>
    <PaperText style={[Typography.emphasis16, style]}>{text}</PaperText>
  </Pressable>
);

/**
 * With flexGrow the content fills a tall screen, and space-between pushes the button to the
 * bottom; on a small screen the content grows past it and scrolls.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 16,
    backgroundColor: Colors.WHITE._ONE,
  },
  head: {alignItems: 'center', gap: 12},
  centred: {textAlign: 'center'},
  grey: {color: Colors.GREY._TWO},
  point: {alignItems: 'center', gap: 6},
  link: {alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 16},
  pressed: {opacity: 0.6},
  underlined: {textDecorationLine: 'underline'},
  blue: {color: Colors.BLUE._THREE},
});
