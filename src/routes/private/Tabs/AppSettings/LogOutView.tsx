import {StyleSheet, View} from 'react-native';
import {Icon} from '@/src/app/Components/Icon';
import {QNActionButton} from '@/src/app/Components/QNActionButton';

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
