import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '@/constants/Colors';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {QNLogo} from '@/src/app/Components/images/QNLogo';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';
import {Carousel} from './Carousel';
import {InvoiceAnimation} from './InvoiceAnimation';
import {useWalkThroughViewController, type WalkThroughProps} from './useWalkThroughViewController';
import {WalkthroughCTAs} from './WalkthroughCTAs';

/** Not loaded in the builds that members use. */
const DevSettingsButton = buildConfiguration.isProdEnv
  ? null
  : lazyComponent(() => import('../../DevSettings/DevSettingsButton').then(module => module.DevSettingsButton));

/** The other pages load while the visitor looks at the first one. */
const PAGES = [
  InvoiceAnimation,
  lazyComponent(() => import('./CommunicationAnimation').then(module => module.CommunicationAnimation)),
  lazyComponent(() => import('./ContractAnimation').then(module => module.ContractAnimation)),
];

/** The first screen for visitors: three pages about the product, and the buttons for signing in and signing up. */
export function WalkThrough(props: WalkThroughProps) {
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
        {DevSettingsButton && <DevSettingsButton />}
        <QNLogo />
      </View>
      <Carousel pages={PAGES} onChangePage={onChangePage} />
      <WalkthroughCTAs onLogin={onLoginActivated} onSignUp={onNewSignupInit} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  invisible: {opacity: 0},
  logo: {alignItems: 'center'},
});
