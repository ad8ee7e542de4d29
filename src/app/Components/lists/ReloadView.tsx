/*
 * Fills `EmptyState` with a fixed picture, text and button for data that failed to load, and
 * leaves the reloading to the caller.
 */
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {EmptyState} from './EmptyState';

export const ReloadView = ({onReloadPress}: {onReloadPress(): void}) => (
  <EmptyState
    picture={unplugged}
    text="Hmm... There was a problem loading this data."
    button={{text: 'RELOAD DATA', theme: 'secondary', onPress: onReloadPress}}
  />
);
