import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

/** A step of the guide, as the guide builds it. */
interface SetupGuideItem {
  isCompleted: boolean;
  readonly [field: string]: unknown;
}

interface SetupGuideData {
  setupGuideItems: Record<string, SetupGuideItem>;
  showWidget: boolean;
}

/** What is left to set up, and whether the widget reminds of it. */
export class SetupGuideStore {
  setupGuideData: SetupGuideData = {setupGuideItems: {}, showWidget: true};

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  setSetupGuideData(changes: Partial<SetupGuideData>) {
    this.setupGuideData = {...this.setupGuideData, ...changes};
  }

  dispose() {
    reset(this);
  }
}
