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

/** Overrides of the parts' own styles. */
export type PartStyles = Partial<
  Record<'textInput' | 'description' | 'predefinedPlacesDescription', StyleProp<TextStyle>>
> &
  Partial<
    Record<
      'container' | 'textInputContainer' | 'listView' | 'row' | 'specialItemRow' | 'separator' | 'loader',
      StyleProp<ViewStyle>
    >
  >;

export interface QNAutoCompleteProps<Item extends SearchResult, Answer extends {req: SearchRequest}>
  extends Partial<Omit<FlatListProps<Item>, 'data' | 'renderItem' | 'children'>> {
  /** Its answer carries the request back. */
  searchQuery(text: string, request: SearchRequest): Promise<Answer>;
  resultExtractor(response: Answer): Item[];
  minLength?: number;
  /** Also for texts that are too short. */
  allowSearchOnZeroText?: boolean;
  /** Shown while no search runs. */
  predefinedResults?: Item[];
  /** Milliseconds without a change before a search starts. */
  debounce?: number;
  /** "auto": the list comes with the focus and goes with a choice. */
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
  /** In the place of the left button while a search runs. */
  renderProgress?(): ReactNode;
  middleView?(resultCount: number, text: string, isPending: boolean): ReactNode;
  emptyState?(): ReactNode;
  children?: ReactNode;
}
