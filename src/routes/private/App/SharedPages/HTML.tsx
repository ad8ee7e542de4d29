/*
 * Shows an email's subject as selectable text above its HTML body. The top bar's button and the
 * handler given to `useNavigationScreen` share one `back`, so both leave the screen the same way.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {WebView} from '@/platform/webView';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface HTMLProps {
  componentId: string;
  data: {subject: string; html: string};
}

/** Shows an email with its original HTML. Scripts in the email don't run. */
export function HTML({componentId, data: {subject, html}}: HTMLProps) {
  // Pops instead of dismissing a modal, so this screen has to be pushed onto a stack, unlike
  // `ShareableWeb`, which is closed as a modal.
  const back = () => NavigationAdapter.pop(componentId);
  useNavigationScreen(componentId, {pageName: 'HTML Screen View'}, back, buttonId => {
    if (buttonId === Screens.HTML_VIEW._BACK) back();
  });
  return (
    <View style={styles.screen}>
      <PaperText selectable style={[Typography.title18, styles.subject]}>
        {subject}
      </PaperText>
      <WebView title={subject} source={{html}} hasScripts={false} style={styles.email} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  subject: {padding: 14},
  email: {flex: 1},
});
