import {useRef} from 'react';
import {FlatList, Pressable, StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EVERYWHERE} from '@/controllers/Projects/chosenLocation';
import {Icon} from '@/src/app/Components/Icon';
import {KeyboardSpacer} from '@/src/app/Components/KeyboardSpacer';
import {LoadFailure} from '@/src/app/Components/LoadFailure';
import {PaperText} from '@/src/app/Components/PaperText';
import {PaperTextInput} from '@/src/app/Components/PaperTextInput';
import {QNActionButton} from '@/src/app/Components/QNActionButton';
import {Ring} from '@/src/app/Components/Ring';
import {Typography} from '@/src/app/Components/Typography';
import {useAutoFocus} from '@/src/app/Components/useAutoFocus';
import {type SelectLocationProps, useSelectLocationViewController} from './useSelectLocationViewController';

/** Finds an address by a part of it and hands it back. */
export function SelectLocation(props: SelectLocationProps) {
  const {placeholderText = 'Enter a city', emptyStateText = 'No cities match that search'} = props.data;
  const {smallNotifyText, everywhereEnabled, isConfirmed} = props.data;
  const screen = useSelectLocationViewController(props);
  const {text, setText, suggestions, status, search, loadingId} = screen;
  const field = useRef<TextInput>(null);
  useAutoFocus(field);

  return (
    <View style={styles.screen}>
      {isConfirmed ? <PaperText style={[Typography.title18, styles.heading]}>My company location</PaperText> : null}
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
          <PlaceRow text={item.fullText} isLoading={loadingId === item.placeID} onPress={() => screen.lookUp(item)} />
        )}
        ListHeaderComponent={
          everywhereEnabled ? <PlaceRow text={EVERYWHERE.name} onPress={() => screen.choose(EVERYWHERE)} /> : null
        }
        ListEmptyComponent={
          status === 'ready' ? <PaperText style={[Typography.body20, styles.empty]}>{emptyStateText}</PaperText> : null
        }
        ListFooterComponent={
          status === 'failed' ? <LoadFailure text="Addresses could not be loaded" onRetry={search} /> : null
        }
      />
      {smallNotifyText ? <PaperText style={[Typography.caption12, styles.notice]}>{smallNotifyText}</PaperText> : null}
      {isConfirmed ? (
        <QNActionButton
          size="large"
          text="DONE"
          disabled={!screen.canConfirm}
          onPress={screen.confirm}
          customContainerStyle={styles.done}
        />
      ) : null}
      <KeyboardSpacer />
    </View>
  );
}

interface PlaceRowProps {
  text: string;
  isLoading?: boolean;
  onPress(): void;
}

const PlaceRow = ({text, isLoading, onPress}: PlaceRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <Icon name="pin" color={Colors.GREY._TWO} />
    <PaperText numberOfLines={2} style={[Typography.body16, styles.place]}>
      {text}
    </PaperText>
    {isLoading ? <Ring size={14} color={Colors.BLUE._THREE} /> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  heading: {marginTop: 32, marginHorizontal: 14},
  notice: {padding: 12, textAlign: 'center', color: Colors.GREY._TWO},
  done: {width: 'auto', marginHorizontal: 14, marginBottom: 14},
  field: {marginHorizontal: 14, marginVertical: 12},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 14, paddingVertical: 8},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  place: {flex: 1},
  empty: {padding: 32, textAlign: 'center', color: Colors.GREY._TWO},
});
