/*
 * Checks when the promise of `crop` settles and when its screen closes. The set-up opens the
 * screen, takes the callbacks from the props given to `showModal` and chooses a rectangle, so each
 * test starts while the image is being cut out.
 */
import {beforeEach, expect, test, vi} from 'vitest';
import {Navigation} from '../navigation';
import {crop} from './crop';

const RECT = {x: 1, y: 2, width: 9, height: 9};
const PICTURE = {path: 'cut.jpg', width: 9, height: 9, size: 81};

/**
 * `vi.mock` is hoisted above the imports, so its factory can only use a variable that is hoisted,
 * too.
 */
const cutOut = vi.hoisted(() => vi.fn());
vi.mock('./cutOut', () => ({cutOut}));
vi.mock('./CropScreen', () => ({CropScreen: () => null}));
const showModal = vi.spyOn(Navigation, 'showModal');

let picture: ReturnType<typeof crop>;
let id: string;
let onGone: () => void;
let endCut: (photo: object) => void;
const isScreenOpen = () => Navigation.presentationOf(id) !== undefined;

beforeEach(async () => {
  vi.clearAllMocks();
  cutOut.mockReturnValue(
    new Promise(resolve => {
      endCut = resolve;
    }),
  );
  await Navigation.setRoot({root: {component: {name: 'form'}}});
  picture = crop({path: 'barn.jpg'});
  id = await showModal.mock.results[0].value;
  const [layout] = showModal.mock.calls[0];
  const screen = 'component' in layout ? layout.component.passProps : undefined;
  const {onChosen, ...props} = screen as Record<string, (...given: unknown[]) => void>;
  onGone = props.onGone;
  onChosen(RECT, id);
  // `crop` imports `cutOut` dynamically, so the call comes some time after `onChosen`.
  await vi.waitFor(() => expect(cutOut).toHaveBeenCalled());
  expect(isScreenOpen()).toBe(true);
});

test('the screen closes only when the form below it has the image', async () => {
  endCut(PICTURE);
  expect(await picture).toEqual({...PICTURE, cropRect: RECT});
  expect(isScreenOpen()).toBe(false);
});

test("the screen also closes when the image can't be cut out", async () => {
  endCut(Promise.reject(new Error('The storage is full')));
  await expect(picture).rejects.toThrow('The storage is full');
  expect(isScreenOpen()).toBe(false);
});

test("a member who cancels while the image is cut out doesn't get it", async () => {
  void Navigation.dismissModal(id);
  endCut(PICTURE);
  // Lets `onChosen` continue first. Otherwise `onGone` would reject at once, and the test would
  // pass even if `crop` delivered the image.
  await new Promise(setImmediate); // the screen is still fading out
  onGone();
  await expect(picture).rejects.toEqual({isCancelled: true});
});
