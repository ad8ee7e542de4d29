import {makeAutoObservable} from 'mobx';
import {reset} from './reset';

export interface SetupGuideItem {
  title: string;
  actionButtonText: string;
  /** How much the step adds to the progress, from 0 to 1. */
  percentageValue: number;
  analyticsType: string;
  /** The name of the step's images on the card, in the row and in the widget. */
  picture: string;
  isCompleted: boolean;
  /** `componentId` is the id of the screen that shows the guide. */
  onPress(componentId: string): unknown;
}

interface SetupGuideData {
  /** In the order in which the guide shows them. */
  setupGuideItems: Record<string, SetupGuideItem>;
  showWidget: boolean;
}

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
