import {type ReactElement, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {notices} from '@/navigation/notices';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {EmptyState} from './EmptyState';
import {LoadFailure} from './LoadFailure';
import type {LoadStatus} from './useLoaded';

/** The values that `useLoaded` and `usePages` return. If a store contains the list, pass its `data` yourself. */
export interface ListFrame {
  data: readonly unknown[] | undefined;
  status: LoadStatus;
  reload(): Promise<unknown>;
  loadMore?(): void;
  moreStatus?: LoadStatus;
  /** For example "Payments could not be loaded". */
  failureText: string;
  /** Shown until the first rows have loaded. By default, this is the animated nest. */
  waiting?: ReactElement;
  empty?: ReactElement | null;
  /** The member can pull down the list to load it again. */
  canPull?: boolean;
}

/**
 * Adds to the props of a list what it shows while it is loading, if it is empty, and at its end. For `LoadedList` and
 * for lists in sheets. While the list loads again, it still shows the old rows. If that fails, a notice with a retry
 * button appears.
 */
export function useListFrame<ListProps extends object>(props: ListFrame & ListProps) {
  const {data, status, reload: load, loadMore, moreStatus, failureText, waiting, empty, canPull, ...list} = props;
  const reload = useLatestCallback(load);
  const [refreshing, setRefreshing] = useState(false);
  const hasRows = !!data?.length;

  // biome-ignore lint/correctness/useExhaustiveDependencies: one notice for each failure, until the next load starts
  useEffect(() => {
    const notice = status === 'failed' && hasRows ? notices.failure(failureText, reload) : undefined;
    return () => void notice?.hide();
  }, [status]);

  const onRefresh = useLatestCallback(async () => {
    if (refreshing) return;
    setRefreshing(true);
    await reload();
    setRefreshing(false);
  });

  return {
    data: data as (ListFrame & ListProps)['data'],
    refreshing,
    onRefresh: canPull ? onRefresh : undefined,
    onEndReached: loadMore,
    ListEmptyComponent:
      status === 'ready' ? (
        (empty ?? null)
      ) : status === 'failed' ? (
        <EmptyState picture={unplugged} title={failureText} button={{text: 'Try again', onPress: reload}} />
      ) : (
        (waiting ?? (
          <View style={styles.loading}>
            <NewBrandLoader scale={0.6} />
          </View>
        ))
      ),
    ListFooterComponent:
      moreStatus === 'loading' ? (
        <View style={styles.more}>
          <Spinner size={35} color={Colors._QUILLNEST} />
        </View>
      ) : moreStatus === 'failed' && loadMore ? (
        <LoadFailure text={failureText} onRetry={loadMore} />
      ) : null,
    ...list,
  };
}

const styles = StyleSheet.create({
  loading: {alignItems: 'center', paddingTop: 58},
  more: {alignItems: 'center', paddingVertical: 12},
});
