import type {SheetData} from '@/navigation/ActionSheetPresenter';

/** Without a `title` the sheet has no header. */
export interface ListPickerData extends SheetData {
  title?: string;
  isBigHeader?: boolean;
  /** The sheet takes the height of its content. */
  noFixedHeight?: boolean;
  getData?(): ListPickerRow[];
  /** If it is given, `getData` isn't used. */
  getSections?(): {data: ListPickerRow[]; hasDivider?: boolean}[];
  analytics: {mainEvent?: string; eventName: string; pageName: string};
  onClose?(hasChosen: boolean): void;
}

export interface ListPickerRow {
  title: string;
  /** Called with the row's index, after the sheet has closed unless `opensNothing` is set. */
  callBack(index: number): void;
  icon?: string;
  iconColor?: string;
  textColor?: string;
  isDestructive?: boolean;
  isSelected?: boolean;
  /** The callback opens no other screen, so it runs at once. A quick tap on SAVE then saves the new choice. */
  opensNothing?: boolean;
  isNew?: boolean;
  extraTextBelow?: string;
  testID?: string;
}
