/*
 * Builds the URL of an image from its public id and a list of transformations. The constructor
 * finds the id and adds a default quality and format, the chainable methods append tokens to the
 * last segment, and `toUrl` puts the parts together. The methods change the instance itself and
 * return it, so an instance that is used twice keeps the tokens of the first use.
 */
import {CloudinaryConstants} from '@/constants/CloudinaryConstants';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {IS_IPHONE} from '@/platform/device';
import {Log} from './Log';

type Text = string | null | undefined;
type Crop = number | null | undefined;

/** For example `new CloudinaryImage(publicId).fill().width(80).PNG()`. */
export class CloudinaryImage {
  readonly publicId?: string;
  readonly url?: string;
  /** Segments of the URL's path. The transformations of each apply to the result of the previous segment. */
  readonly transformations: string[] = [''];

  constructor(publicId?: Text, url?: Text, fallbackUrl?: Text) {
    this.url = url || fallbackUrl || undefined;
    // The id may itself be a full address, of which the part after '/upload/' counts. Without an
    // id, the first of the two URLs that is on the image host supplies it, so a usable
    // `fallbackUrl` wins over a `url` from elsewhere.
    this.publicId = publicId ? afterUpload(publicId) || publicId : publicIdOf(url) || publicIdOf(fallbackUrl);
    this.qAuto().nativeOpt();
  }

  addTransformation(token: string) {
    const last = this.transformations.length - 1;
    // Only later tokens of a segment need a comma: '' becomes 'q_auto' and then 'q_auto,f_webp'.
    this.transformations[last] += this.transformations[last] ? `,${token}` : token;
    return this;
  }

  chain() {
    // An empty last segment is used again, so repeated calls change nothing.
    if (this.transformations.at(-1)) this.transformations.push('');
    return this;
  }

  qAuto() {
    return this.addTransformation('q_auto');
  }

  nativeOpt() {
    return this.addTransformation(IS_IPHONE ? 'f_heic' : 'f_webp');
  }

  height(height: number) {
    return this.addTransformation(`h_${Math.round(height)}`);
  }

  width(width: number) {
    return this.addTransformation(`w_${Math.round(width)}`);
  }

  scale() {
    return this.addTransformation(CloudinaryConstants.SCALE);
  }

  fill() {
    return this.addTransformation(CloudinaryConstants.FILL);
  }

  fit() {
    return this.addTransformation('c_fit');
  }

  limit() {
    return this.addTransformation('c_limit');
  }

  cThumb() {
    return this.addTransformation('c_thumb');
  }

  cImaggaCrop() {
    return this.addTransformation('c_imagga_crop');
  }

  cImaggaScale() {
    return this.addTransformation('c_imagga_scale');
  }

  gAuto(focus?: string) {
    return this.addTransformation(focus ? `g_auto:${focus}` : 'g_auto');
  }

  blur(strength: number) {
    return this.addTransformation(`e_blur:${strength}`);
  }

  backgroundRgb(hex: string) {
    return this.addTransformation(`b_rgb:${hex}`);
  }

  autoFormat() {
    return this.addTransformation('f_auto');
  }

  autoType(kind: string) {
    return this.addTransformation(`q_auto:${kind}`);
  }

  highDpr() {
    return this.addTransformation(CloudinaryConstants.DPR_HIGH);
  }

  addMask(name: string) {
    return this.chain().addTransformation(`fl_cutter,l_masks:${name}`);
  }

  /**
   * `color` must start with "#", because its first character is cut off: '#FFFFFF' gives 'FFFFFF'.
   */
  colorOverlay(level: number, color: string) {
    return this.addTransformation(
      `${CloudinaryConstants.COLORIZE}:${level},${CloudinaryConstants.COLOR}:${color.slice(1)}`,
    );
  }

  crop(h?: Crop, w?: Crop, x?: Crop, y?: Crop) {
    const sides = Object.entries({h, w, x, y}).filter(([side, value]) => {
      // Tests the type and not the truth of the value, so that an offset of 0 stays.
      if (typeof value === 'number') return true;
      if (value) Log.log(`skip adding ${side}_crop since ${side} is not a number`);
      return false;
    });
    if (!sides.length) return this;
    return this.addTransformation([CloudinaryConstants.CROP, ...sides.map(side => side.join('_'))].join(','));
  }

  gradient(x?: number | string, y?: number | string, background?: string, symmetric?: number | string) {
    const tokens = [symmetric === undefined ? 'e_gradient_fade' : `e_gradient_fade:symmetric:${symmetric}`];
    if (x) tokens.push(`x_${x}`);
    if (y) tokens.push(`y_${y}`);
    // A digit marks a hex value: '00000099' gives 'b_rgb:00000099', but 'black' gives 'b_black'.
    if (background) tokens.push(/\d/.test(background) ? `b_rgb:${background}` : `b_${background}`);
    // The first `chain` applies the gradient to the result of the earlier steps, the second keeps
    // later tokens out of its segment.
    return this.chain().addTransformation(tokens.join(',')).chain();
  }

  /** Returns the original URL if the image is on another host. */
  toUrl(suffix = '') {
    if (!this.publicId) return this.url;
    // `chain` may have left an empty segment at the end, which would put a double slash into the
    // URL.
    const steps = this.transformations.filter(Boolean).join('/');
    return `${CloudinaryConstants.BASE_URL}${steps}/${this.publicId}${suffix}`;
  }

  PNG() {
    return this.toUrl('.png');
  }

  JPG() {
    return this.toUrl('.jpg');
  }

  WEBP() {
    return this.toUrl('.webp');
  }
}

/**
 * Joins the rest again in case the id contains '/upload/' too. Without that marker the result is
 * empty.
 */
const afterUpload = (address: string) => address.split('/upload/').slice(1).join('/upload/');

/**
 * Without the scheme, both http and https addresses match.
 */
const imageHost = buildConfiguration.imageHostUrl.replace(/^https?:\/\//, '');

const publicIdOf = (url: Text) => (url?.includes(`${imageHost}/`) && afterUpload(url)) || undefined;
