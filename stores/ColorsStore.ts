import {makeAutoObservable} from 'mobx';
import type {Kept} from './persistence';
import {reset} from './reset';

/** The colors that the member has mixed in the file builder. */
export class ColorsStore {
  static readonly kept: Kept<ColorsStore> = ['colors'];

  colors: readonly string[] = [];

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  push(color: string) {
    this.colors = [...this.colors, color];
  }

  dispose() {
    reset(this);
  }
}
