import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {rootStore} from '@/stores/rootStore';

/** If the page failed to load, there is no cover, so that the member can tap the button that loads it again. */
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
