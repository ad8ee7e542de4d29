import {beforeEach, expect, test, vi} from 'vitest';
import {openedURLs} from '../links/index.node';
import {staysInView} from './staysInView';

const page = {uri: 'https://studio.example/report'};
const ownServer = {uri: 'http://192.168.0.7:8080/app'};
const text = {html: '<a href="tel:1">Call</a>'};
const onLeave = vi.fn();

beforeEach(() => {
  openedURLs.length = 0;
  onLeave.mockClear();
});

test.each([
  {source: page, url: 'https://other.example/map'},
  {source: page, url: 'data:text/html,<p>Map</p>'},
  {source: page, url: 'blob:https://studio.example/5a1c'},
  {source: ownServer, url: 'http://192.168.0.7:8080/app/files'},
])('$url opens within the page $source', ({source, url}) => {
  expect(staysInView(url, {source, isHttpAllowed: false, onLeave})).toBe(true);
  expect(openedURLs).toEqual([]);
});

test.each([
  {source: page, url: 'http://other.example/', isOpened: true},
  {source: ownServer, url: 'http://192.168.0.70/', isOpened: true},
  {source: page, url: 'tel:+15550100', isOpened: true},
  {source: page, url: 'app-that-is-not-there://pay', isOpened: false},
  {source: text, url: 'data:text/html,x', isOpened: false},
  {source: text, url: 'blob:x', isOpened: false},
])(
  'the system opens the link $url in $source: $isOpened, and only then is `onLeave` called',
  async ({source, url, isOpened}) => {
    expect(staysInView(url, {source, isHttpAllowed: false, onLeave})).toBe(false);
    // `onLeave` follows the promise of `openURL`, so the test lets pending promise callbacks run
    // first.
    await new Promise(setImmediate);
    expect(openedURLs).toEqual(isOpened ? [url] : []);
    expect(onLeave).toHaveBeenCalledTimes(isOpened ? 1 : 0);
  },
);
