import {View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Spinner} from '@/src/app/Components/motion/Spinner';

/** Shown until the web page has reported the data. */
export const Waiting = () => (
  <View style={{alignItems: 'center', paddingTop: 80}}>
    <Spinner size={35} color={Colors._QUILLNEST} />
  </View>
);
