/*
 * Hosts the bank's card view and covers it with a spinner until it reports that it has loaded. The
 * view controller hook owns the ref, the loading flag and the details flag; the button's label and
 * icon follow the latter.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {AnimatedView} from '@/platform/animation';
import {BankCard} from '@/platform/bankCard';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {useDebitCardViewController} from './useDebitCardViewController';

interface DebitCardProps {
  containerStyle?: StyleProp<ViewStyle>;
  customerToken: string;
  cardId: string;
  last4Digits: string;
}

/** Shows the member's debit card in a view of the bank, with a button that shows the card's details. */
export function DebitCard({containerStyle, ...card}: DebitCardProps) {
  const {debitCardRef, isLoading, detailsShowing, setCardLoaded, toggleDetailsPress} = useDebitCardViewController();

  // BankCard stays mounted at zero opacity while it loads, because a view left out of the tree
  // could never call onLoad and end the loading. Then the animation changes from undefined to a
  // fade-in of 500 ms. The rest object card carries cardId, last4Digits and customerToken to it.
  return (
    <View style={containerStyle}>
      <AnimatedView animation={isLoading ? undefined : 'fadeIn'} duration={500} style={isLoading && styles.hidden}>
        <BankCard ref={debitCardRef} themeUrl={buildConfiguration.unitCardThemeUrl} onLoad={setCardLoaded} {...card} />
        <QNActionButton
          theme="tertiary"
          text={detailsShowing ? 'Hide details' : 'Show details'}
          CustomRightElement={<Icon name={detailsShowing ? 'eye-off' : 'eye'} size={24} color={Colors.BLUE._THREE} />}
          customContainerStyle={styles.button}
          onPress={toggleDetailsPress}
        />
      </AnimatedView>
      {isLoading ? (
        <View style={styles.spinner}>
          <Spinner size={48} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: {opacity: 0},
  button: {width: 'auto', alignSelf: 'flex-end', marginTop: 8},
  spinner: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
