import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

/** A step of the guide, as the guide builds it. */
export interface SetupGuideItem {
  title: string;
  actionButtonText: string;
  /** Its share of the whole, of 1. */
  percentageValue: number;
  analyticsType: string;
  /** Names the drawings of the card, the row and the widget. */
  picture: string;
  isCompleted: boolean;
  /** Takes the id of the screen that shows the guide. */
  onPress(componentId: string): unknown;
}

interface SetupGuideData {
  /** In the order of the guide. */
  setupGuideItems: Record<string, SetupGuideItem>;
  showWidget: boolean;
}

/** What is left to set up, and whether the widget reminds of it. */
export class SetupGuideStore {
  setupGuideData: SetupGuideData = {setupGuideItems: {}, showWidget: true};

  constructor() {
    makeAutoObservable(this, {}, {deep: false});
  }

  get isLoaded() {
    return Object.keys(this.setupGuideData.setupGuideItems).length > 0;
  }

  get incompleteSteps() {
    return Object.values(this.setupGuideData.setupGuideItems).filter(({isCompleted}) => !isCompleted);
  }

  /** Whether the tabs remind of the next step. */
  get isWidgetShown() {
    return this.setupGuideData.showWidget && this.incompleteSteps.length > 0;
  }

  setSetupGuideData(changes: Partial<SetupGuideData>) {
    this.setupGuideData = {...this.setupGuideData, ...changes};
  }

  dispose() {
    reset(this);
  }
}
