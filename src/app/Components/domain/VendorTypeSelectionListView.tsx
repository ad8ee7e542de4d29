import {useRef} from 'react';
import {Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {CreativeTag} from '@/controllers/Community/creativeTags';
import {showAlert} from '@/platform/dialogs';
import {Icon} from '@/src/app/Components/images/Icon';
import {VendorTypeView} from './VendorTypeView';

interface VendorTypeSelectionListViewProps {
  selectedCreativeTypes: readonly CreativeTag[];
  /** Called with the remaining tags when the member removes one. If it isn't given, the tags can't be removed. */
  updateSelected?(tags: CreativeTag[]): void;
  /** Called when the member taps the plus button at the start of the row. If it isn't given, there is no button. */
  openSelectVendorType?(): void;
  /** Called when the member taps a tag that can't be removed. By default, an alert explains this. */
  itemOnTap?(type: string): void;
  style?: StyleProp<ViewStyle>;
}

const tellFixed = () =>
  showAlert(
    "Oopsie, Can't Edit Creative Tags or Location",
    "\nPlease create a new opportunity if you'd like to change location or tagged creative tags.",
    [{text: 'Got it'}],
  );

/** The row scrolls to a new type. */
export function VendorTypeSelectionListView({
  selectedCreativeTypes: tags,
  updateSelected,
  openSelectVendorType,
  itemOnTap = tellFixed,
  style,
}: VendorTypeSelectionListViewProps) {
  const row = useRef<ScrollView>(null);
  const lastCount = useRef(tags.length);

  const showNewTag = () => {
    if (tags.length > lastCount.current) row.current?.scrollToEnd();
    lastCount.current = tags.length;
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      onContentSizeChange={showNewTag}
      style={[styles.row, style]}
      contentContainerStyle={styles.content}
    >
      {openSelectVendorType ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Select creative types"
          onPress={openSelectVendorType}
          style={({pressed}) => [styles.area, pressed && styles.pressed]}
        >
          <View style={styles.plus}>
            <Icon name="plus-16" size={16} color={Colors._QUILLNEST} />
          </View>
        </Pressable>
      ) : null}
      {tags.map(({type, displayName}) => (
        <VendorTypeView
          key={type}
          text={displayName}
          isShowX={!!updateSelected}
          onPress={() => (updateSelected ? updateSelected(tags.filter(tag => tag.type !== type)) : itemOnTap(type))}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {flexGrow: 0},
  content: {alignItems: 'center', gap: 6, paddingHorizontal: 14},
  area: {width: 44, height: 44, justifyContent: 'center'},
  plus: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 16,
    borderColor: Colors._QUILLNEST,
  },
  pressed: {opacity: 0.6},
});
