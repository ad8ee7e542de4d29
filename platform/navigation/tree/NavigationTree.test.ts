/*
 * Tests how `NavigationTree` opens, closes and reports screens, without rendering a page in a
 * browser. Each test gets a new tree and an empty list of events, opens small layouts made by
 * `page`, `stack` and `tabs`, and then compares the drawn ids, the merged options or the recorded
 * events. Awaiting an operation waits until its screens have come to rest or are gone; where a
 * test leaves out the `await`, it looks at the state in between.
 */
import {beforeEach, describe, expect, test} from 'vitest';
import BackHandler, {pressBack} from '@/platform/navigation/BackHandler.web';
import type {Layout, Options} from '@/platform/navigation/types';
import {registerComponent} from './components';
import {NavigationTree} from './NavigationTree';
import type {Screen} from './Screen';
import {showWithoutWindow} from './showWithoutWindow';

let tree: NavigationTree;
let events: string[];

const page = (id: string, options: Options = {}, name = 'Page') => ({component: {id, name, options}});
/**
 * The stack's own id differs from those of its screens, so an id in a test names either a screen
 * or a stack, and not both.
 */
const stack = (...ids: string[]): Layout => ({stack: {id: `stack of ${ids[0]}`, children: ids.map(id => page(id))}});
const tabs = (...ids: string[]): Layout => ({
  bottomTabs: {id: 'tabs', children: ids.map(id => ({stack: {id: `${id} stack`, children: [page(id)]}}))},
});

/**
 * One string for each drawn layer, from the root to the newest modal, with the ids in its selected
 * stack: a root with "home" and "a" below a modal with "search" gives `['home a', 'search']`.
 * Stacks in other tabs are left out.
 */
const drawn = () =>
  tree.open.drawnLayers.get().map(({front}) =>
    front.drawn
      .get()
      .map(({id}) => id)
      .join(' '),
  );
const optionsOf = (id: string) => tree.open.screen(id)?.options.get();

beforeEach(() => {
  // Components are registered for the whole module and not for one tree, so names registered in
  // one test are still there in the next.
  registerComponent('Page', async () => () => null);
  tree = new NavigationTree();
  events = [];
  // Subscribes before a screen is opened, so that the first "appeared" is recorded, too.
  for (const name of ['appeared', 'disappeared'] as const) {
    tree.events().subscribe(name, ({componentId}) => events.push(`${componentId} ${name}`));
  }
  showWithoutWindow(tree);
});

describe('stacks', () => {
  // Runs after the outer `beforeEach`, which creates the tree. The promise is returned so that a
  // test starts only when "home" is open, and `events` then already holds "home appeared".
  beforeEach(() => tree.setRoot({root: stack('home')}));

  test('three screens that are pushed at once keep their order, and a pop closes the screen with the given id', async () => {
    // Each `push` adds its screen before its first `await`, so all three are in the stack before
    // one of them has loaded.
    await Promise.all(['a', 'b', 'c'].map(id => tree.push('home', page(id))));
    expect(drawn()).toEqual(['home a b c']);

    await tree.pop('b');
    expect(drawn()).toEqual(['home a c']);

    // Closes only "c", the one screen above "a". The next push makes the stack "home a d", and
    // `popToRoot` then closes all but the first, whichever of its screens is named.
    await tree.popTo('a');
    await tree.push('a', page('d'));
    await tree.popToRoot('d');
    expect(drawn()).toEqual(['home']);
  });

  test("the only screen of a stack can't be popped, and neither can a screen that isn't open", async () => {
    await expect(tree.pop('home')).rejects.toThrow('only screen');
    await expect(tree.push('nowhere', page('a'))).rejects.toThrow('nowhere');
    await expect(tree.dismissModal('home')).rejects.toThrow('modal');
    expect(drawn()).toEqual(['home']);
  });

  test("a screen whose module doesn't load is removed, and opens when the module loads later", async () => {
    let isOnline = false;
    registerComponent('Remote', async () => {
      if (!isOnline) throw new Error('No connection');
      return () => null;
    });
    // Four ways to open the same screen. The second and third have already replaced "home" in the
    // tree when loading fails, so they must also bring it back.
    await expect(tree.push('home', page('remote', {}, 'Remote'))).rejects.toThrow('No connection');
    await expect(tree.setStackRoot('home', page('remote', {}, 'Remote'))).rejects.toThrow('No connection');
    await expect(tree.setRoot({root: page('remote', {}, 'Remote')})).rejects.toThrow('No connection');
    await expect(tree.showModal(page('remote', {}, 'Remote'))).rejects.toThrow('No connection');
    expect(drawn()).toEqual(['home']);

    // The failed attempts must not be remembered: the same name has to call its loader again.
    isOnline = true;
    await tree.push('home', page('remote', {}, 'Remote'));
    expect(drawn()).toEqual(['home remote']);
  });

  test('the old root stays visible until the new one can be rendered', async () => {
    let arrive = () => {};
    registerComponent(
      'Late',
      () =>
        new Promise(resolve => {
          arrive = () => resolve(() => null);
        }),
    );
    // Not awaited, because the promise can't resolve before `arrive` is called.
    const opening = tree.setRoot({root: page('late', {}, 'Late')});
    expect(drawn()).toEqual(['home']);
    arrive();
    await opening;
    expect(drawn()).toEqual(['late']);
    expect(events).toEqual(['home appeared', 'home disappeared', 'late appeared']);
  });
});

test('"appeared" and "disappeared" are emitted for each screen that becomes visible or hidden', async () => {
  await tree.setRoot({root: tabs('projects', 'calendar')});
  await tree.push('projects', page('project'));
  await tree.push('calendar', page('day')); // in a tab that was never opened
  await tree.showModal(stack('search'));
  await tree.push('project', page('file')); // below the modal
  await tree.dismissModal('search');
  // "day" is a pushed screen and not a tab. `askedTab` looks for the stack that holds it and finds
  // index 1.
  tree.mergeOptions('projects', {bottomTabs: {currentTabId: 'day'}});

  // "calendar" is missing because "day" already covered it when its tab was selected. The pushes
  // of "day" and "file" add nothing at first, since one is in a hidden tab and the other below a
  // modal; each is reported when it comes into view.
  expect(events).toEqual([
    'projects appeared',
    'projects disappeared',
    'project appeared',
    'project disappeared',
    'search appeared',
    'search disappeared',
    'file appeared',
    'file disappeared',
    'day appeared',
  ]);
});

test('the screen below a transparent modal or an overlay stays visible', async () => {
  await tree.setRoot({root: stack('home')});
  // A style that starts with "over" makes the layer transparent, so "home" gets no "disappeared".
  await tree.showModal(page('sheet', {modalPresentationStyle: 'overCurrentContext'}));
  await tree.showOverlay(page('notice'));
  expect(events).toEqual(['home appeared', 'sheet appeared', 'notice appeared']);
});

test('a transition that is switched off takes no time, even if the defaults set a duration', async () => {
  const fade = {alpha: {from: 0, to: 1, duration: 300}};
  tree.setDefaultOptions({animations: {showModal: fade, dismissModal: fade}});
  await tree.setRoot({root: stack('home')});
  await tree.showModal(page('project', {animations: {showModal: {enabled: false}}}));
  const modal = tree.open.layer('project');
  // The screen switches off only `showModal`. That beats the 300 ms merged in from the defaults,
  // while `dismissModal` keeps them.
  expect([modal?.enter.ms, modal?.exit.ms]).toEqual([0, 300]);
});

test('the back button closes pushed screens and modals, returns to the first tab, and then leaves the app', async () => {
  await tree.setRoot({root: tabs('projects', 'calendar')});
  tree.mergeOptions('tabs', {bottomTabs: {currentTabIndex: 1}});
  await tree.push('calendar', page('day'));
  await tree.showModal(stack('search', 'result'));
  await tree.showOverlay(page('question'));

  expect(tree.goBack()).toBe(true);
  expect(drawn()).toEqual(['calendar day', 'search result']); // the question has handled the press

  await tree.dismissOverlay('question');
  // One press for each step: "result" is popped, the modal closes with its only screen "search",
  // "day" is popped, and the first tab is selected. After that the first screen of the first tab
  // is in front, and `goBack` returns false.
  const steps = ['calendar day/search', 'calendar day', 'calendar', 'projects'];
  for (const step of steps) {
    expect(tree.goBack()).toBe(true);
    expect(drawn().join('/')).toBe(step);
  }
  expect(tree.goBack()).toBe(false);
});

test("a back press that the front screen doesn't handle uses the button in its top bar, and never reaches the screens below", async () => {
  const heard: string[] = [];
  // This module stays pending for good, so its screens remain in the loading state.
  registerComponent('Never', () => new Promise(() => {}));
  tree.backPresses.listenTo(BackHandler);
  tree.events().subscribe('buttonPressed', ({buttonId}) => heard.push(buttonId));
  await tree.setRoot({root: stack('home')});
  await tree.push('home', page('project'));
  // This listener is newer than the one `BackPresses` added for "project" and older than the one
  // for "photo". It returns nothing, so it doesn't handle the press, which then goes on to the
  // screen's own listener.
  const project = BackHandler.addEventListener('hardwareBackPress', () => void heard.push('project'));

  await tree.push('project', page('photo'));
  void tree.push('photo', page('late photo', {}, 'Never'));
  await tree.showModal({stack: {children: [page('form', {topBar: {leftButtons: [{id: 'cancel'}]}})]}});
  await tree.showOverlay(page('cover'));
  void tree.showOverlay(page('late menu', {}, 'Never'));

  const open = () => tree.open.screens.map(({id}) => id).join(' ');
  // The first press closes "late menu", which is still loading and would otherwise block the app.
  const expected = [
    'home project photo late photo form cover',
    'home project photo late photo form cover', // the cover stays open, and handles the press
  ];
  for (const screens of expected) {
    expect(pressBack()).toBe(true);
    expect(open()).toBe(screens);
  }
  await tree.dismissOverlay('cover');
  // The form is the first screen of its modal, but its left button takes the press: "cancel" is
  // emitted, and the form stays open until it is dismissed below.
  pressBack();
  expect(heard).toEqual(['cancel']);
  await tree.dismissModal('form');
  for (const screens of ['home project photo', 'home project']) {
    expect(pressBack()).toBe(true);
    expect(open()).toBe(screens);
  }
  expect(heard).toEqual(['cancel']);
  // With "photo" gone, the listener from above is the newest one left and finally hears a press.
  pressBack();
  expect(heard).toEqual(['cancel', 'project']);
  // `BackHandler` is shared by the whole module, so the listener would outlive this test.
  project.remove();
});

test("a screen's options are merged from the defaults, the tabs, the stack, the component, the layout and later changes", async () => {
  registerComponent('Fixed', async () =>
    Object.assign(() => null, {options: {topBar: {visible: false, title: {text: 'fixed'}}}}),
  );
  tree.setDefaultOptions({topBar: {title: {color: 'black', text: 'default'}, noBorder: true}});
  const children = [
    {stack: {options: {topBar: {elevation: 1}}, children: [page('a', {topBar: {visible: true}}, 'Fixed')]}},
  ];
  await tree.setRoot({root: {bottomTabs: {options: {statusBar: {style: 'light'}}, children}}});
  // The color and `noBorder` come from the defaults, the status bar from the tabs, the elevation
  // from the stack and the text from the component. The layout's `visible: true` wins over the
  // component's `false`.
  expect(optionsOf('a')).toEqual({
    statusBar: {style: 'light'},
    topBar: {visible: true, title: {color: 'black', text: 'fixed'}, noBorder: true, elevation: 1},
  });

  const passProps = {store: {}};
  tree.mergeOptions('a', {
    topBar: {title: {text: 'merged'}, rightButtons: [{id: 'x', component: {name: 'X', passProps}}]},
  });
  // Objects are merged key by key, but a list replaces the earlier one: the empty list removes the
  // button, while the merged title stays.
  tree.mergeOptions('a', {topBar: {rightButtons: []}});
  expect(optionsOf('a')?.topBar).toMatchObject({title: {color: 'black', text: 'merged'}, rightButtons: []});
});

test("a screen can't be used while another tab is selected, or after it has closed", async () => {
  await tree.setRoot({root: tabs('settings', 'calendar')});
  await tree.push('settings', page('preferences'));
  await tree.showModal(stack('project'));
  await tree.showOverlay(page('sheet'));
  // A screen is in reach if its stack is the selected one of its layer, even below a modal. An
  // overlay has no stack and is in reach as long as it is open.
  const inReach = () => ['preferences', 'calendar', 'project', 'sheet'].filter(id => tree.isInReach(id));
  expect(inReach()).toEqual(['preferences', 'project', 'sheet']);
  tree.selectTab(tree.open.root, 1);
  await tree.dismissModal('project');
  expect(inReach()).toEqual(['calendar', 'sheet']);
});

test('a tab shows its badge before it is opened for the first time', async () => {
  await tree.setRoot({root: tabs('projects', 'notifications')});
  tree.mergeOptions('notifications', {bottomTab: {badge: '3'}});
  const {tab} = tree.open.root.stacks[1];
  expect(tab.get().badge).toBe('3');
  tree.mergeOptions('notifications', {bottomTab: {badge: ''}});
  expect(tab.get().badge).toBe('');
});

test("an overlay whose module has nothing to show doesn't open", async () => {
  registerComponent('Nothing', async () => null);
  await tree.setRoot({root: stack('home')});
  // Resolves although nothing opens: a module without a component is no error, and the screen is
  // taken away after loading.
  await tree.showOverlay(page('notice', {}, 'Nothing'));
  expect(tree.open.drawnOverlays.get()).toEqual([]);
  expect(tree.presentationOf('notice')).toBeUndefined();
});

test('a new root also replaces the modals when it can be rendered; overlays stay', async () => {
  let arrive = () => {};
  registerComponent(
    'Slow',
    () =>
      new Promise(resolve => {
        arrive = () => resolve(() => null);
      }),
  );
  await tree.setRoot({root: stack('walkthrough')});
  await tree.showModal(stack('login'));
  await tree.showOverlay(page('loader'));
  const opening = tree.setRoot({root: page('projects', {}, 'Slow')});
  // The new root is already the only layer in the tree, but the layers it replaces are drawn until
  // its module arrives.
  expect(drawn()).toEqual(['walkthrough', 'login']);
  arrive();
  await opening;
  expect(drawn()).toEqual(['projects']);
  expect(tree.presentationOf('loader')).toBe('overlay');
  await expect(tree.dismissModal('login')).rejects.toThrow('modal');

  await tree.showOverlay(page('notice', {overlay: {interceptTouchOutside: false}}));
  // Closes "loader", which catches touches, and leaves the notice, which lets them through.
  await tree.dismissSheets();
  expect(tree.open.drawnOverlays.get().map(({id}) => id)).toEqual(['notice']);
});

test('a notice with a new text moves above the sheets that were opened after it, and only the notice is mounted again', async () => {
  const overlays = () => tree.open.drawnOverlays.get().map(({id, key}) => ({id, key}));
  await tree.setRoot({root: stack('home')});
  await tree.showOverlay(page('notice', {overlay: {interceptTouchOutside: false}}));
  const alone = overlays();
  tree.updateProps('notice', {text: 'Offline'});
  // Nothing that catches touches lies above the notice, so it keeps its place and its key.
  expect(overlays()).toEqual(alone);

  await tree.showOverlay(page('sheet'));
  await tree.showOverlay(page('question'));
  const [notice, ...sheets] = overlays();
  tree.updateProps('notice', {text: 'Not saved'});
  const raised = overlays();
  // The sheets keep their keys and so stay mounted. The notice has a new key and moves to the end.
  expect(raised).toEqual([...sheets, {id: 'notice', key: expect.any(String)}]);
  expect(raised).not.toContainEqual(notice);
  tree.updateProps('notice', {text: 'Not sent'});
  expect(overlays()).toEqual(raised);
  // The notice is drawn on top, but the question remains the front screen, which gets the back
  // presses.
  expect(tree.open.front?.id).toBe('question');
});

test('an id that is used again belongs to the newest root', async () => {
  await tree.setRoot({root: tabs('projects', 'calendar')});
  const old = tree.open.screen('projects');
  const next = tree.setRoot({root: tabs('projects', 'calendar')});
  // Both roots use the same ids at this moment, and the new props must go to the new screen.
  tree.updateProps('projects', {sort: 'name'});
  await next;
  expect(old?.props.get()).toEqual({});
  expect(tree.open.screen('projects')?.props.get()).toEqual({sort: 'name'});
});

test('the components of the top bar are loaded together with the screen', async () => {
  const asked: string[] = [];
  registerComponent('Slow', () => new Promise(() => asked.push('screen')));
  registerComponent('Title', () => new Promise(() => asked.push('title')));
  await tree.setRoot({root: stack('home')});
  void tree.push('home', page('project', {topBar: {title: {component: {name: 'Title'}}}}, 'Slow'));
  // Checked without an `await` after the push, so both loaders must have been called in the same
  // synchronous run. Sorting makes the order in which they were asked irrelevant.
  expect(asked.sort()).toEqual(['screen', 'title']);
  expect(tree.open.isWaiting.get()).toBe(true);
  // Closes the screen that is still loading, so there is nothing left to wait for.
  tree.goBack();
  expect(tree.open.isWaiting.get()).toBe(false);
});

test('the status bar has dark icons above the error message of a failed screen', async () => {
  await tree.setRoot({root: page('invoice', {statusBar: {style: 'light'}})});
  const screen = tree.open.screen('invoice') as Screen;
  for (const [hasFailed, style] of [
    [true, 'dark'],
    [false, 'light'],
  ] as const) {
    // The second round shows that a failure leaves the screen's own style untouched: "light" is
    // back when the failure is cleared.
    tree.setFailed(screen, hasFailed);
    expect(optionsOf('invoice')?.statusBar?.style).toBe(style);
  }
});
