import {beforeEach, expect, test} from 'vitest';
import {forgetNoted} from '@/bridge/notedValues';
import {fakePage} from '@/bridge/testing';
import {TBlockType} from '@/constants/BlockEnums';
import {ViewState} from '@/constants/ViewState';
import {SmartFileBuilderBridge} from '@/controllers/SmartFileBuilder/SmartFileBuilderBridge';
import {builderSheetEvents} from './builderSheetEvents';

const {getSmartFileBuilderData, setSmartFileBuilderData, setSmartFileBuilderDataOnLoad} = SmartFileBuilderBridge;
const events = builderSheetEvents('f');

let page: ReturnType<typeof fakePage>;
beforeEach(() => {
  forgetNoted();
  page = fakePage();
  page.start();
  page.hear();
  setSmartFileBuilderDataOnLoad('f');
});

const sent = () => page.hear().map(([, command]) => JSON.parse(String(command)));
const openLibraryOf = (block: object) =>
  setSmartFileBuilderData('f', {viewState: ViewState.ImageLibrary, block: {block_id: 'b', type: '', ...block}});

test.each([
  {type: TBlockType.ImageBlock, shouldNotSelectRoot: false},
  {type: TBlockType.InvoiceServiceItemImageBlock, shouldNotSelectRoot: true},
])('the photos of an empty $type can be left without choosing one', ({type, shouldNotSelectRoot}) => {
  openLibraryOf({type, image: {}});
  events.onImageLibraryClose();
  expect(getSmartFileBuilderData('f')).toMatchObject({viewState: ViewState.BottomView, block: null});
  expect(sent()).toEqual([{eventName: 'unselect_block', eventData: {shouldNotSelectRoot}}]);
});

test('a photo that was just chosen leads to its own sheet, though the page has not answered yet', () => {
  openLibraryOf({type: TBlockType.ImageBlock, image: {}});
  events.onImageSelected({_id: 'i', url: '/i.jpg'});
  events.onImageLibraryClose();
  expect(getSmartFileBuilderData('f').viewState).toBe(ViewState.BlockView);
  expect(sent().map(({eventName}) => eventName)).toEqual(['update_block']);
});
