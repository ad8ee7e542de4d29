import {View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Spinner} from '@/src/app/Components/motion/Spinner';

/** Until the page has answered. */
export const Waiting = () => (
  <View style={{alignItems: 'center', paddingTop: 80}}>
    <Spinner size={35} color={Colors._QUILLNEST} />
  </View>
);
