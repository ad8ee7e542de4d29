/*
 * Runs the general editing commands against a real test server: pages, blocks, texts, undo steps,
 * publishing and access. One server is shared by all tests and reset before each, so a test starts
 * from the seeded files and may change them freely. The editors send commands as the app does, and
 * the tests then read the view, which shows the draft, or the active file, which shows what
 * clients get. Many expectations depend on the order of the commands before them, above all those
 * about undo.
 */
import {afterAll, beforeAll, beforeEach, describe, expect, onTestFinished, test, vi} from 'vitest';
import type {Block} from '../../records/smartFiles';
import {smartFileId} from '../../seed/smartFiles';
import {startForTests} from '../../testing';
import {editorOf} from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let owner: Awaited<ReturnType<typeof server.signIn>>;
beforeAll(async () => {
  server = await startForTests();
});
// The member signs in after the reset, so the session belongs to the fresh data.
beforeEach(async () => {
  await server.reset();
  owner = await server.signIn();
});
afterAll(() => server.close());

const open = (title: string) => editorOf(owner, smartFileId(title));

describe('pages', () => {
  test("the member adds, moves, copies and deletes pages, but can't delete the last one", async () => {
    const file = open('Second photographer');
    // Without a page to follow, the new page goes to the end. The next one names page-1 and lands
    // directly behind it, so before 'Prices'.
    await file.send('add_page', {pageTitle: 'Prices', afterPageId: null});
    await file.send('add_page', {pageTitle: 'Her work', afterPageId: 'page-1'});
    const titles = async () => (await file.view()).pages.map(({title}) => title);
    expect(await titles()).toEqual(['Meet Ines', 'Her work', 'Prices']);

    // The order is higher than the number of pages, which simply moves the page to the end. The
    // copy made next follows its original.
    await file.send('update_page', {page: {page_id: 'page-1', order: 9, styles: {background_color: '#000000'}}});
    await file.send('duplicate_page', {pageId: 'page-1'});
    expect(await titles()).toEqual(['Her work', 'Prices', 'Meet Ines', 'Meet Ines (copy)']);
    const {pages, blocks} = await file.view();
    // The copied page has its own id, and its blocks carry that id. The changed color was copied
    // too, and the opacity that wasn't sent is still there.
    expect(blocks.filter(({page_id}) => page_id === pages[3].page_id)).toHaveLength(2);
    expect(pages[3].styles).toMatchObject({background_color: '#000000', opacity: 100});

    // Uses the list from before the deletions, so it removes all but the first page. That one is
    // then refused, because a file needs a page.
    for (const {page_id} of pages.slice(1)) await file.send('delete_page', {pageId: page_id});
    const refused = await file.send('delete_page', {pageId: pages[0].page_id});
    expect([refused.status, await titles()]).toEqual([409, ['Her work']]);
  });

  test("signed or paid pages can't be deleted, and an invoice is deleted with its payment", async () => {
    const offer = open('Wedding offer');
    expect((await offer.send('delete_page', {pageId: 'page-1'})).status).toBe(409);
    expect((await offer.send('duplicate_page', {pageId: 'page-2'})).status).toBe(409);
    // Deleting this page is allowed although copying it isn't, and a single page is left
    // afterwards.
    expect((await offer.ask('delete_page', {pageId: 'page-2'})).pages_list.pages).toHaveLength(1);
  });

  // Deleting any part of an invoice has the same result. With a text of the member's own on the
  // payment page, that page stays and just the invoice on it goes.
  test.each([
    {deleted: 'pay page', words: false, left: ['An idea']},
    {deleted: 'charge_container_block', words: false, left: ['An idea']},
    {deleted: 'invoice_container_block', words: false, left: ['An idea']},
    {deleted: 'invoice_container_block', words: true, left: ['An idea', 'Payment']},
  ])('deleting the $deleted removes the whole invoice, but no other blocks', async ({deleted, words, left}) => {
    const file = open('Untitled draft');
    await file.ask('create_invoice_block', {siblingId: 'root-page-1'});
    const {pages, blocks} = await file.view();
    const {page_id, root_block_id} = pages[1];
    // Adds a block that isn't part of the invoice to the second page, which must then survive.
    if (words) await file.send('create_block', {type: 'text_block', siblingId: root_block_id});
    file.goToPage(String(page_id));

    // 'pay page' isn't a type of block, so nothing is found in that case and the page itself is
    // deleted instead.
    const blockId = blocks.find(({type}) => type === deleted)?.block_id;
    const {page_loaded} = await (blockId
      ? file.ask('delete_block', {blockId})
      : file.ask('delete_page', {pageId: page_id}));
    const after = await file.view();
    expect(after.pages.map(({title}) => title)).toEqual(left);
    // Each page that is left has exactly one text, so the number of titles is also the number of
    // blocks.
    expect(after.blocks.map(({type}) => type)).toEqual(left.map(() => 'text_block'));
    // The page that was open is deleted.
    if (blockId) expect(page_loaded?.selectedPage.title).toBe(words ? undefined : 'An idea');
  });
});

describe('blocks', () => {
  // Lists the blocks that aren't inside another one, in the order of the view, so that the parts
  // of a layout don't get in the way.
  const top = (blocks: Block[]) => {
    const inner = blocks.flatMap(({children}) => children);
    return blocks.filter(({block_id}) => !inner.includes(block_id)).map(({type}) => type);
  };

  test('the member adds, moves and deletes blocks', async () => {
    const file = open('Untitled draft');
    // With the root of the page as its sibling, a block goes to the end. With another block, as
    // for the image below, it goes directly behind that one.
    const added = await file.ask('create_block', {type: 'spacer_block', siblingId: 'root-page-1'});
    expect(added.block_selected.block).toMatchObject({type: 'spacer_block', styles: {height: 40}});
    await file.send('create_block', {type: 'image_block', siblingId: 'block-1'});
    expect(top((await file.view()).blocks)).toEqual(['text_block', 'image_block', 'spacer_block']);

    const {block_id} = added.block_selected.block;
    // The first move jumps to the very top, and the second goes one step down. From text, image,
    // spacer this makes spacer, text, image, and then spacer, image, text.
    await file.send('move_block', {blockId: block_id, direction: 'top', isToFirstLast: true});
    await file.send('move_block', {blockId: 'block-1', direction: 'bottom', isToFirstLast: false});
    expect(top((await file.view()).blocks)).toEqual(['spacer_block', 'image_block', 'text_block']);
    await file.send('delete_block', {blockId: block_id});
    expect(top((await file.view()).blocks)).toEqual(['image_block', 'text_block']);
  });

  test("a changed block keeps the properties that weren't sent", async () => {
    const file = open('Second photographer');
    file.select('block-1');
    await file.send('update_block', {block: {block_id: 'block-1', styles: {border_radius: 14}}});
    // Sends a type, a content and a nested style along with the opacity. Just the opacity is taken
    // over, and the radius from the change before stays.
    const {block_updated} = await file.ask('update_block', {
      block: {block_id: 'block-1', type: 'contract_block', content: {html: 'no'}, styles: {opacity: 50, evil: {}}},
    });
    expect(block_updated.block).toMatchObject({type: 'image_block', styles: {border_radius: 14, opacity: 50}});
    expect(block_updated.block.styles).not.toHaveProperty('evil');
    expect(block_updated.block.image.url).toContain('/people/ines-ruiz');
    // An empty image has neither a URL nor an id, which removes it. Leaving the image out, as
    // above, keeps it.
    const emptied = await file.ask('update_block', {block: {block_id: 'block-1', image: {}}});
    expect(emptied.block_updated.block.image).toBeNull();
  });

  test('an image has the width of its layout until the member sets a size', async () => {
    const file = open('Untitled draft');
    await file.ask('create_block', {type: 'container_block', siblingId: 'root-page-1'});
    const icon = (await file.view()).blocks.find(({type}) => type === 'image_block') as Block;
    file.select(icon.block_id, icon.type);
    // The app sends back all styles that it knows, with the changed ones.
    const {block} = (await file.ask('update_block', {block: {block_id: icon.block_id}})).block_updated;
    // Starts each time from the styles that were first reported, so old styles are sent again with
    // every image, as the app does it.
    const change = async (image: object, styles: object = {}) => {
      const sent = {...block, styles: {...block.styles, ...styles}, image};
      const {width} = (await file.ask('update_block', {block: sent})).block_updated.block.styles;
      return width;
    };
    const image = {url: '/icon.png', resize_ratio: 1};
    expect(await change({url: '/icon.png'})).toBe(48);
    // A ratio of 1 is no size of the member's own, so the crop and the opacity leave the width at
    // 48.
    expect(await change({...image, crop_ratio: 'Circle'}, {opacity: 50})).toBe(48);
    // Half the size is a choice, so the width of the layout is dropped. Going back to 1 afterwards
    // doesn't restore it.
    expect(await change({...image, resize_ratio: 0.5})).toBeUndefined();
    expect(await change(image, {opacity: 80})).toBeUndefined();
    // Two steps back lead to the state with the round crop, before the member chose a size, and
    // the width returns with it.
    await file.send('edit_action', {action: 'undo'});
    await file.send('edit_action', {action: 'undo'});
    expect((await file.view()).reports[icon.block_id].styles).toMatchObject({width: 48, opacity: 50});
  });

  test('a layout keeps all its blocks when it gets fewer columns', async () => {
    const file = open('Untitled draft');
    const {block_selected} = await file.ask('create_block', {type: 'container_block', siblingId: 'root-page-1'});
    expect(block_selected.block).toMatchObject({composition_type: 'default', isMultiStageFinished: false});
    const {block_id} = block_selected.block;
    await file.send('update_composition_layout', {type: 'container_block', layoutType: 'ImageGrid'});
    expect(await file.ask('create_block', {type: 'text_block', siblingId: block_id})).not.toHaveProperty(
      'block_selected',
    );

    // With one column, the layout has a single child, which takes in the blocks of all columns.
    const {block_updated} = await file.ask('update_block_columns', {block: {block_id}, number: 1});
    expect(block_updated.block.children).toHaveLength(1);
    const {blocks} = await file.view();
    const [column] = block_updated.block.children;
    expect(blocks.find(block => block.block_id === column)?.children).toHaveLength(5);
    // Deletes the layout with everything inside it, so just the text that the page began with is
    // left.
    await file.send('delete_block', {blockId: block_id});
    expect((await file.view()).blocks).toHaveLength(1);
  });

  test('the app offers another layout until a block has content', async () => {
    const file = open('Untitled draft');
    const {block_selected} = await file.ask('create_block', {type: 'container_block', siblingId: 'root-page-1'});
    const {block_id} = block_selected.block;
    const isFinished = async () => (await file.view()).reports[block_id].isMultiStageFinished;
    // The blocks of the layout come after the page's own text, so the last one of a type is the
    // layout's. It is looked up on each call, because another layout can bring other blocks.
    const inner = async (type: string) => (await file.view()).blocks.findLast(block => block.type === type)?.block_id;
    const write = async (value: string) =>
      file.send('edit_text', {blockId: await inner('text_block'), field: 'html', value});
    // An empty heading and a space don't count as content, so the layout can still be exchanged.
    await write('<h2><br></h2><p>&nbsp;</p>');
    await file.send('update_composition_layout', {type: 'container_block', layoutType: 'ImageAndText'});
    expect(await isFinished()).toBe(false);

    const image = {url: '/lake.jpg'};
    // Either a text or an image is enough to finish the choice. Each is undone before the next, so
    // that they are tested one by one.
    const steps = [
      () => write('<h2>Hello</h2>'),
      async () => file.send('update_block', {block: {block_id: await inner('image_block'), image}}),
    ];
    for (const step of steps) {
      await step();
      expect(await isFinished()).toBe(true);
      await file.send('edit_action', {action: 'undo'});
      expect(await isFinished()).toBe(false);
    }
    await write('<h2>Hello</h2>');
    await write('<h2></h2>');
    expect(await isFinished()).toBe(true); // the member may have set the layout's color and columns since

    // Older files don't say that the choice of a layout is finished.
    await write('<h2>Hello</h2>');
    const {blocks} = (await owner.get(`m/flow/${smartFileId('Untitled draft')}`)).body;
    const layout = blocks.find((block: Block) => block.block_id === block_id);
    // Puts the file in the state of an older one, directly in the storage. The heading has words
    // again, and these alone make the layout finished.
    layout.content.is_finished = false;
    await server.set('smart_file', smartFileId('Untitled draft'), {blocks});
    expect(await isFinished()).toBe(true);
  });

  test("a text can't contain anything that runs", async () => {
    const file = open('Untitled draft');
    // Mixes a script, event handlers, a script link and styles that load or cover something with
    // harmless text. The words, the escaped characters and the color have to remain.
    const value = [
      '<h1 onclick="steal()">Hello &lt;b&gt;</h1><script>steal()</script><img src=x onerror=steal()>',
      '<a href="javascript:steal()" style="color: #fff; background: url(//x); position: fixed">there</a>',
    ].join('');
    await file.send('edit_text', {blockId: 'block-1', field: 'html', value});
    const [{content}] = (await file.view()).blocks;
    expect(content?.html).toBe('<h1>Hello &lt;b&gt;</h1><a style="color: #fff">there</a>');
  });
});

describe('undo steps', () => {
  // Returns whether undo is possible, whether redo is possible, and whether the draft differs from
  // what is published, in this order.
  const state = async (file: ReturnType<typeof open>) => {
    const {state} = await file.view();
    return [state?.actionsStack.isUndoAvailable, state?.actionsStack.isRedoAvailable, state?.isDirty];
  };

  test('undo and redo go through all steps, and typing in one field is one step', async () => {
    const file = open('Untitled draft');
    for (const value of ['<p>A</p>', '<p>An</p>', '<p>And</p>']) {
      await file.send('edit_text', {blockId: 'block-1', field: 'html', value});
    }
    await file.send('add_page', {pageTitle: 'More'});
    // The first undo removes the page. The second takes back all three texts at once, which leaves
    // no unpublished change.
    await file.send('edit_action', {action: 'undo'});
    expect(await state(file)).toEqual([true, true, true]);
    await file.send('edit_action', {action: 'undo'});
    expect(await state(file)).toEqual([false, true, false]);
    expect((await file.view()).blocks[0].content?.html).toContain('For later.');
    await file.send('edit_action', {action: 'redo'});
    expect((await file.view()).blocks[0].content?.html).toBe('<p>And</p>');
  });

  test('a new step begins after a minute of typing, so that an undo never removes hours of work', async () => {
    const file = open('Untitled draft');
    const now = Date.now();
    // Replaces just the date, so that the timers that requests may need go on as usual.
    vi.useFakeTimers({toFake: ['Date'], now});
    onTestFinished(() => void vi.useRealTimers());
    // The minute counts from the start of a step, not from the last key. The texts at 0, 30 and 59
    // seconds are one step. The one at 61 seconds begins the next, although it comes just 2
    // seconds later, and the last is a third.
    for (const [second, value] of [
      [0, 'A'],
      [30, 'A word'],
      [59, 'A word or'],
      [61, 'A word or two'],
      [3600, 'An hour later'],
    ]) {
      vi.setSystemTime(now + Number(second) * 1000);
      await file.send('edit_text', {blockId: 'block-1', field: 'html', value});
    }
    const words = [];
    // Three undos reach the text that the file began with, and two redos come back to the second
    // step.
    for (const action of ['undo', 'undo', 'undo', 'redo', 'redo']) {
      await file.send('edit_action', {action});
      words.push((await file.view()).blocks[0].content?.html);
    }
    expect(words).toEqual([
      'A word or two',
      'A word or',
      expect.stringContaining('For later.'),
      'A word or',
      'A word or two',
    ]);
  });

  test("a member can't undo a colleague's changes, or their own from before those", async () => {
    const [file, other] = [
      open('Plan of the day'),
      editorOf(await server.signIn('member'), smartFileId('Plan of the day')),
    ];
    const titles = async () => (await file.view()).pages.map(({title}) => title);
    await file.send('add_page', {pageTitle: 'Mine'});
    // The colleague sees that the file has unpublished changes, but has no step of their own, so
    // the undo below does nothing.
    expect(await state(other)).toEqual([false, false, true]);
    await other.send('edit_action', {action: 'undo'});
    await other.send('add_page', {pageTitle: 'Theirs'});
    expect([await state(file), await state(other)]).toEqual([
      [false, false, true],
      [true, false, true],
    ]);
    // The colleague's page came after this member's, so there is nothing to undo here any more and
    // all pages stay.
    await file.send('edit_action', {action: 'undo'});
    expect(await titles()).toEqual(['Today', 'Mine', 'Theirs']);
    // The first undo takes back the colleague's own page. The second would reach the other
    // member's work, so it changes nothing.
    await other.send('edit_action', {action: 'undo'});
    await other.send('edit_action', {action: 'undo'});
    expect(await titles()).toEqual(['Today', 'Mine']);
    // A new change can be undone again by its author. It also ends the colleague's chance to redo.
    await file.send('add_page', {pageTitle: 'Mine again'});
    expect([await state(file), await state(other)]).toEqual([
      [true, false, true],
      [false, false, true],
    ]);
  });

  test("clients don't see changes until the file is published", async () => {
    const file = open('Plan of the day');
    // Reads the pages of the active version, which stays at one page while the draft already has
    // two.
    const seen = async () => (await owner.get(`m/flow/${smartFileId('Plan of the day')}`, {active: true})).body.pages;
    await file.send('add_page', {pageTitle: 'The evening'});
    expect([await state(file), (await seen()).length]).toEqual([[true, false, true], 1]);
    await file.send('edit_action', {action: 'undo'});
    expect(await state(file)).toEqual([false, true, false]);

    // Publishing ends the undo steps: nothing can be undone or redone after it, and the draft is
    // equal to what clients see.
    await file.send('edit_action', {action: 'redo'});
    expect((await file.ask('publish_flow')).publish_flow).toMatchObject({publishType: 'flowPublished', isDirty: false});
    expect([await state(file), (await seen()).length]).toEqual([[false, false, false], 2]);

    await file.send('add_page', {pageTitle: 'The night'});
    // Drops all changes since the file was published, so the third page is gone and the two
    // published ones stay.
    await file.send('edit_action', {action: 'clear'});
    expect([await state(file), (await file.view()).pages.length]).toEqual([[false, false, false], 2]);
  });
});

test("a file of another company can't be changed, and a command for an unknown block changes nothing", async () => {
  const other = editorOf(await server.signIn('admin'), smartFileId('Invitation suite'));
  expect((await other.send('add_page', {pageTitle: 'Mine'})).status).toBe(403);
  const file = open('Untitled draft');
  // Compares the whole view, including the state of the undo steps, so a command that finds no
  // block must not leave an empty step either.
  const before = await file.view();
  for (const eventName of ['move_block', 'delete_block']) {
    await file.send(eventName, {blockId: 'block-99', direction: 'top'});
  }
  expect(await file.view()).toEqual(before);
});
