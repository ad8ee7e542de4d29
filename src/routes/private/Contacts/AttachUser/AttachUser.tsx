import {useRef} from 'react';
import {Pressable, StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {KEYBOARD_ON_DRAG} from '@/platform/keyboard';
import {EmptyPlace} from '@/src/app/Components/EmptyPlace';
import {Icon} from '@/src/app/Components/Icon';
import {KeyboardSpacer} from '@/src/app/Components/KeyboardSpacer';
import {LoadedList} from '@/src/app/Components/LoadedList';
import {PaperText} from '@/src/app/Components/PaperText';
import {PaperTextInput} from '@/src/app/Components/PaperTextInput';
import {Typography} from '@/src/app/Components/Typography';
import {useAutoFocus} from '@/src/app/Components/useAutoFocus';
import {ContactRow} from './ContactRow';
import {type AttachUserProps, useAttachUserViewController} from './useAttachUserViewController';

/** Picks a contact for whoever opened it, or begins a new one with the typed text. */
export function AttachUser(props: AttachUserProps) {
  const {term, setTerm, contacts, addLabel, onAddPress, onContactPress} = useAttachUserViewController(props);
  const searchField = useRef<TextInput>(null);
  useAutoFocus(searchField);

  return (
    <View style={styles.screen}>
      <PaperTextInput
        mode="outlined"
        ref={searchField}
        placeholder="Search contacts..."
        accessibilityLabel="Search contacts"
        value={term}
        onChangeText={setTerm}
        autoCapitalize="sentences"
        autoCorrect={false}
        returnKeyType="search"
        left={<Icon name="search" color={Colors.GREY._TWO} style={styles.magnifier} />}
        style={styles.search}
      />
      <Pressable
        accessibilityRole="button"
        onPress={onAddPress}
        style={({pressed}) => [styles.add, pressed && styles.pressed]}
      >
        <View style={styles.plus}>
          <Icon name="plus" size={20} color={Colors.BLUE._THREE} />
        </View>
        <PaperText numberOfLines={1} style={[Typography.emphasis16, styles.addLabel]}>
          {addLabel}
        </PaperText>
      </Pressable>
      <LoadedList
        {...contacts}
        renderItem={({item}) => <ContactRow contact={item} onPress={onContactPress} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={KEYBOARD_ON_DRAG}
        failureText="Contacts could not be loaded"
        empty={<EmptyPlace text="We couldn't find any matches. Check your spelling or add a new contact." />}
      />
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  search: {marginHorizontal: 14, marginTop: 8},
  magnifier: {marginLeft: 14},
  add: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingHorizontal: 14},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  plus: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BLUE._THREE_OPACITY_12,
  },
  addLabel: {flex: 1, color: Colors.BLUE._THREE},
});
