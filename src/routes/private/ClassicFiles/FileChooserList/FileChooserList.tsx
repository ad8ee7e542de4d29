/*
 * Draws the rows of the library as file cards and pairs of images, with a floating button if
 * several entries can be marked. The state lives in `useFileChooser`: a tap goes to its `onPress`,
 * and the next render brings the new positions, count and button label. While an image is being
 * cropped, a veil with a spinner lies over the list.
 */
import {FlatList, StyleSheet, View} from 'react-native';
import {BUTTON} from '@/constants/AppConstants/BUTTON';
import {Colors} from '@/constants/Colors';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {ImageAttachmentView} from '@/src/app/Components/images/ImageAttachmentView';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {EmptyTemplateStateView} from './EmptyTemplateStateView';
import {FileChooserItemCell} from './FileChooserItemCell';

import type {LibraryRow} from './libraryRows';
import {type FileChooserData, useFileChooser} from './useFileChooser';

const labelFor = (count: number) => {
  // Zero gives the plain label, which is only seen on the disabled button. One gives 'ATTACH 1
  // FILE' and three give 'ATTACH 3 FILES'; marked images are counted as files too.
  if (!count) return 'ATTACH';
  return count === 1 ? 'ATTACH 1 FILE' : `ATTACH ${count} FILES`;
};

export function FileChooserList({componentId, data}: {componentId: string; data: FileChooserData}) {
  const chooser = useFileChooser(componentId, data);
  const {rows, canMarkSeveral, count, numberOf, onPress} = chooser;

  const renderRow = ({item: {title, entries}}: {item: LibraryRow}) => (
    <>
      {title ? <PaperText style={[Typography.subtitle14, styles.heading]}>{title}</PaperText> : null}
      <View style={styles.row}>
        {entries.map(entry => {
          // The position is looked up again in each render, because unmarking one entry moves the
          // later ones up: without the first of three, 2 and 3 become 1 and 2.
          const props = {location: numberOf(entry), onPress: () => onPress(entry)};
          return entry.type === 'file' ? (
            <FileChooserItemCell key={entry.item.id} file={entry.item} {...props} />
          ) : (
            <ImageAttachmentView key={entry.item.id} image={entry.item} {...props} />
          );
        })}
      </View>
    </>
  );

  // Marking an entry leaves `rows` the same array, so `extraData` gets the count to make the list
  // draw the new positions. The veil is the last child, so it covers the list and catches taps
  // during a crop.
  return (
    <View style={styles.screen}>
      <FlatList
        data={rows}
        extraData={count}
        keyExtractor={({key}) => key}
        renderItem={renderRow}
        ListEmptyComponent={EmptyTemplateStateView}
        refreshing={chooser.isRefreshing}
        onRefresh={chooser.onRefresh}
        contentContainerStyle={canMarkSeveral ? styles.aboveButton : styles.list}
      />
      {canMarkSeveral ? (
        <QNGradientButtonWrapper
          isFloating
          buttonText={labelFor(count)}
          isEnabled={count > 0}
          onPress={chooser.onDone}
        />
      ) : null}
      {chooser.isCropping ? (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <Spinner color={Colors.WHITE._ONE} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * `aboveButton` adds the height of the floating button to the usual 16, so that the last row can
 * be scrolled clear of it.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  list: {paddingBottom: 16},
  aboveButton: {paddingBottom: BUTTON._SPECIAL_HEIGHT + 16},
  heading: {marginTop: 24, marginBottom: 8, marginHorizontal: 14, fontWeight: '500', color: Colors.GREY._TWO},
  row: {flexDirection: 'row', gap: 8, marginBottom: 8, paddingHorizontal: 14},
  veil: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.BLACK._ONE_OPACITY_2},
});
