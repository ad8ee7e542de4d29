/*
 * Draws a debit card whose first twelve digits, expiry date and CVV stay masked until the parent
 * calls `showSensitiveData` through the ref. The two methods of the handle only switch
 * `isRevealed`, and the texts follow from it. A timer calls `onLoad` after `MS_TO_LOAD`, and
 * starts again when `cardId` changes.
 */
import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type * as Types from './types';

const MS_TO_LOAD = 400;

/** Except for the last four digits, the card data that it reveals is made up. */
export const BankCard: Types.BankCard = ({ref, cardId, last4Digits, onLoad}) => {
  const [isRevealed, setIsRevealed] = useState(false);
  // The handle can be made just once, because `setIsRevealed` stays the same function between
  // renders.
  useImperativeHandle(
    ref,
    () => ({showSensitiveData: () => setIsRevealed(true), hideSensitiveData: () => setIsRevealed(false)}),
    [],
  );

  // Holds the latest `onLoad`, so the timer calls the current callback although a new function
  // from the parent doesn't restart the effect.
  const tell = useRef(onLoad);
  tell.current = onLoad;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every card loads once
  useEffect(() => {
    const timer = setTimeout(() => tell.current(), MS_TO_LOAD);
    // Without this, a card that is replaced or removed within 400 ms would still report that it
    // has loaded.
    return () => clearTimeout(timer);
  }, [cardId]);

  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.brand}>QUILLNEST</Text>
        <Text style={styles.small}>Debit</Text>
      </View>
      <Text
        style={styles.number}
      >{`${isRevealed ? '4000 1234 5678' : '•••• •••• ••••'} ${last4Digits ?? '••••'}`}</Text>
      <View style={styles.line}>
        <Text style={styles.small}>Valid thru {isRevealed ? '12/31' : '••/••'}</Text>
        <Text style={styles.small}>CVV {isRevealed ? '246' : '•••'}</Text>
      </View>
    </View>
  );
};

const white = '#FFFFFF';

const styles = StyleSheet.create({
  card: {
    aspectRatio: 1.586, // the shape of a bank card
    justifyContent: 'space-between',
    padding: 20,
    borderRadius: 12,
    backgroundColor: '#131416',
  },
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  brand: {fontFamily: 'ProximaNova-Semibold', fontSize: 16, lineHeight: 20, letterSpacing: 3, color: white},
  number: {
    fontFamily: 'ProximaNova-Semibold',
    fontSize: 20,
    lineHeight: 28,
    letterSpacing: 1,
    fontVariant: ['tabular-nums'],
    color: white,
  },
  small: {fontFamily: 'ProximaNova-Regular', fontSize: 14, lineHeight: 18, fontVariant: ['tabular-nums'], color: white},
});
