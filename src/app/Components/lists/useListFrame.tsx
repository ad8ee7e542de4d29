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

/** What `useLoaded` and `usePages` return; a list that stands in a store comes with its own `data`. */
export interface ListFrame {
  data: readonly unknown[] | undefined;
  status: LoadStatus;
  reload(): Promise<unknown>;
  loadMore?(): void;
  moreStatus?: LoadStatus;
  /** "Payments could not be loaded" */
  failureText: string;
  /** In place of the rows before the first ones have come; a turning nest, if not given. */
  waiting?: ReactElement;
  /** In place of the rows when there are none. */
  empty?: ReactElement | null;
  /** Pulled down at its top, the list loads anew. */
  canPull?: boolean;
}

/**
 * The props of a list, completed with how it looks before, without and after its rows. `LoadedList` takes them, and so
 * does the list of a sheet. Rows that are there stay through a load and its failure; a notice with RETRY tells of that.
 */
export function useListFrame<ListProps extends object>(props: ListFrame & ListProps) {
  const {data, status, reload: load, loadMore, moreStatus, failureText, waiting, empty, canPull, ...list} = props;
  const reload = useLatestCallback(load);
  const [refreshing, setRefreshing] = useState(false);
  const hasRows = !!data?.length;

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each failure, until the next load begins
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
