/*
 * Shows a dialog for entering the name and URL of a link, and keeps both values in
 * `editLinkStore`, which it shares through `rootStore`. Each keystroke goes to the store, and
 * because the component is an `observer`, the fields then show the store's values. SAVE calls
 * `approve` only if both values are valid. The backdrop and the Android back button ask before
 * changes are discarded.
 */
import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {Pressable, StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {askToDiscard} from '@/navigation/askToDiscard';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';

export const EditLinkScreen = observer(function EditLinkScreen({componentId}: {componentId: string}) {
  const {editLinkStore: store} = rootStore;
  const urlField = useRef<TextInput>(null);
  // At most one field is marked as wrong at a time.
  const [wrong, setWrong] = useState<'title' | 'url'>();
  // The values at the first render. They stay fixed while the store changes, so `leave` can
  // compare with them: a title changed from "A" to "AB" and back to "A" counts as unchanged.
  const [start] = useState({title: store.title, url: store.url});
  const leave = () => askToDiscard(store.title !== start.title || store.url !== start.url, () => store.dismiss());

  // The store gets the ID of this screen first, so it's already set when `onPageLoad` runs.
  useOnMount(() => {
    store.setComponentId(componentId);
    store.onPageLoad();
  });
  // `true` marks the press as handled. Otherwise the default back action could close the screen
  // before the member has answered.
  useAndroidBackButton(() => {
    leave();
    return true;
  });

  // The title is checked first. If both values are invalid, only the title is marked, and the URL
  // is marked at the next press after the title has been corrected.
  const onApprovePress = () => {
    if (!store.isLinkNameValid) setWrong('title');
    else if (!store.isUrlValid) setWrong('url');
    else store.approve();
  };
  // Typing removes the mark of this field only, without a new check. The next check comes with
  // SAVE.
  const onTitleChange = (title: string) => {
    store.setTitle(title);
    if (wrong === 'title') setWrong(undefined);
  };
  const onUrlChange = (url: string) => {
    store.setUrl(url);
    if (wrong === 'url') setWrong(undefined);
  };

  return (
    <View style={styles.screen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={leave}
        style={[StyleSheet.absoluteFill, styles.backdrop]}
      />
      <View role="dialog" aria-modal aria-label="Insert Link" style={styles.card}>
        <PaperText accessibilityRole="header" style={[Typography.title18, styles.title]}>
          Insert Link
        </PaperText>
        <PaperTextInput
          mode="outlined"
          label="Link name"
          autoFocus
          value={store.title ?? ''}
          error={wrong === 'title'}
          onChangeText={onTitleChange}
          next={urlField}
        />
        <PaperTextInput
          mode="outlined"
          ref={urlField}
          label="Link URL"
          inputMode="url"
          autoCapitalize="none"
          autoCorrect={false}
          value={store.url ?? ''}
          error={wrong === 'url'}
          onChangeText={onUrlChange}
          onSubmitEditing={onApprovePress}
        />
        <View style={styles.buttons}>
          <QNActionButton
            text="CANCEL"
            theme="secondary"
            onPress={() => store.dismiss()}
            customContainerStyle={styles.button}
          />
          <QNActionButton text="SAVE" onPress={onApprovePress} customContainerStyle={styles.button} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  backdrop: {backgroundColor: Colors.BLACK._ONE_OPACITY_2},
  card: {
    alignSelf: 'stretch',
    gap: 12,
    marginHorizontal: 15,
    padding: 24,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._ONE,
  },
  title: {textAlign: 'center'},
  buttons: {flexDirection: 'row', gap: 12, marginTop: 12},
  button: {flex: 1, width: 'auto'},
});
