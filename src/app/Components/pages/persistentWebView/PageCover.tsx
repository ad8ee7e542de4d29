import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {rootStore} from '@/stores/rootStore';

/** Over the hosted page until it shows what its screen has asked for. A page that did not load offers another try. */
export const PageCover = observer(({children}: {children: ReactNode}) =>
  rootStore.webviewStore.hasFailedToLoad ? null : <View style={styles.cover}>{children}</View>,
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.WHITE._ONE,
  },
});
