/*
 * Shows the version text at the end of the settings. Outside production a second line names the
 * current environment, so that testers can tell which server the app talks to.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Globals} from '@/core/Globals';
import {NetworkController} from '@/core/NetworkController';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const EnvView = ({versionText}: {versionText: string}) => (
  <View style={styles.area}>
    <PaperText style={[Typography.caption12, styles.text]}>{versionText}</PaperText>
    {!Globals.IS_PROD_ENV && (
      <PaperText style={[Typography.caption12, styles.text]}>
        Env is {NetworkController.getCurrEnvDescription()}
      </PaperText>
    )}
  </View>
);

/**
 * Both lines use the same muted text style.
 */
const styles = StyleSheet.create({
  area: {alignItems: 'center', paddingVertical: 24},
  text: {color: Colors.GREY._TWO},
});
