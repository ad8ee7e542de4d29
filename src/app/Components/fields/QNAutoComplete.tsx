/*
 * Combines a text field with a list of search results. Typed text goes through `requestResults`,
 * which may be debounced, to `search` and then to `ask`, which stores the rows in the state.
 * Choosing a row writes its description into the field, closes the list and tells the parent. The
 * text, the rows and the visibility of the list are state, while `lastRows` and the pending search
 * are plain fields that are read during a render.
 */
import {debounce} from 'es-toolkit/function/debounce';
import {FlatList, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Log} from '@/core/Log';
import {AutoCompleteRow} from '@/src/app/Components/fields/AutoCompleteRow';
import type {PartStyles, QNAutoCompleteProps, SearchResult} from '@/src/app/Components/fields/QNAutoCompleteProps';
import {QNTextInput} from '@/src/app/Components/fields/QNTextInput';
import {LatestSearch, type SearchRequest} from '@/src/app/Components/lists/LatestSearch';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';

interface QNAutoCompleteState<Item> {
  text: string;
  data: Item[];
  /**
   * Not enough on its own to show the list: `isListShown` also looks at the text and the
   * predefined results.
   */
  listViewDisplayed: boolean;
  allowSearchOnZeroText: boolean;
  /** The rows are the results of a search, so an empty list means that nothing was found. */
  isSetEnabled: boolean;
}

/** Only the results of the latest search are shown. */
export class QNAutoComplete<Item extends SearchResult, Result extends {req: SearchRequest}> extends BaseComponent<
  QNAutoCompleteProps<Item, Result>,
  QNAutoCompleteState<Item>
> {
  private input: QNTextInput | null = null;
  /**
   * The rows of the last successful search, emptied when a text is too short. `middleView` gets
   * their count, which therefore leaves out the predefined results in `data`.
   */
  private lastRows: Item[] = [];
  private readonly latest = new LatestSearch();
  /**
   * A replaceable field, because `componentDidMount` may wrap it in a debounce. Typing must go
   * through it, since a direct call of `search` would skip the delay.
   */
  private requestResults = (text: string) => this.search(text);

  /**
   * Only an explicit true opens the list at the start. With "auto" or no value it stays closed
   * until the field gets the focus or the member types.
   */
  state = {
    text: '',
    data: this.props.predefinedResults ?? [],
    listViewDisplayed: this.props.listViewDisplayed === true,
    allowSearchOnZeroText: !!this.props.allowSearchOnZeroText,
    isSetEnabled: false,
  };

  componentDidMount() {
    super.componentDidMount();
    // The delay is read once, so a later change of the `debounce` prop has no effect.
    if (this.props.debounce) this.requestResults = debounce(this.requestResults, this.props.debounce);
  }

  /**
   * Only a changed prop is copied into the state. Focus, typing and choosing also set
   * `listViewDisplayed`, and copying the prop after every update would undo them. A change to
   * "auto" leaves the list as it is.
   */
  componentDidUpdate(previous: QNAutoCompleteProps<Item, Result>) {
    const {listViewDisplayed = 'auto', allowSearchOnZeroText = false} = this.props;
    if (listViewDisplayed !== previous.listViewDisplayed && listViewDisplayed !== 'auto') {
      this.setStateWrapper({listViewDisplayed});
    }
    if (allowSearchOnZeroText !== !!previous.allowSearchOnZeroText) this.setStateWrapper({allowSearchOnZeroText});
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.latest.forget();
  }

  /**
   * Changes the text without starting a search, so `choose` can fill in a description without
   * searching for it.
   */
  setAddressText(text: string) {
    this.setStateWrapper({text});
  }

  getAddressText() {
    return this.state.text;
  }

  triggerFocus() {
    this.input?.focus();
  }

  triggerBlur() {
    this.input?.blur();
  }

  /**
   * Without a debounce the search starts before the new text is in the state, so the text is
   * passed along as an argument. The handler in `textInputProps` is called here because
   * `renderBar` replaces it with this one.
   */
  _handleChangeText = (text: string) => {
    this.requestResults(text);
    this.setStateWrapper({text, listViewDisplayed: true});
    this.props.textInputProps?.onChangeText?.(text);
  };

  /**
   * With a `minLength` of 3, "ab" is not searched and "abc" is. `allowSearchOnZeroText` lets every
   * text through, and so does the default `minLength` of 0.
   */
  private isSearched(text: string) {
    const {minLength = 0} = this.props;
    return this.state.allowSearchOnZeroText || text.length >= minLength;
  }

  private search(text: string) {
    // The earlier search is dropped even if the new text is too short. Otherwise its late response
    // could replace the predefined results.
    this.latest.forget();
    if (this.isSearched(text)) {
      this.setStateWrapper({isSetEnabled: false});
      void this.ask(text);
    } else {
      this.lastRows = [];
      this.setStateWrapper({isSetEnabled: false, data: this.props.predefinedResults ?? []});
    }
  }

  /**
   * While the search runs, the previous rows stay in place. They also stay after a failure, and
   * `isSetEnabled` remains false then, so the empty state does not claim that nothing was found.
   */
  private async ask(text: string) {
    try {
      const response = await this.latest.run(request => this.props.searchQuery(text, request));
      if (!response) return;
      this.lastRows = this.props.resultExtractor(response);
      this.setStateWrapper({isSetEnabled: true, data: this.lastRows});
    } catch (error) {
      Log.log('A search failed', error);
      this._refreshState();
    }
  }

  private describe(item: Item) {
    // An empty string from `renderDescription` is kept, since `??` only skips null and undefined.
    // The fields of the item are joined with `||`, so an empty `description` falls through to the
    // address and then to the name.
    return this.props.renderDescription?.(item) ?? (item.description || item.formatted_address || item.name || '');
  }

  private choose(item: Item) {
    this.setAddressText(this.describe(item));
    this.triggerBlur();
    this.setStateWrapper({listViewDisplayed: false});
    this.props.onPress?.(item);
  }

  /**
   * With a `minLength` of 3, no predefined results and no search on empty text, "ab" keeps the
   * list hidden and "abc" allows it. A single predefined result allows it for any text.
   */
  private isListShown() {
    const {text, listViewDisplayed, allowSearchOnZeroText} = this.state;
    const {predefinedResults = [], minLength = 0} = this.props;
    const hasReason = (!text && allowSearchOnZeroText) || predefinedResults.length > 0 || text.length >= minLength;
    return listViewDisplayed && hasReason;
  }

  render() {
    const {styles: parts = {}, middleView, children} = this.props;
    return (
      <View style={[styles.container, parts.container]}>
        {this.renderBar(parts)}
        {middleView?.(this.lastRows.length, this.state.text, this.latest.isPending)}
        {this.isListShown() ? this.renderList(parts) : null}
        {children}
      </View>
    );
  }

  /**
   * `textInputProps` can replace the label, the clear button and the autofocus, but not the props
   * after them. Their `onFocus` is called by hand for that reason.
   */
  private renderBar(parts: PartStyles) {
    const {renderLeftButton, renderRightButton, renderProgress, textInputProps = {}} = this.props;
    const {
      placeholder = 'Search',
      placeholderTextColor = '#A8A8A8',
      underlineColorAndroid = 'transparent',
    } = this.props;
    // The progress takes the place of the left button, so it is not shown if there is no such
    // button.
    const isProgressShown = this.latest.isPending && renderLeftButton && renderProgress;

    return (
      <View style={[styles.bar, parts.textInputContainer]}>
        {isProgressShown ? renderProgress() : renderLeftButton?.()}
        <QNTextInput
          accessibilityLabel={placeholder}
          clearButtonMode="while-editing"
          autoFocus={this.props.autoFocus}
          {...textInputProps}
          ref={input => {
            this.input = input;
          }}
          value={this.state.text}
          placeholder={placeholder}
          placeholderTextColor={placeholderTextColor}
          underlineColorAndroid={underlineColorAndroid}
          onFocus={event => {
            this.setStateWrapper({listViewDisplayed: true});
            textInputProps.onFocus?.(event);
          }}
          onChangeText={this._handleChangeText}
          style={[styles.input, parts.textInput]}
        />
        {renderRightButton?.()}
      </View>
    );
  }

  /**
   * The other props are passed on, so a parent can set most options of the `FlatList`. Those after
   * `listProps` are fixed. `keyboardShouldPersistTaps` lets the first tap on a row choose it while
   * the keyboard is open, instead of only closing the keyboard.
   */
  private renderList(parts: PartStyles) {
    const {styles: _styles, children: _children, emptyState, ...listProps} = this.props;
    const {data, isSetEnabled} = this.state;
    const line = <View style={[styles.separator, parts.separator]} />;

    return (
      <FlatList
        data={data}
        keyExtractor={({id}) => String(id)}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="on-drag"
        ItemSeparatorComponent={() => line}
        {...listProps}
        style={[styles.list, parts.listView]}
        ListHeaderComponent={data.length ? line : null}
        ListFooterComponent={<View>{!data.length && isSetEnabled ? emptyState?.() : null}</View>}
        renderItem={({item}) => this.renderItem(item, parts)}
      />
    );
  }

  /**
   * The styles for predefined places come after the common ones, so they win where both set the
   * same property.
   */
  private renderItem(item: Item, parts: PartStyles) {
    const isSpecial = item.isPredefinedPlace;
    return (
      <AutoCompleteRow
        description={this.describe(item)}
        isLoading={item.isLoading}
        onPress={() => this.choose(item)}
        style={[parts.row, isSpecial && parts.specialItemRow]}
        descriptionStyle={[parts.description, isSpecial && parts.predefinedPlacesDescription]}
        loaderStyle={parts.loader}
      >
        {this.props.renderRow?.(item)}
      </AutoCompleteRow>
    );
  }
}

const styles = StyleSheet.create({
  container: {flex: 1},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 8,
    backgroundColor: Colors.GREY._ONE,
  },
  input: {
    flex: 1,
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 5,
    fontSize: 15,
    color: Colors.BLACK._TWO,
    backgroundColor: Colors.WHITE._ONE,
  },
  list: {flex: 1},
  separator: {height: 0, backgroundColor: Colors.GREY._THREE},
});
