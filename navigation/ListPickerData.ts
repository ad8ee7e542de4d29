import type {SheetData} from '@/navigation/ActionSheetPresenter';

/** What the general choice sheet shows. Without a `title` it has no header. */
export interface ListPickerData extends SheetData {
  title?: string;
  isBigHeader?: boolean;
  /** The sheet takes the height of its content. */
  noFixedHeight?: boolean;
  getData?(): ListPickerRow[];
  /** Wins over `getData`. */
  getSections?(): {data: ListPickerRow[]; hasDivider?: boolean}[];
  analytics: {mainEvent?: string; eventName: string; pageName: string};
  onClose?(hasChosen: boolean): void;
}

export interface ListPickerRow {
  title: string;
  /** Called with the row's index when the sheet is gone. */
  callBack(index: number): void;
  /** Name of a drawing. */
  icon?: string;
  iconColor?: string;
  textColor?: string;
  isDestructive?: boolean;
  isSelected?: boolean;
  /** It only changes what the sheet lies over, and so at once: before a quick SAVE. */
  opensNothing?: boolean;
  isNew?: boolean;
  extraTextBelow?: string;
  testID?: string;
}
