/*
 * Sends typed text to a demo server as several windows and members would, and checks which
 * requests are accepted, refused or recognised as repeated. The cases lose responses, send text
 * late, undo between two requests and let someone else write to the same field. Checking the
 * status alone isn't enough in many of them, so the file is read back as well: a refused or
 * repeated request must leave the stored text as it was.
 */
import {expect, test} from 'vitest';
import type {Item} from '../../records/items';
import {smartFileId} from '../../seed/smartFiles';
import {hashText} from '../hashText';
import {demoEditor, editorOf} from '../testing';

const demo = demoEditor();
const title = 'Garden wedding';

test.each([
  {type: 'text_block', field: 'html', mine: '<p class="x">Mine</p>', more: '<p>Mine, too</p>', theirs: '<p>Theirs</p>'},
  {type: 'invoice_header_block', field: 'invoice_po', mine: 'Mine', more: 'Mine, too', theirs: 'Theirs'},
  {type: 'services_block', field: 'item_price', mine: '4321,50', more: '4322', theirs: '4323'},
])('$field: late text is accepted, even twice, unless a colleague has changed the field since', async given => {
  const {type, field, mine, more, theirs} = given;
  const file = demo.open(title);
  const found = async () => (await file.view()).blocks.find(block => block.type === type);
  const block = await found();
  const [item] = (block?.content?.items ?? []) as Item[];
  // The text that the field has at the start. The name of a field in a request can differ from the
  // key under which it is stored: `item_price` is kept as `price_per_unit`.
  const held = {html: block?.content?.html, invoice_po: '', item_price: item?.price_per_unit}[field];
  // An item of the invoice is addressed by its own id, not by the id of the services block that
  // holds it.
  const typed = {blockId: item?._id ?? block?.block_id, field};
  const send = (value: string, before?: unknown) => file.send('edit_text', {...typed, value, before});

  expect((await send(mine, held)).status).toBe(200);
  const written = await found();
  // Without this check, the comparison after the repeated request would also pass if nothing had
  // been written at all.
  expect(written).not.toEqual(block);
  // The field no longer has the text named in `before`, but it already holds `value`, and
  // `edit_text` accepts either of the two.
  expect((await send(mine, held)).status).toBe(200); // its response got lost
  expect(await found()).toEqual(written);
  expect((await send(more, mine)).status).toBe(200);
  expect(await found()).not.toEqual(written);

  // A colleague with a separate session. No `before` is sent, so this text is written without
  // being compared with what the field had.
  await editorOf(await demo.server.signIn('member'), smartFileId(title)).send('edit_text', {...typed, value: theirs});
  const changed = await found();
  expect(changed).not.toEqual(written);
  // The field now holds neither `mine` nor `more`, so saving would overwrite the colleague's text.
  expect((await send(more, mine)).status).toBe(409);
  expect(await found()).toEqual(changed);
});

test("text that has already arrived isn't saved again, and later text doesn't replace a correction", async () => {
  const file = demo.open(title);
  const header = async () => (await file.view()).blocks.find(({type}) => type === 'invoice_header_block');
  const blockId = (await header())?.block_id;
  const type = async (value: string, sending: string, before?: string) =>
    (await file.send('edit_text', {blockId, field: 'invoice_po', value, sending, before})).status;

  expect(await type('Wrong', 'first')).toBe(200);
  await file.send('edit_action', {action: 'undo'});
  const corrected = await header();
  // The id 'first' is still known after the undo, so `edit_text` returns before it compares or
  // writes anything. Writing 'Wrong' once more would reverse the correction.
  expect(await type('Wrong', 'first', '')).toBe(200); // its response got lost
  expect(await header()).toEqual(corrected);
  // Redo is still offered, so the repeated request left no trace in the history.
  expect((await file.view()).state).toMatchObject({actionsStack: {isRedoAvailable: true}, isDirty: false});
  expect(await type('Right', 'second')).toBe(200);
  // This text continues 'Wrong', but the field holds 'Right' by now. The id is new, so the request
  // is compared and refused.
  expect(await type('Wrong again', 'third', 'Wrong')).toBe(409);
  expect((await header())?.content?.po).toBe('Right');
  // The ids of the requests are stored with the file, but they must not show up in what the owner
  // gets from the API.
  expect((await demo.owner.get(`m/flow/${smartFileId(title)}`)).body).not.toHaveProperty('taken_words');
});

test('text is refused only if another window has changed the same text', async () => {
  const file = demo.open(title);
  const {blocks} = await file.view();
  const [text, other] = blocks.filter(({type}) => type === 'text_block').map(({block_id}) => block_id);
  const held = async () => String((await file.view()).blocks.find(({block_id}) => block_id === text)?.content?.html);
  const type = async (window: string, before: string, value: string, {blockId = text, isLate = false} = {}) =>
    (await file.send('edit_text', {blockId, field: 'html', window, before: hashText(before), value, isLate})).status;
  // The sentence has 17 characters and is repeated 20 times, so each text has more than 340
  // characters, well above the 100 from which a page sends a hash as `before`.
  const long = (end: string) => `<p class="x">${'We meet at noon. '.repeat(20)}${end}</p>`;

  const first = await held();
  expect(await type('mine', first, long('A'))).toBe(200);
  // Typed before the response, which contains the text as it is stored.
  expect(await type('mine', long('A'), long('AB'))).toBe(200);
  expect(await type('mine', long('AB'), long('ABC'), {isLate: true})).toBe(200);
  await file.send('edit_action', {action: 'undo'}); // its response got lost
  expect(await type('mine', long('ABC'), long('ABCD'), {isLate: true})).toBe(409);
  // The same texts as in the refused request, only without `isLate`. The field holds neither of
  // them, so it is `isOwnText`, which gets this flag, that makes the difference.
  expect(await type('mine', long('ABC'), long('ABCD'))).toBe(200);

  const read = await held();
  expect(await type('theirs', '', '<p>Theirs</p>', {blockId: other})).toBe(200); // nobody has changed this text before
  expect(await type('mine', read, long('ABCDE'))).toBe(200);
  const shown = await held();
  expect(await type('theirs', shown, long('Theirs'))).toBe(200);
  const theirs = await held();
  // `shown` was read before the other window wrote, so accepting this would discard text that
  // 'mine' has never seen.
  expect(await type('mine', shown, long('ABCDEF'))).toBe(409);
  expect(await held()).toBe(theirs);
  await file.send('edit_action', {action: 'undo'});
  expect(await type('mine', await held(), long('ABCDEF'))).toBe(200);
});

test('text that was typed before the response to an undo is accepted, even after a reload', async () => {
  const file = demo.open(title);
  const text = (await file.view()).blocks.find(({type}) => type === 'text_block');
  const type = async (window: string, before: string, value: string, isLate = false) => {
    const typed = {blockId: text?.block_id, field: 'html', window, before: hashText(before), value, isLate};
    return (await file.send('edit_text', typed)).status;
  };
  expect(await type('earlier', String(text?.content?.html), '<p>One</p>')).toBe(200);
  await file.send('edit_action', {action: 'undo', window: 'mine'});
  // The window 'mine' hasn't typed this text itself, as 'earlier' did so before the reload. Its
  // own undo is what lets it continue from '<p>One</p>', although the field no longer has that
  // text.
  expect(await type('mine', '<p>One</p>', '<p>One, two</p>')).toBe(200);
  await file.send('edit_action', {action: 'undo', window: 'mine'});
  // Late text passes here too, whereas the test above has it refused after an undo that names no
  // window.
  expect(await type('mine', '<p>One, two</p>', '<p>One, two, three</p>', true)).toBe(200);
  await file.send('edit_action', {action: 'undo', window: 'mine'});
  // The undo by 'mine' gives no such right to another window.
  expect(await type('theirs', '<p>One, two, three</p>', '<p>Theirs</p>')).toBe(409);
});

test("a new field doesn't bring back the older text that is sent with it", async () => {
  const file = demo.open(title);
  const find = async () => (await file.view()).blocks.find(({type}) => type === 'contract_html_block');
  const text = await find();
  const before = String(text?.content?.html);
  const blockId = text?.block_id;
  // Each call sends the text from the start of the test as `before`, so this is out of date from
  // the second call on.
  const add = async (html: string) =>
    (await file.send('add_smart_field', {blockId, name: 'field', window: 'mine', before: hashText(before), html}))
      .status;
  const caret = '<p>Here <span data-field="caret"></span></p>';

  expect(await add(before + caret)).toBe(200);
  expect(await add(before + caret)).toBe(409); // the first request was successful, but its response got lost
  await file.send('edit_text', {blockId, field: 'html', value: '<p>Here </p>', window: 'mine'});
  // Without the caret, this html is exactly the text that `edit_text` has just stored, so no older
  // text can come back with it.
  expect(await add(caret)).toBe(200); // the text had already arrived, but the response got lost
  expect((await find())?.content?.html).toMatch(/^<p>Here <span data-field="field-[^"]+"><\/span><\/p>$/);

  await file.send('edit_text', {blockId, field: 'html', value: '<p>Here </p><p><br></p>', window: 'mine'});
  // Without the caret, the second paragraph is `<p></p>`, while the stored one is `<p><br></p>`.
  // The two have to count as the same text.
  expect(await add('<p>Here </p><p><span data-field="caret"></span></p>')).toBe(200);
});

test.each([
  {what: 'short', letters: 90},
  {what: 'short only without the real address', letters: 101}, // for more than 100 characters, a page sends a hash
  {what: 'long', letters: 2000},
])('a member can continue a text with links to the server itself if it is $what', async ({letters}) => {
  const file = demo.open(title);
  const {blocks} = await file.view();
  const links = `<p>${demo.server.url}/a ${demo.server.url}/b `;
  // Fills the text up to exactly `letters` characters, whatever the length of the server's
  // address. If `links` had 60 characters, 90 letters would leave 26 for the x's and 4 for the
  // closing tag.
  const html = `${links}${'x'.repeat(letters - links.length - 4)}</p>`;
  for (const kind of ['text_block', 'contract_html_block']) {
    const blockId = blocks.find(({type}) => type === kind)?.block_id;
    const held = async () =>
      String((await file.view()).blocks.find(({block_id}) => block_id === blockId)?.content?.html);
    const type = async (window: string, value: string) =>
      (await file.send('edit_text', {blockId, field: 'html', window, before: hashText(await held()), value})).status;
    expect(await type('theirs', html)).toBe(200);
    expect(await held()).toBe(html);
    expect(await type('mine', `${html}<p>More</p>`)).toBe(200);
    // Puts the text back to `html`, which the request for a new field names as its `before`.
    await type('mine', html);
    if (kind === 'text_block') continue;
    const added = {name: 'field', html: `${html}<p><span data-field="caret"></span></p>`, before: hashText(html)};
    expect((await file.send('add_smart_field', {blockId, ...added})).status).toBe(200);
    // The block already contains the field from the first request, so `before` doesn't fit any
    // more and no second field is added.
    expect((await file.send('add_smart_field', {blockId, ...added})).status).toBe(409);
  }
});

test('a text is saved completely, or refused', async () => {
  const file = demo.open(title);
  const {blocks} = await file.view();
  const idOf = (kind: string) => blocks.find(({type}) => type === kind)?.block_id;
  const held = async () => (await file.view()).blocks.find(({block_id}) => block_id === idOf('text_block'))?.content;
  // The tags have 7 characters, which makes exactly 500,000 with the letters. This is still
  // accepted, and the one character added below is too much.
  const long = `<p>${'a'.repeat(499_993)}</p>`;
  const typed = {blockId: idOf('text_block'), field: 'html'};
  expect((await file.send('edit_text', {...typed, value: long})).status).toBe(200);
  expect(await held()).toEqual({html: long});

  // The limit depends on the field: 200,001 characters are too many for `invoice_po`, though the
  // html above is far longer.
  for (const [eventName, data] of [
    ['edit_text', {...typed, value: `${long}!`}],
    ['edit_text', {blockId: idOf('invoice_header_block'), field: 'invoice_po', value: 'a'.repeat(200_001)}],
    ['add_smart_field', {blockId: idOf('contract_html_block'), name: 'field', html: `${long}!`}],
  ] as const) {
    const {status, error_message} = await file.send(eventName, data);
    expect([status, error_message]).toEqual([413, expect.stringContaining('too long')]);
  }
  // Nothing was cut off to make it fit: the text from before the refused requests is still there
  // in full.
  expect(await held()).toEqual({html: long});
});

test('unsaved text from before an update is accepted, although the server keeps more formatting now', async () => {
  const file = demo.open(title);
  const {blocks} = await file.view();
  const found = blocks.find(({type}) => type === 'contract_html_block');
  const html = '<ol><li style="color: red">We photograph.</li></ol>';
  const kept = blocks.map(block => (block === found ? {...block, content: {...block.content, html}} : block));
  // Stores the blocks directly, not through `edit_text`, so that the html stays without the
  // attributes that the page still has.
  await demo.server.set('smart_file', smartFileId(title), {blocks: kept});

  // `withoutLooks` removes `start` and the whole `style` on both sides, so this text and the
  // stored one both become `<ol><li>We photograph.</li></ol>` and count as equal.
  const before = '<ol start="7"><li style="color: red; list-style-type: decimal">We photograph.</li></ol>';
  const typed = {blockId: found?.block_id, field: 'html', before, value: `${before}<p>All day.</p>`};
  expect((await file.send('edit_text', typed)).status).toBe(200);
  const written = (await file.view()).blocks.find(({type}) => type === 'contract_html_block');
  expect(written?.content?.html).toBe(typed.value);
});
