import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';

/** The line above a section of a member's profile, in the color of their business. */
export const AccentBar = ({color}: {color?: string | null}) => (
  <View style={[styles.bar, {backgroundColor: color || Colors.BLUE._RUNNING}]} />
);

const styles = StyleSheet.create({bar: {width: 30, height: 4, marginTop: 50}});
