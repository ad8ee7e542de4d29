import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SPINNER} from '@/platform/navigation/tree/partNames';
import {tree} from '@/platform/navigation/tree/tree';
import {Part} from './Part';
import {useSubscribableValue} from './useSubscribableValue';

/** Members don't notice a shorter wait, so it needs no spinner. */
const UNNOTICED_MS = 300;

/** Lets touches pass, so the member can open something else while a module loads. */
export function LoadingIndicator() {
  const isWaiting = useSubscribableValue(tree.open.isWaiting);
  const [isLong, setLong] = useState(false);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLong(true), UNNOTICED_MS);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isWaiting]);

  if (!isLong) return null;
  return (
    <View style={styles.place}>
      <View style={styles.disc}>
        <Part name={SPINNER} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
});
