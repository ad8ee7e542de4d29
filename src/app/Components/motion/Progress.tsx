import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Spinner} from '@/src/app/Components/motion/Spinner';

export const Progress = () => (
  <View style={styles.cover}>
    <Spinner size={64} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 30,
    bottom: 30,
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE._ONE,
  },
});
