import {useRef} from 'react';
import {FlatList, Pressable, StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/Icon';
import {KeyboardSpacer} from '@/src/app/Components/KeyboardSpacer';
import {LoadFailure} from '@/src/app/Components/LoadFailure';
import {PaperText} from '@/src/app/Components/PaperText';
import {PaperTextInput} from '@/src/app/Components/PaperTextInput';
import {Ring} from '@/src/app/Components/Ring';
import {Typography} from '@/src/app/Components/Typography';
import {useAutoFocus} from '@/src/app/Components/useAutoFocus';
import {type SelectLocationProps, useSelectLocationViewController} from './useSelectLocationViewController';

/** Finds an address by a part of it and hands it back. */
export function SelectLocation(props: SelectLocationProps) {
  const {placeholderText = 'Enter a city', emptyStateText = 'No cities match that search'} = props.data;
  const {text, setText, suggestions, status, search, loadingId, choose} = useSelectLocationViewController(props);
  const field = useRef<TextInput>(null);
  useAutoFocus(field);

  return (
    <View style={styles.screen}>
      <PaperTextInput
        mode="outlined"
        ref={field}
        placeholder={placeholderText}
        accessibilityLabel={placeholderText}
        value={text}
        onChangeText={setText}
        autoCorrect={false}
        style={styles.field}
      />
      <FlatList
        data={suggestions}
        keyExtractor={({placeID}) => placeID}
        keyboardShouldPersistTaps="handled"
        renderItem={({item}) => (
          <Pressable
            accessibilityRole="button"
            onPress={() => choose(item)}
            style={({pressed}) => [styles.row, pressed && styles.pressed]}
          >
            <Icon name="pin" color={Colors.GREY._TWO} />
            <PaperText numberOfLines={2} style={[Typography.body16, styles.place]}>
              {item.fullText}
            </PaperText>
            {loadingId === item.placeID ? <Ring size={14} color={Colors.BLUE._THREE} /> : null}
          </Pressable>
        )}
        ListEmptyComponent={
          status === 'ready' ? <PaperText style={[Typography.body20, styles.empty]}>{emptyStateText}</PaperText> : null
        }
        ListFooterComponent={
          status === 'failed' ? <LoadFailure text="Addresses could not be loaded" onRetry={search} /> : null
        }
      />
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  field: {marginHorizontal: 14, marginVertical: 12},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 14, paddingVertical: 8},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  place: {flex: 1},
  empty: {padding: 32, textAlign: 'center', color: Colors.GREY._TWO},
});
