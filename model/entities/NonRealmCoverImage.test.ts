import {expect, test} from 'vitest';
import {CloudinaryConstants} from '@/constants/CloudinaryConstants';
import {NonRealmAsset} from './NonRealmAsset';
import {NonRealmCoverImage} from './NonRealmCoverImage';

const {BASE_URL} = CloudinaryConstants;

test('an image without any URL is rejected', () => {
  expect(NonRealmCoverImage.createEntity({_id: 'i1', name: 'x'})).toBeNull();
  expect(NonRealmCoverImage.createEntity({_id: 'i1', cloudinary_public_id: 'x'})?.id).toBe('i1');
});

test.each([
  {sent: {url: 'u', original_url: 'o', cloudinary_public_id: 'p'}, full: 'o'},
  {sent: {url: 'u', cloudinary_public_id: 'p'}, full: 'u'},
  {sent: {cloudinary_public_id: 'p'}, full: `${BASE_URL}q_auto,f_webp/p`},
  {sent: {}, full: undefined},
])('the full URL of $sent is $full', ({sent, full}) => {
  expect(new NonRealmCoverImage(sent).fullImageUrl()).toBe(full);
});

test('shows the chosen crop, also at the edge of the image, and sends it back', () => {
  const image = new NonRealmCoverImage({
    _id: 'i1',
    cloudinary_public_id: 'p',
    url: '',
    position_h: 50,
    position_w: 90,
    position_x: 0,
    position_y: 10,
    is_default_company_icon: true,
  });
  expect(image.croppedImageUrl()).toBe(`${BASE_URL}q_auto,f_webp,c_crop,h_50,w_90,x_0,y_10/p.png`);
  expect(image.blurredCroppedImageUrl()).toContain(',y_10/c_scale,w_100,e_blur:300/p.png');

  const kept = {cloudinary_public_id: 'p', url: null, original_url: null, position_x: 0, width: null};
  expect(image.toImageServerParams()).toMatchObject({_id: 'i1', ...kept});
  expect(image.toImageServerParams()).not.toHaveProperty('is_default_company_icon');
  expect(image.getDataForServer()).toMatchObject({id: 'i1', ...kept, is_default_company_icon: true});

  const copy = new NonRealmCoverImage().specialUpdate(image);
  image.name = 'renamed';
  expect(copy.getDataForServer()).toEqual({...image.getDataForServer(), name: null});
});

test.each([
  {sent: {asset_name: 'Plan', url: 'https://files.example/a.pdf'}, name: 'Plan'},
  {sent: {url: 'https://files.example/a/Price%20list.pdf'}, name: 'Price list.pdf'},
  {sent: {url: 'https://files.example/100%.pdf'}, name: '100%.pdf'},
  {sent: {}, name: null},
])('the name of a file with $sent is $name', ({sent, name}) => {
  expect(new NonRealmAsset({_id: 'a', ...sent}).assetName).toBe(name);
});

test('a document has no image', () => {
  expect(new NonRealmAsset({_id: 'a', asset_type: 'document', url: 'u'}).toCloudinaryImage()).toBeNull();
  expect(new NonRealmAsset({_id: 'a', asset_type: 'document', cloudinary_public_id: 'p'}).isImage()).toBe(true);
  expect(NonRealmAsset.createEntity({url: 'u'})).toBeNull();
});
