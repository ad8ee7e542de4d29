/*
 * Shows the logo and counts the presses on it: the fifth brings up an alert, and from the tenth on
 * each one asks for an issue report.
 */
import {useRef} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {ApiKeys} from '@/core/ApiKeys';
import {showAlert} from '@/platform/dialogs';
import {Drawing} from '@/platform/drawing';
import logo from '@/src/assets/illustrations/logo.svg';

/** The product's name. Insisting presses open the way to report an issue. */
export function QNLogo() {
  // A ref, because counting needs no new drawing. The count starts again only when the logo is
  // mounted anew.
  const presses = useRef(0);

  const onPress = () => {
    presses.current += 1;
    if (presses.current === 5) showAlert('What are you doing?');
    if (presses.current >= 10) {
      // Imported here so that the controller's module is not loaded until somebody gets this far.
      void import('@/core/TestFairyController').then(({TestFairyController}) => TestFairyController.reportAnIssue());
    }
  };

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.area}>
      <Drawing
        source={logo}
        width={147}
        height={14}
        color={ApiKeys.getApiKeysWrapper()?.QN_LOGO_COLOR}
        accessibilityLabel="Quillnest"
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {minHeight: 44, minWidth: 147, alignItems: 'center', justifyContent: 'center'},
});
