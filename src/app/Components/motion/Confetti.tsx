/*
 * Lets 60 paper pieces fall over the screen, each within 3 to 6 seconds. The colors repeat in
 * order, so pieces 0 and 5 share one.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FallingPieces} from './FallingPieces';

const COLORS = [Colors._QUILLNEST, Colors.BLUE._THREE, Colors._GOLD, Colors.ORANGE._TWO, Colors._QUILLNEST_RED];

export const Confetti = () => (
  <FallingPieces
    count={60}
    duration={6000}
    renderPiece={index => <View style={[styles.paper, {backgroundColor: COLORS[index % COLORS.length]}]} />}
  />
);

const styles = StyleSheet.create({paper: {width: 8, height: 14, borderRadius: 1}});
