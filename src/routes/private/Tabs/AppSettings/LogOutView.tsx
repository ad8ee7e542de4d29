/*
 * Draws the log out button at its place in the settings list. It holds no logic: the parent passes
 * in what a press does.
 */
import {StyleSheet, View} from 'react-native';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';

export const LogOutView = ({onPress}: {onPress(): void}) => (
  <View style={styles.area}>
    <QNActionButton
      text="LOG OUT"
      theme="secondary gray"
      CustomLeftElement={<Icon name="logout" />}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({area: {alignItems: 'center', paddingTop: 24}});
