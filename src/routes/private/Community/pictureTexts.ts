import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';

const shadow = {textShadowColor: 'rgba(0,0,0,0.5)', textShadowOffset: {width: 0, height: 2}, textShadowRadius: 4};

/** White texts with a shadow, so that they are readable on any image. */
export const pictureTexts = StyleSheet.create({
  title: {color: Colors.WHITE._ONE, ...shadow},
  line: {color: Colors.WHITE._ONE, opacity: 0.75, ...shadow},
});
