/*
 * Draws the app's logo and counts the presses on it. The API keys can name another version by its
 * suffix and can give a color. Without a suffix, or after that version has failed to load, the
 * built-in logo is drawn, in the same size and with the same label.
 */
import {useRef, useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {ApiKeys} from '@/core/ApiKeys';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {showAlert} from '@/platform/dialogs';
import {SvgImage} from '@/platform/svg';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';
import {useStored} from '@/src/app/Components/screens/useStored';
import logo from '@/src/assets/illustrations/logo.svg';

const LOGOS = `${buildConfiguration.webAppUrl}/assets_system/system_web/logos/new_logo`;
const LOOK = {width: 147, height: 14, accessibilityLabel: 'Quillnest'};

const UsualLogo = ({color}: {color?: string}) => <SvgImage source={logo} {...LOOK} color={color} />;
const SVGIconFromUri = lazyComponent(() => import('./SVGIconFromUri').then(module => module.SVGIconFromUri), UsualLogo);

/** The server can choose another version for some time. The app's own logo is shown until that has loaded. */
function Logo() {
  // Stays true as long as the logo is mounted, so a suffix that arrives after a failure isn't
  // tried.
  const [hasFailed, setFailed] = useState(false);
  // The keys in the store come first, so the logo can change when they do. If there are no keys at
  // all, the built-in logo is drawn without a color.
  const keys = useStored(({apiKeyStore}) => apiKeyStore.apiKeys) ?? ApiKeys.getApiKeysWrapper();
  const {QN_LOGO_SUFFIX: suffix, QN_LOGO_COLOR: color} = keys ?? {};

  if (!suffix || hasFailed) return <UsualLogo color={color} />;
  return <SVGIconFromUri uri={`${LOGOS}${suffix}.svg`} {...LOOK} color={color} onError={() => setFailed(true)} />;
}

/** If the member presses the logo ten times, a form to report an issue opens. */
export function QNLogo() {
  // A ref, because a new count needs no new render. It starts again at 0 only when the logo is
  // mounted anew.
  const presses = useRef(0);

  const onPress = () => {
    presses.current += 1;
    if (presses.current === 5) showAlert('What are you doing?');
    // The count isn't reset, so the eleventh press and later ones ask for the form again. The
    // controller is imported only here.
    if (presses.current >= 10) {
      void import('@/core/TestFairyController').then(({TestFairyController}) => TestFairyController.reportAnIssue());
    }
  };

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.area}>
      <Logo />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {minHeight: 44, minWidth: 147, alignItems: 'center', justifyContent: 'center'},
});
