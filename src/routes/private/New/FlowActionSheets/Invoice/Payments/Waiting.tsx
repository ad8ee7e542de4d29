import {View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Ring} from '@/src/app/Components/motion/Ring';

/** Until the page has answered. */
export const Waiting = () => (
  <View style={{alignItems: 'center', paddingTop: 80}}>
    <Ring size={35} color={Colors._QUILLNEST} />
  </View>
);
