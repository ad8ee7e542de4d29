/*
 * Checks the URLs that `CloudinaryImage` builds: first a table of calls with the path they must
 * give, then which addresses are recognized as images of the host. Each expected path starts with
 * `q_auto,f_webp`, because the constructor adds both.
 */
import {expect, test} from 'vitest';
import {CloudinaryConstants} from '@/constants/CloudinaryConstants';
import {CloudinaryImage} from './CloudinaryImage';

const {BASE_URL} = CloudinaryConstants;
const ID = 'users/portrait';

// Sizes are rounded, so 99.5 gives 100 and 99.4 gives 99. A second `chain()` in a row adds no
// empty segment.
test.each([
  {steps: (image: CloudinaryImage) => image, path: 'q_auto,f_webp'},
  {steps: (image: CloudinaryImage) => image.width(99.5).height(99.4), path: 'q_auto,f_webp,w_100,h_99'},
  {steps: (image: CloudinaryImage) => image.crop(), path: 'q_auto,f_webp'},
  {
    // The 0 for x must stay in the path, while `gradient(0, 0, …)` below leaves its zeros out.
    steps: (image: CloudinaryImage) => image.crop(500, 1250, 0, 12.5),
    path: 'q_auto,f_webp,c_crop,h_500,w_1250,x_0,y_12.5',
  },
  {steps: (image: CloudinaryImage) => image.chain().chain().scale(), path: 'q_auto,f_webp/c_scale'},
  {
    steps: (image: CloudinaryImage) => image.colorOverlay(55, '#FFFFFF'),
    path: 'q_auto,f_webp,e_colorize:55,co_rgb:FFFFFF',
  },
  {steps: (image: CloudinaryImage) => image.gradient(0, 0, 'black'), path: 'q_auto,f_webp/e_gradient_fade,b_black'},
  {
    // The gradient gets a segment of its own, so `scale` and `blur` land in a third one.
    steps: (image: CloudinaryImage) => image.width(100).gradient(undefined, '-1.0', '00000099').scale().blur(300),
    path: 'q_auto,f_webp,w_100/e_gradient_fade,y_-1.0,b_rgb:00000099/c_scale,e_blur:300',
  },
  {
    steps: (image: CloudinaryImage) => image.addMask('avatar').backgroundRgb('F6F7F8').height(80).highDpr(),
    path: 'q_auto,f_webp/fl_cutter,l_masks:avatar,b_rgb:F6F7F8,h_80,dpr_2.0',
  },
])('the transformations of an image become $path', ({steps, path}) => {
  expect(steps(new CloudinaryImage(ID)).PNG()).toBe(`${BASE_URL}${path}/${ID}.png`);
});

test('finds the image in a URL of the image host, and does not change other URLs', () => {
  const delivered = `${BASE_URL}${ID}`;
  const url = `${BASE_URL}q_auto,f_webp/${ID}`;
  expect(new CloudinaryImage(delivered).toUrl()).toBe(url);
  expect(new CloudinaryImage(null, delivered).toUrl()).toBe(url);
  expect(new CloudinaryImage(null, null, delivered).toUrl()).toBe(url);

  // No public id is found here, so neither the width nor the suffix has an effect.
  const elsewhere = 'https://social.example/upload/me.jpg';
  expect(new CloudinaryImage(null, elsewhere).width(10).PNG()).toBe(elsewhere);
  expect(new CloudinaryImage().PNG()).toBeUndefined();
});
