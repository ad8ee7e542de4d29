/*
 * Starts a minimal app with a single button that opens the bare editor as a full-screen modal.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {Navigation} from '@/platform/navigation';
import BareEditor from '@/platform/richTextEditor/BareEditor';

/** For comparing the composer's speed: the same modal, with nothing but the editor package in it. */
export function openBareEditor() {
  // The screens are registered before the root is set, because navigation finds them by name. Page
  // is defined further down, which works because the callback reads it only when it is called.
  Navigation.registerComponent('page', async () => Page);
  Navigation.registerComponent('editor', async () => BareEditor);
  Navigation.events().subscribe('launched', () => Navigation.setRoot({root: {component: {name: 'page'}}}));
}

/**
 * The modal has a stack around the editor, not the bare component.
 */
const open = () =>
  Navigation.showModal({
    stack: {children: [{component: {name: 'editor', options: {modalPresentationStyle: 'fullScreen'}}}]},
  });

const Page = () => (
  <View style={styles.page}>
    <Pressable accessibilityRole="button" onPress={() => void open()}>
      <Text>Write</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({page: {flex: 1, justifyContent: 'flex-end'}});
