import {Component, type ReactNode} from 'react';
import {Log} from '@/core/Log';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';

interface ItemGuardProps {
  feedItem: NonRealmFeedItem;
  children: ReactNode;
}

/** Leaves an item out that cannot be drawn, in place of the whole project. */
export class ItemGuard extends Component<ItemGuardProps, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  componentDidCatch(error: unknown) {
    const {id, type} = this.props.feedItem;
    Log.error(`The feed item ${id} of type ${type} cannot be drawn`, error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
