/*
 * Shows a list of labelled rows in a panel at the bottom of a lightbox. The title and the rows
 * come from `data`, read through small methods during rendering. A tap leads to `_onPress`, which
 * either emits the label as an event or calls the row's own handler, and then dismisses the
 * lightbox.
 */
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {AppEventBus} from '@/core/AppEventBus';
import type {EventOf} from '@/core/AppEvents';
import {IS_IPHONE} from '@/platform/device';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';
import {BottomInset} from '@/src/app/Components/screens/BottomInset';
import {QNText} from '@/src/app/Components/texts/QNText';

interface ListRow {
  /**
   * Also serves as the key of the row in the list, so two rows of one list must not have the same
   * label.
   */
  label: string;
  /**
   * Only the value 'destructive' has an effect, which is a red label.
   */
  style?: string;
  onPress?(): void;
}

interface ListPickerProps extends LightboxProps {
  data: {
    title?: string;
    analyticsPage?: string;
    /**
     * Called again on every render and not cached, so it should be quick and free of side effects.
     */
    getListDataFunction(): ListRow[];
    /** Emitted with the label of the selected row. The row's own `onPress` isn't called then. */
    eventToEmit?: EventOf<string>;
    close?(): void;
  };
}

export class FakeActionSheet extends BaseLightbox<ListPickerProps> {
  /**
   * A plain field rather than state, because nothing on the screen depends on it. It is never
   * reset, so one instance accepts one choice.
   */
  private hasChosen = false;

  _getAnalyticsPage() {
    return this.props.data.analyticsPage ?? '';
  }

  _getTitle() {
    return this.props.data.title;
  }

  _getData() {
    return this.props.data.getListDataFunction();
  }

  _onPress(row: ListRow) {
    // Rows can still be tapped while the lightbox is closing. Without this check, a second tap
    // would emit or run a second choice.
    if (this.hasChosen) return;
    this.hasChosen = true;
    const {eventToEmit} = this.props.data;
    // The emit isn't awaited, so the lightbox is dismissed without waiting for the listeners.
    if (eventToEmit) void AppEventBus.asyncEmit(eventToEmit, row.label);
    else row.onPress?.();
    this._dismiss();
  }

  _innerRender() {
    const title = this._getTitle();
    return (
      <View style={styles.screen}>
        <View role="dialog" aria-modal aria-label={title || 'Choose'} style={styles.panel}>
          {title ? <QNText style={styles.title}>{title}</QNText> : null}
          <FlatList
            data={this._getData()}
            keyExtractor={({label}) => label}
            renderItem={({item}) => (
              <Pressable
                accessibilityRole="button"
                onPress={() => this._onPress(item)}
                style={({pressed}) => [styles.row, pressed && styles.pressed]}
              >
                <QNText style={[styles.label, item.style === 'destructive' && styles.destructive]}>{item.label}</QNText>
              </Pressable>
            )}
            style={styles.list}
          />
          <BottomInset />
        </View>
      </View>
    );
  }
}

/**
 * The list shows at most 325 / 50 = 6.5 rows. From seven rows on it scrolls, and the half row
 * hints at more; with `flexGrow` 0, three rows take just 150.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, width: '100%', justifyContent: 'flex-end'},
  panel: {
    paddingTop: 20,
    paddingBottom: SCREEN._IS_IPHONE_X ? 34 : IS_IPHONE ? 20 : 0,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: Colors.WHITE._ONE,
  },
  title: {
    marginHorizontal: 15,
    marginBottom: 20,
    textAlign: 'center',
    fontWeight: '500',
    fontSize: 16,
    lineHeight: 19,
    color: Colors.BLACK._TWO,
  },
  list: {maxHeight: 325, flexGrow: 0},
  row: {height: 50, alignItems: 'center', justifyContent: 'center'},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  label: {fontSize: 18, lineHeight: 26, color: Colors.GREY._TWO},
  destructive: {color: Colors._QUILLNEST_RED},
});
