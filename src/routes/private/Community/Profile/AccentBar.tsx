/*
 * Draws a short coloured bar above a section, in blue when the colour is missing or empty.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';

export const AccentBar = ({color}: {color?: string | null}) => (
  <View style={[styles.bar, {backgroundColor: color || Colors.BLUE._RUNNING}]} />
);

const styles = StyleSheet.create({bar: {width: 30, height: 4, marginTop: 50}});
