/*
 * Lists the servers that a developer can choose from and hands the chosen label to the caller. The
 * screen changes no server itself: it calls `onSelectEnv` and then dismisses its modal. The close
 * button dismisses it without calling back.
 */
import {Pressable, ScrollView, StyleSheet} from 'react-native';
import {QN_DOMAIN_SELECT} from '@/constants/AppConstants/QN_DOMAIN_SELECT';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {Environments} from '@/core/Environments';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {PaperText} from '@/src/app/Components/texts/PaperText';

interface ChooseEnvProps {
  componentId: string;
  /**
   * Gets the text of the row, not a key or an address, so the receiver has to recognise the server
   * by it.
   */
  onSelectEnv(label: string): void;
}

/**
 * Built once when the module loads. The labels are also the React keys of the rows, so they must
 * differ across both lists.
 */
const LABELS = [...Object.values(QN_DOMAIN_SELECT), ...Object.values(Environments).map(({description}) => description)];

export function ChooseEnvScreen({componentId, onSelectEnv}: ChooseEnvProps) {
  const close = () => NavigationAdapter.dismissModal(componentId, 'ChooseEnv');
  useNavigationScreen(componentId, undefined, close, buttonId => {
    if (buttonId === Screens.ONBOARDING.CHOOSE_ENV._CLOSE) close();
  });

  const onSelect = (label: string) => {
    // Called before closing, so if it throws, the list stays open.
    onSelectEnv(label);
    close();
  };

  return (
    <ScrollView style={styles.screen}>
      {LABELS.map(label => (
        <EnvListItem key={label} label={label} onPress={() => onSelect(label)} />
      ))}
    </ScrollView>
  );
}

/**
 * Defined below its use, which works because the screen first renders after the whole module has
 * run.
 */
const EnvListItem = ({label, onPress}: {label: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <PaperText style={styles.label}>{label}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  row: {height: 48, justifyContent: 'center', paddingHorizontal: 16},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  label: {fontSize: 16, lineHeight: 24},
});
