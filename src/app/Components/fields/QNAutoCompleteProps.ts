import type {ReactNode} from 'react';
import type {FlatListProps, StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {QNTextInputProps} from '@/src/app/Components/fields/QNTextInput';
import type {SearchRequest} from '@/src/app/Components/lists/LatestSearch';

export interface SearchResult {
  id: string | number;
  description?: string;
  formatted_address?: string;
  name?: string;
  isPredefinedPlace?: boolean;
  isLoading?: boolean;
}

export type PartStyles = Partial<
  Record<'textInput' | 'description' | 'predefinedPlacesDescription', StyleProp<TextStyle>>
> &
  Partial<
    Record<
      'container' | 'textInputContainer' | 'listView' | 'row' | 'specialItemRow' | 'separator' | 'loader',
      StyleProp<ViewStyle>
    >
  >;

export interface QNAutoCompleteProps<Item extends SearchResult, Result extends {req: SearchRequest}>
  extends Partial<Omit<FlatListProps<Item>, 'data' | 'renderItem' | 'children'>> {
  /** The response must contain the given `request` as `req`. */
  searchQuery(text: string, request: SearchRequest): Promise<Result>;
  resultExtractor(response: Result): Item[];
  minLength?: number;
  /** Also searches for texts that are shorter than `minLength`. */
  allowSearchOnZeroText?: boolean;
  /** Shown while the text is too short for a search. */
  predefinedResults?: Item[];
  /** How long the member must not type until a search starts, in milliseconds. */
  debounce?: number;
  /** With "auto" the list appears when the field gets the focus, and disappears when the member selects a result. */
  listViewDisplayed?: boolean | 'auto';
  placeholder?: string;
  placeholderTextColor?: string;
  underlineColorAndroid?: string;
  autoFocus?: boolean;
  textInputProps?: QNTextInputProps;
  styles?: PartStyles;
  onPress?(item: Item): void;
  renderRow?(item: Item): ReactNode;
  renderDescription?(item: Item): string;
  renderLeftButton?(): ReactNode;
  renderRightButton?(): ReactNode;
  /** Shown instead of the left button while a search is running. */
  renderProgress?(): ReactNode;
  middleView?(resultCount: number, text: string, isPending: boolean): ReactNode;
  emptyState?(): ReactNode;
  children?: ReactNode;
}
