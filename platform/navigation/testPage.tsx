/*
 * Registers a few small screens by name and puts `Navigation`, the recorded events and two helpers
 * on `globalThis`, where code outside the module can reach them. The "launched" event opens three
 * tabs with one `Page` each. From there, the buttons of a page open further pages or a question
 * through `Navigation`, and the subscribed events are added to one list in the order in which they
 * arrive.
 */
import {useState} from 'react';
import {createRoot} from 'react-dom/client';
import {Pressable, ScrollView, StyleSheet, Text, TextInput, View} from 'react-native';
import {ignoreDoubleTaps} from '@/platform/doubleTaps';
import {Navigation} from '@/platform/navigation';
import type {NavigationEvents, OneScreen, Options} from '@/platform/navigation/types';

/** Screens for the browser tests of `platform/navigation`. They are only loaded with the setting `testPage`. */
export function openTestPage() {
  ignoreDoubleTaps();
  const events: string[] = [];
  // Records an event as its name and the values of its payload, in the payload's order:
  // `{selectedTabIndex: 1, unselectedTabIndex: 0}` becomes "tabSelected 1 0".
  const listen = (name: keyof NavigationEvents) =>
    Navigation.events().subscribe(name, event => events.push(`${name} ${event ? Object.values(event).join(' ') : ''}`));
  for (const name of ['appeared', 'disappeared', 'buttonPressed', 'tabSelected', 'modalDismissed', 'failed'] as const)
    listen(name);

  // `defaults` is a constant further down, so `openTestPage` can't be called before the whole
  // module has been evaluated.
  Navigation.setDefaultOptions(defaults);
  for (const [name, component] of Object.entries({Page, Notice, Question, Title, Counter, Session})) {
    Navigation.registerComponent(name, async () => component);
  }
  Navigation.registerComponent('Nothing', async () => null);
  Navigation.registerComponent('Broken', () => Promise.reject(new Error('No connection')));
  // Each call of the loader of "Late" adds one function here. The module stays pending until that
  // function is called, so the caller decides when and in which order modules arrive.
  const arrivals: (() => void)[] = [];
  Navigation.registerComponent('Late', () => new Promise(resolve => arrivals.push(() => resolve(Page))));

  Object.assign(globalThis, {layer: Navigation, events, arrivals, openBare});
  Navigation.events().subscribe('launched', showTabs);
}

/** Renders the same page without `platform/navigation`, to measure how much time the navigation takes. */
function openBare(text: string) {
  // Each call adds another page to the body, and the earlier ones stay.
  const place = document.body.appendChild(document.createElement('div'));
  createRoot(place).render(<Page componentId="bare" text={text} />);
}

const showTabs = () => Navigation.setRoot({root: {bottomTabs: {children: ['Projects', 'Calendar', 'Tools'].map(tab)}}});

const tab = (text: string) => ({
  stack: {
    id: `${text} stack`,
    children: [page(text, {bottomTab: {text, icon: text.toLowerCase()}})],
  },
});

/**
 * `options` are spread last and not merged deeply: a `topBar` passed here replaces the one with
 * the title.
 */
const page = (id: string, options: Options = {}): OneScreen => ({
  component: {name: 'Page', id, passProps: {text: `This is ${id}`}, options: {topBar: {title: {text: id}}, ...options}},
});

function Page({componentId, text}: {componentId: string; text: string}) {
  const [note, setNote] = useState('');
  // The id grows with each step: "Tools" opens "Tools+", which opens "Tools++". Pushing and
  // showing a modal from the same page use the same id.
  const next = `${componentId}+`;

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text>{text}</Text>
      <TextInput
        accessibilityLabel={`Note of ${componentId}`}
        value={note}
        onChangeText={setNote}
        style={styles.note}
      />
      <Action text="Push" onPress={() => Navigation.push(componentId, page(next))} />
      <Action text="Show modal" onPress={() => Navigation.showModal({stack: {children: [page(next)]}})} />
      <Action
        text="Ask"
        onPress={() => Navigation.showOverlay({component: {name: 'Question', passProps: {of: componentId}}})}
      />
      {Array.from({length: 40}, (_, row) => `Row ${row + 1}`).map(row => (
        <Text key={row} style={styles.row}>
          {row}
        </Text>
      ))}
    </ScrollView>
  );
}

/**
 * `componentId` is the id of the question's own overlay, and `of` is the id of the page that
 * asked.
 */
function Question({componentId, of}: {componentId: string; of: string}) {
  return (
    <View style={styles.question}>
      <Text>Leave {of}?</Text>
      <Action text="Stay" onPress={() => Navigation.dismissOverlay(componentId)} />
    </View>
  );
}

const Notice = ({text}: {text: string}) => <Text style={styles.notice}>{text}</Text>;

/**
 * Throws during rendering if it is opened without a `record`.
 */
const Session = ({record}: {record: {end: string}}) => <Text>Until {record.end}</Text>;

const Title = ({text}: {text: string}) => <Text>Title: {text}</Text>;

/**
 * The count lives only as long as the component is mounted, so it starts at 0 again after a new
 * mount.
 */
function Counter() {
  const [count, setCount] = useState(0);
  return <Action text={`Count ${count}`} onPress={() => setCount(count + 1)} />;
}

const Action = ({text, onPress}: {text: string; onPress(): void}) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.action}>
    <Text>{text}</Text>
  </Pressable>
);

const defaults: Options = {
  topBar: {title: {color: '#131416', fontSize: 18}, background: {color: '#FFFFFF'}},
  bottomTab: {
    iconColor: '#525660',
    selectedIconColor: '#5E30E3',
    textColor: '#525660',
    selectedTextColor: '#5E30E3',
    badgeColor: '#D73333',
    fontSize: 12,
  },
  animations: {push: {alpha: {from: 0, to: 1, duration: 300}}, pop: {alpha: {from: 1, to: 0, duration: 300}}},
};

/**
 * The 40 rows take 40 × 52 + 39 × 8 = 2392 pixels with their gaps, which gives the page something
 * to scroll. The automatic margin moves a question to the bottom if its container has free height.
 */
const styles = StyleSheet.create({
  page: {padding: 14, gap: 8},
  note: {height: 44, borderWidth: 1, borderRadius: 4, paddingHorizontal: 8},
  row: {height: 52},
  action: {height: 44, justifyContent: 'center'},
  question: {marginTop: 'auto', padding: 24, backgroundColor: '#FFFFFF'},
  notice: {margin: 8, padding: 12, backgroundColor: '#FFD552'},
});
