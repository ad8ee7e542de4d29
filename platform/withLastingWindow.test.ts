/*
 * Applies the config plugin to the `MainActivity` of Expo's own template and checks the Kotlin
 * code that results. As the template comes from the installed package, a changed template shows up
 * here.
 */
import {execFileSync} from 'node:child_process';
import {expect, test} from 'vitest';
import withLastingWindow from './withLastingWindow';

const FILE = 'package/android/app/src/main/java/com/helloworld/MainActivity.kt';

/**
 * The flag `O` makes `tar` write the file to its output instead of the disk.
 */
const template = execFileSync('tar', ['-xzOf', require.resolve('expo/template.tgz'), FILE], {encoding: 'utf8'});

type Change = (file: object) => Promise<{modResults: {contents: string}}>;

/**
 * Calls the plugin's Android step directly, with only the parts of its input that are needed here.
 */
async function generated(contents: string) {
  const {mods} = withLastingWindow({name: '', slug: ''}) as unknown as {mods: {android: {mainActivity: Change}}};
  const {modResults} = await mods.android.mainActivity({modRequest: {}, modResults: {contents}});
  return modResults.contents;
}

/**
 * Returns the code lines of a function: the text after its name, up to the first closing brace
 * indented by two spaces, without the rest of the signature, empty lines and comments.
 */
const bodyOf = (name: string, window: string) =>
  window
    .split(`override fun ${name}(`)[1]
    .split(/\n {2}\}/)[0]
    .split('\n')
    .slice(1)
    .map(line => line.trim())
    .filter(line => line && !line.startsWith('//'));

test('a new activity ignores a link that was already handled, and the back button moves the app to the background', async () => {
  const window = await generated(template);
  const start = bodyOf('onCreate', window);
  // `findIndex` gives -1 if the line is missing.
  expect(start.findIndex(line => line.startsWith('intent = '))).toBeGreaterThan(0);
  expect(start.at(-1)).toBe('super.onCreate(null)');
  expect(bodyOf('invokeDefaultOnBackPressed', window)[0]).toBe('if (moveTaskToBack(true)) return');
  expect(await generated(window)).toBe(window); // the build may run again on a file that it has already changed
});

test.each(['class MainActivity', 'fun onCreate', 'fun invokeDefaultOnBackPressed'])(
  'a template without "%s" fails the build',
  place => expect(generated(template.replace(place, 'fun other'))).rejects.toThrow('Failed to match'),
);
