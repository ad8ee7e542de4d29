/*
 * Tests the navigation layer by itself, on a test page with simple screens instead of the real
 * app. Tests drive it through visible buttons and through calls to the layer inside the browser,
 * and read its event log to see what happened. Pushing a screen adds a plus to the id, so Projects
 * opens Projects+ and then Projects++, and the texts show which screen is on top. Covered screens
 * stay in the page, which is why many checks tell hidden elements from missing ones.
 */
import type {Page} from '@playwright/test';
import type {NavigationLayer, Options} from '@/platform/navigation/types';
import {button, expect, picture, rest, tab, test} from './support/app';

/**
 * These globals exist only in the browser. The declarations give them types, so they may be used
 * only inside functions passed to evaluate.
 */
declare const layer: NavigationLayer;
/**
 * Entries are plain texts such as "buttonPressed Projects send", in the order in which they
 * happened. Some tests add entries of their own.
 */
declare const events: string[];
/**
 * Calling one of these lets a screen that is still loading arrive.
 */
declare const arrivals: (() => void)[];

test.beforeEach(async ({page}) => {
  // Runs before the scripts of the page, so the setting is there when the app starts. It has to be
  // registered before goto.
  await page.addInitScript(() => Object.assign(globalThis, {quillnestSettings: {testPage: 'navigation'}}));
  await page.goto('/');
  await expect(text(page, 'This is Projects')).toBeVisible();
});

/**
 * Exact, because "This is Projects" is also the beginning of "This is Projects+".
 */
const text = (page: Page, words: string) => page.getByText(words, {exact: true});
const note = (page: Page, id: string) => page.getByRole('textbox', {name: `Note of ${id}`, exact: true});

test('a screen keeps its text, scroll position and focus while another screen covers it', async ({page}) => {
  // Filling the field also gives it the focus. The scroll and the new screen follow, and after
  // Back all three have to be as they were: text, position and focus.
  await note(page, 'Projects').fill('Bring the lamp');
  await text(page, 'Row 30').scrollIntoViewIfNeeded();
  await page.evaluate(() =>
    layer.push('Projects', {component: {name: 'Page', id: 'a', passProps: {text: 'This is a'}}}),
  );
  await expect(text(page, 'This is a')).toBeVisible();
  await expect(button(page, 'Push')).toHaveCount(1); // the covered screen has the same button
  await expect(text(page, 'This is Projects')).toBeHidden();

  await page.getByRole('button', {name: 'Back'}).click();
  await rest(page);
  await expect(text(page, 'Row 30')).toBeInViewport();
  await expect(note(page, 'Projects')).toHaveValue('Bring the lamp');
  await expect(note(page, 'Projects')).toBeFocused();
});

test('each of several fast taps opens one screen', async ({page}) => {
  for (const id of ['Projects', 'Projects+', 'Projects++']) {
    // Waits only until the screen is in the page, not until its animation has ended, so the next
    // tap comes as early as possible. The last Push button belongs to the newest screen.
    await expect(text(page, `This is ${id}`)).toBeAttached();
    await button(page, 'Push').last().click({delay: 0});
  }
  await expect(text(page, 'This is Projects+++')).toBeVisible();
  const lastAppeared = () => page.evaluate(() => events.filter(event => event.startsWith('appeared')).at(-1));
  await expect.poll(lastAppeared).toContain('Projects+++');
});

test('a double tap on Back closes only one screen', async ({page}) => {
  // Sends a click with a chosen time, so the gap between two taps doesn't depend on the speed of
  // the machine. The own property hides the read-only timeStamp of the event. The tap goes to
  // whatever lies at the place of the Back button.
  const tapBack = (timeStamp: number) =>
    page.evaluate(time => {
      const click = new PointerEvent('click', {pointerType: 'touch', bubbles: true, cancelable: true});
      Object.defineProperty(click, 'timeStamp', {value: time});
      document.elementFromPoint(30, 28)?.dispatchEvent(click);
    }, timeStamp);
  for (const id of ['a', 'b']) {
    const component = {name: 'Page', id, passProps: {text: `This is ${id}`}};
    await page.evaluate(pushed => layer.push('Projects', {component: pushed}), component);
  }
  await tapBack(1000);
  await expect(text(page, 'This is b')).toHaveCount(0);
  // Comes 200 ms after the first tap and has to be ignored. The tap at 2000 is a full second after
  // the first and closes the next screen.
  await tapBack(1200);
  // Without this wait the check below could pass while screen a was still on its way out.
  await rest(page);
  await expect(text(page, 'This is a')).toBeVisible();
  await tapBack(2000);
  await expect(text(page, 'This is Projects')).toBeVisible();
});

test('a pushed screen opens and closes with its animation, above the visible previous screen', async ({page}) => {
  // Pauses all animations at their start. On a busy machine they could end before the test has checked them.
  await page.evaluate(() => {
    const {animate} = Element.prototype;
    // Replaces the method for all elements and hands back the real animation, so the code that
    // started it can still wait for its end.
    Element.prototype.animate = function (...how) {
      const animation = animate.apply(this, how);
      animation.pause();
      return animation;
    };
  });
  // Describes each running animation by its duration and by the value and offset of its first
  // keyframe. Opacity is preferred, and the transform is used where there is none.
  const transitions = () =>
    page.evaluate(() =>
      document.getAnimations().map(({effect}) => {
        const [frame] = (effect as KeyframeEffect).getKeyframes();
        return [effect?.getTiming().duration, frame.opacity ?? frame.transform, frame.offset];
      }),
    );
  const goOn = () =>
    page.evaluate(() => {
      for (const animation of document.getAnimations()) animation.play();
    });

  await button(page, 'Push').click();
  await expect.poll(transitions).toEqual([[300, '0', 0]]);
  await expect(text(page, 'This is Projects')).toBeVisible();
  await goOn();
  await expect(text(page, 'This is Projects')).toBeHidden();

  // The distance of 390 is expected as 100% of the width of the screen. The first keyframe found
  // is the end, at offset 1, so the movement starts from wherever the screen stands.
  const options: Options = {animations: {pop: {translationX: {from: 0, to: 390, duration: 200}}}};
  // Not awaited, because the animation is paused until goOn and the test has to look at it before
  // that.
  await page.evaluate(slide => void layer.pop('Projects+', slide), options);
  await expect.poll(transitions).toEqual([[200, 'translateX(100%)', 1]]);
  await expect(text(page, 'This is Projects')).toBeVisible();
  await goOn();
  await expect(text(page, 'This is Projects+')).toHaveCount(0);
});

test('a modal has its own stack, and the screen below a transparent modal stays visible', async ({page}) => {
  await button(page, 'Show modal').click();
  await expect(text(page, 'This is Projects+')).toBeVisible();
  await expect(tab(page, 'Tools')).toBeHidden();
  await rest(page);
  await button(page, 'Push').click();
  await expect(text(page, 'This is Projects++')).toBeVisible();
  // Closes the modal together with the screen pushed inside it, in one call.
  await page.evaluate(() => layer.dismissAllModals());
  await expect(text(page, 'This is Projects')).toBeVisible();
  await expect(text(page, 'This is Projects++')).toHaveCount(0);

  await page.evaluate(() => {
    const options: Options = {
      modalPresentationStyle: 'overCurrentContext',
      layout: {componentBackgroundColor: 'transparent'},
      topBar: {visible: false},
    };
    return layer.showModal({component: {name: 'Question', passProps: {of: 'the page'}, options}});
  });
  await expect(text(page, 'This is Projects')).toBeVisible();
  // The page below can be seen but not used: its button is no longer found by role, and comes back
  // when the modal closes.
  await expect(button(page, 'Push')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(button(page, 'Push')).toBeEnabled();
});

test('an overlay that blocks touches takes the focus and gives it back, and a notice lets touches through', async ({
  page,
}) => {
  await button(page, 'Ask').click();
  await expect(text(page, 'Leave Projects?')).toBeVisible();
  await expect(button(page, 'Push')).toHaveCount(0);
  await expect(tab(page, 'Tools')).toHaveCount(0);
  // Escape must not close this overlay. If it did, the Tab key after it would not reach "Stay".
  await page.keyboard.press('Escape');
  await page.keyboard.press('Tab');
  await expect(button(page, 'Stay')).toBeFocused();
  // Enter presses "Stay", and the focus has to return to the button that opened the overlay.
  await page.keyboard.press('Enter');
  await expect(button(page, 'Ask')).toBeFocused();

  await page.evaluate(() =>
    layer.showOverlay({
      component: {name: 'Notice', passProps: {text: 'Saved'}, options: {overlay: {interceptTouchOutside: false}}},
    }),
  );
  await expect(text(page, 'Saved')).toBeVisible();
  // The notice lets this click through to the tab bar, and it has to survive the change of tab.
  await tab(page, 'Tools').click();
  await expect(text(page, 'This is Tools')).toBeVisible();
  await expect(text(page, 'Saved')).toBeVisible();

  await page.evaluate(() => layer.showOverlay({component: {name: 'Page', id: 'Sheet'}}));
  // An open sheet alone doesn't count as typed in. It does after the first text, and no longer
  // once the sheet is gone.
  expect(await page.evaluate(() => layer.isSheetTypedIn())).toBe(false);
  await note(page, 'Sheet').fill('Typed');
  expect(await page.evaluate(() => layer.isSheetTypedIn())).toBe(true);
  await page.evaluate(() => layer.dismissSheets());
  await expect(note(page, 'Sheet')).toHaveCount(0);
  expect(await page.evaluate(() => layer.isSheetTypedIn())).toBe(false);
});

test('a tab is mounted when it is first opened and keeps its screens', async ({page}) => {
  await expect(text(page, 'This is Tools')).toHaveCount(0);
  // The tab has no screen yet, but its badge has to show anyway.
  await page.evaluate(() => layer.mergeOptions('Tools', {bottomTab: {badge: '3'}}));
  await expect(tab(page, 'Tools')).toContainText('3');

  await tab(page, 'Tools').click();
  await button(page, 'Push').click();
  await expect(text(page, 'This is Tools+')).toBeVisible();
  await tab(page, 'Projects').click();
  await expect(text(page, 'This is Projects')).toBeVisible();
  await expect(text(page, 'This is Tools+')).toBeHidden();
  // Tabs count from 0, so this selects the third one, Tools. The screen pushed there earlier has
  // to be on top again.
  await page.evaluate(() => layer.mergeOptions('Projects', {bottomTabs: {currentTabIndex: 2}}));
  await expect(text(page, 'This is Tools+')).toBeVisible();
  await expect(tab(page, 'Tools')).toHaveAttribute('aria-selected', 'true');
});

test('the back button closes the topmost screen, and leaves the app when none is left', async ({page}) => {
  await tab(page, 'Tools').click();
  await button(page, 'Push').click();
  await expect(text(page, 'This is Tools+')).toBeVisible();
  await rest(page);
  await button(page, 'Show modal').click();
  await expect(text(page, 'This is Tools++')).toBeVisible();

  // Uses the history of the browser, as its back button does.
  const goBack = () => page.evaluate(() => history.back());
  await goBack();
  await expect(text(page, 'This is Tools+')).toBeVisible();
  await expect(text(page, 'This is Tools++')).toHaveCount(0);
  // Closes a screen without the back button. The history must follow, or the next step back would
  // be spent on a screen that is already closed.
  await page.keyboard.press('Escape');
  await expect(text(page, 'This is Tools')).toBeVisible();
  await expect(text(page, 'This is Tools+')).toHaveCount(0);
  await goBack();
  await expect(text(page, 'This is Projects')).toBeVisible();
  // No screen is left to close, so the browser goes to the blank page it showed before the first
  // goto.
  await goBack();
  await expect(page).toHaveURL('about:blank');
});

test('the top bar shows buttons, titles and components, and changing it keeps the state of the screen', async ({
  page,
}) => {
  await note(page, 'Projects').fill('Typed');
  await page.evaluate(() => {
    const title = {component: {name: 'Title', passProps: {text: 'Weddings'}}};
    const rightButtons = [
      {id: 'count', component: {name: 'Counter'}},
      {id: 'send', text: 'SEND'},
      {id: 'no', text: 'NO', enabled: false},
      {id: 'unbuilt', component: {name: 'Nothing'}},
    ];
    layer.mergeOptions('Projects', {topBar: {title, rightButtons}});
  });
  await expect(text(page, 'Title: Weddings')).toBeVisible();
  await button(page, 'Count 0').click();
  await button(page, 'SEND').click();
  await expect(button(page, 'NO')).toBeDisabled();
  await expect.poll(() => page.evaluate(() => events.at(-1))).toBe('buttonPressed Projects send');

  await page.evaluate(() => layer.mergeOptions('Projects', {topBar: {title: {component: {name: 'Nothing'}}}}));
  await expect(page.getByRole('heading', {name: 'Projects'})).toBeVisible(); // the title as text
  // The counter was clicked once before the title changed. Count 0 here would mean that the change
  // had built the button anew.
  await expect(button(page, 'Count 1')).toBeVisible();
  await page.evaluate(() => layer.updateProps('Projects', {text: 'Changed'}));
  await expect(text(page, 'Changed')).toBeVisible();
  await expect(note(page, 'Projects')).toHaveValue('Typed');
});

test('a pushed screen shows its top bar in its first frame', async ({page}) => {
  await page.evaluate(() => {
    const isThere = (words: string) => document.body.textContent.includes(words);
    // The observer is called after a change to the page but before the browser draws it. It
    // records whether the title came together with the text, and then stops, so only the first
    // appearance counts.
    const watch = new MutationObserver(() => {
      if (!isThere('This is a')) return;
      events.push(`drawn with${isThere('Title: a') ? '' : 'out'} title`);
      watch.disconnect();
    });
    watch.observe(document.body, {childList: true, subtree: true});
    const options = {topBar: {title: {component: {name: 'Title', passProps: {text: 'a'}}}}};
    void layer.push('Projects', {component: {name: 'Page', passProps: {text: 'This is a'}, options}});
  });
  await expect.poll(() => page.evaluate(() => events)).toContain('drawn with title');
});

test('a member can leave a screen that is still loading, and a screen that fails to load changes nothing', async ({
  page,
}) => {
  // The push isn't awaited, as a late screen would hold up the test. A failure is caught and
  // written to the event log, where the test can wait for it.
  const push = (name: string) =>
    page.evaluate(
      name => void layer.push('Projects', {component: {name, id: name}}).catch(() => events.push('failed')),
      name,
    );
  await push('Broken');
  await expect.poll(() => page.evaluate(() => events.at(-1))).toBe('failed');
  await push('Late');
  const spinner = page.getByRole('progressbar', {name: 'Loading'});
  await expect(spinner).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(spinner).toBeHidden();
  // Lets the screen arrive after the member has left it. It must not open any more, and the next
  // push has to work as usual.
  await page.evaluate(() => arrivals[0]());
  await button(page, 'Push').click();
  await expect(text(page, 'This is Projects+')).toBeVisible();
  await expect(note(page, 'Late')).toHaveCount(0);
});

test('a screen that fails to render affects no other screen, and can be tried again or closed', async ({page}) => {
  const failure = text(page, 'Something went wrong.');
  // The function runs in the browser and can't see the variables of the test, so both values are
  // passed as one argument. The session gets no record at first, and that makes its rendering
  // fail.
  const open = (operation: string, options: Options = {}) =>
    page.evaluate(
      ([operation, options]) => {
        const component = {name: 'Session', id: 'session', options};
        if (operation === 'push') void layer.push('Projects', {component});
        if (operation === 'showModal') void layer.showModal({stack: {children: [{component}]}});
        if (operation === 'showOverlay') void layer.showOverlay({component});
        if (operation === 'setStackRoot') void layer.setStackRoot('Tools', {component});
      },
      [operation, options] as const,
    );
  await note(page, 'Projects').fill('Typed');

  // Each way of opening is tried twice: first the failed screen is closed with Escape, then it is
  // repaired, broken again and left through "Go back".
  for (const operation of ['push', 'showModal', 'showOverlay']) {
    await open(operation, {topBar: {leftButtons: [{id: 'close', text: 'CLOSE'}]}});
    await expect(failure).toBeVisible();
    await rest(page);
    await picture(page, `failure-${operation}`);
    await page.keyboard.press('Escape'); // the screen's own CLOSE button doesn't work, as the screen has failed
    await expect(failure).toHaveCount(0);

    await open(operation);
    // The record is still missing, so this attempt fails again. Only after updateProps has brought
    // one can the next attempt show the text.
    await button(page, 'Try again').click();
    await page.evaluate(() => layer.updateProps('session', {record: {end: 'noon'}}));
    await button(page, 'Try again').click();
    await expect(text(page, 'Until noon')).toBeVisible();
    // Taking the record away makes a screen fail that was already working, not just one that is
    // opening.
    await page.evaluate(() => layer.updateProps('session', {record: undefined}));
    await button(page, 'Go back').click();
    await expect(failure).toHaveCount(0);
  }
  await expect(note(page, 'Projects')).toHaveValue('Typed');

  await open('showOverlay', {overlay: {interceptTouchOutside: false}}); // an overlay that lets touches through
  await expect.poll(() => page.evaluate(() => events.at(-1))).toContain('failed session');
  // An overlay that lets touches through is removed when it fails, so the layer no longer knows
  // it.
  expect(await page.evaluate(() => layer.presentationOf('session'))).toBeUndefined();

  await open('setStackRoot', {bottomTab: {text: 'Tools'}});
  await tab(page, 'Tools').click();
  await expect(failure).toBeVisible();
  // This screen is the root of its stack. There is nothing below it to go back to, so the button
  // is missing.
  await expect(button(page, 'Go back')).toHaveCount(0);
  await tab(page, 'Projects').click();
  await expect(note(page, 'Projects')).toHaveValue('Typed');
});

test('closed screens leave no elements in the page', async ({page}) => {
  const count = () => page.evaluate(() => document.querySelectorAll('*').length);
  const openAndClose = () =>
    page.evaluate(async () => {
      // Animations of 0 ms keep the rounds short. Both calls are awaited, as each round uses the
      // same id and the old screen has to be gone first.
      const still: Options = {
        animations: {push: {alpha: {from: 0, to: 1, duration: 0}}, pop: {alpha: {from: 1, to: 0, duration: 0}}},
      };
      for (let round = 0; round < 10; round++) {
        await layer.push('Projects', {component: {name: 'Page', id: 'next', options: still}});
        await layer.pop('next');
      }
    });
  // The first ten rounds create whatever the page builds only once, so that it is part of the
  // count. If each further round left one element behind, the second count would be 10 higher.
  await openAndClose();
  const before = await count();
  await openAndClose();
  expect(await count()).toBe(before);
});
