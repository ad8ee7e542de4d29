import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '@/constants/Colors';
import {QNLogo} from '@/src/app/Components/QNLogo';
import {Carousel} from './Carousel';
import {CommunicationAnimation} from './CommunicationAnimation';
import {ContractAnimation} from './ContractAnimation';
import {InvoiceAnimation} from './InvoiceAnimation';

import {useWalkThroughViewController, type WalkThroughProps} from './useWalkThroughViewController';
import {WalkthroughCTAs} from './WalkthroughCTAs';

const PAGES = [InvoiceAnimation, CommunicationAnimation, ContractAnimation];

/** What a visitor sees first: three uses of the product, and the two ways in. */
export const WalkThrough = observer(function WalkThrough(props: WalkThroughProps) {
  const {isLoginInProgress, onChangePage, onLoginActivated, onNewSignupInit} = useWalkThroughViewController(props);
  const insets = useSafeAreaInsets();

  return (
    <View
      style={[
        styles.screen,
        {paddingTop: insets.top + 16, paddingBottom: insets.bottom},
        isLoginInProgress && styles.invisible,
      ]}
    >
      <View style={styles.logo}>
        <QNLogo />
      </View>
      <Carousel pages={PAGES} onChangePage={onChangePage} />
      <WalkthroughCTAs onLogin={onLoginActivated} onSignUp={onNewSignupInit} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  invisible: {opacity: 0},
  logo: {alignItems: 'center'},
});
