import {afterAll, beforeAll, beforeEach} from 'vitest';
import {smartFileId} from '../seed/smartFiles';
import {startForTests} from '../testing';
import type {CommandResponse, Message, Selected} from './protocol';

type SignedIn = Awaited<ReturnType<Awaited<ReturnType<typeof startForTests>>['signIn']>>;

export const dataOf = ({body}: {body: string}) => JSON.parse(body.match(/id="data">(.*?)<\/script>/s)?.[1] ?? '');

/** Changes a smart file as the page does, and selects the page and block that the messages name. */
export function editorOf(member: SignedIn, flow: string) {
  let page_id: string | null = null;
  let selected: Selected | null = null;

  function follow({eventName, eventData}: Message) {
    const {selectedPage, block} = eventData as {selectedPage?: {page_id: string}; block?: Selected};
    if (selectedPage) page_id = selectedPage.page_id;
    if (eventName === 'block_selected' && block) selected = block;
  }

  return {
    view: async () => (await member.get(`/app/api/flow/${flow}`)).body as CommandResponse['view'],
    select(block_id: string, type = '') {
      selected = {block_id, type};
    },
    goToPage(id: string) {
      page_id = id;
    },
    async send(eventName: string, eventData: object = {}) {
      const path = `/app/api/flow/${flow}/commands`;
      const {status, body} = await member.post(path, {eventName, eventData, selected, page_id});
      if (status === 200) for (const message of body.messages) follow(message);
      return {status, ...(body as CommandResponse & {error_message?: string})};
    },
    /** Returns the data of the messages, by their names. */
    async ask(eventName: string, eventData: object = {}) {
      const {messages} = await this.send(eventName, eventData);
      // biome-ignore lint/suspicious/noExplicitAny: a test reads what it expects the message to hold
      return Object.fromEntries(messages.map(message => [message.eventName, message.eventData as any]));
    },
  };
}

/** For the tests of one file. Resets the demo company before each test, and signs in its owner. */
export function demoEditor() {
  const demo = {} as {server: Awaited<ReturnType<typeof startForTests>>; owner: SignedIn};
  beforeAll(async () => {
    demo.server = await startForTests();
  });
  beforeEach(async () => {
    await demo.server.reset();
    demo.owner = await demo.server.signIn();
  });
  afterAll(() => demo.server.close());
  return Object.assign(demo, {open: (title: string) => editorOf(demo.owner, smartFileId(title))});
}
