import {makeAutoObservable} from 'mobx';

/** Whether the builder's sheet that closes next takes the others with it, or makes room for one of its own. */
export class BuilderActionSheetsStore {
  shouldCloseAllViews = true;

  constructor() {
    makeAutoObservable(this);
  }

  setShouldCloseAllViews(value: boolean) {
    this.shouldCloseAllViews = value;
  }
}
