import {pathToFileURL} from 'node:url';
import {type Font, loadedFonts} from '../window/fonts';
import {innerPlace} from '../window/layout';
import {BARS, KEYBOARD_HEIGHT, WINDOW} from '../window/measures';
import {type Line, linesOf, type Run, runOf, runsOf} from '../window/paragraph';
import {shownChildren} from '../window/touch';
import type {Props, ShadowNode, View} from '../window/View';
import type {Window} from '../window/Window';

const safe = (text: unknown) =>
  String(text).replace(/[&<>"]/g, sign => ({'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;'})[sign] as string);

/** React Native hands colours on as numbers: opacity, red, green, blue. */
export function colour(value: unknown): string | undefined {
  if (typeof value !== 'number') return typeof value === 'string' ? value : undefined;
  const [a, r, g, b] = [24, 16, 8, 0].map(shift => (value >>> shift) & 0xff);
  return `rgba(${r},${g},${b},${(a / 255).toFixed(3)})`;
}

const css = (styles: Record<string, string | number | undefined | false | null>) =>
  Object.entries(styles)
    .filter(([, value]) => value !== undefined && value !== false && value !== null)
    .map(([name, value]) => `${name}:${typeof value === 'number' ? `${value}px` : value}`)
    .join(';');

const fontName = (font: Font) => `font${loadedFonts().indexOf(font)}`;

function runHtml({text, style, font, size}: Run) {
  const look = css({
    'font-family': fontName(font),
    'font-size': size,
    color: colour(style.color) ?? '#000',
    'letter-spacing': style.letterSpacing,
    'font-style': style.fontStyle,
    'text-decoration': style.textDecorationLine,
    'background-color': colour(style.backgroundColor),
  });
  return `<span style="${safe(look)}">${safe(text)}</span>`;
}

const linesHtml = (lines: Line[], align = 'left') =>
  lines
    .map(({runs, height}) => {
      const [{font, size}] = [...runs].sort((one, other) => other.size - one.size); // on its baseline stand the others
      const look = css({
        height,
        'line-height': height,
        'text-align': align,
        'font-size': size,
        'font-family': fontName(font),
      });
      return `<p style="${look}">${runs.map(runHtml).join('')}</p>`;
    })
    .join('');

function fieldHtml({place, props}: View) {
  const text = props.text ?? '';
  const run = runOf(
    text || props.placeholder || '',
    text ? props : {...props, color: props.placeholderTextColor ?? 0x99000000},
  );
  const hidden = props.secureTextEntry && text ? {...run, text: '•'.repeat(text.length)} : run;
  const side = (name: string) => props[`padding${name}`] ?? props.paddingHorizontal ?? props.padding ?? 0;
  const inner = place.width - Number(side('Left')) - Number(side('Right'));
  const lines = linesOf([hidden], props.multiline ? inner : Infinity);
  const top =
    props.multiline && props.textAlignVertical !== 'center'
      ? (props.paddingTop ?? props.paddingVertical ?? props.padding ?? 0)
      : undefined;
  const look = css({
    left: side('Left'),
    width: inner,
    overflow: 'hidden',
    ...(top === undefined ? {top: '50%', transform: 'translateY(-50%)'} : {top}),
  });
  return `<div style="${look}">${linesHtml(lines, props.textAlign)}</div>`;
}

type Source = {uri?: string} | string;

const addressOf = (source: Source | Source[] | undefined): string | undefined => {
  const first = Array.isArray(source) ? source[0] : source;
  return typeof first === 'string' ? first : first?.uri;
};

const FITS: Record<string, string> = {stretch: 'fill', center: 'none', repeat: 'none'};

function imageHtml(props: Props, source: unknown, fit = 'cover') {
  const address = addressOf(source as Source);
  if (!address) return '';
  const tint = colour(props.tintColor);
  const size = FITS[fit] ?? fit;
  if (tint) {
    const mask = `url("${address}") center/${size === 'fill' ? '100% 100%' : size} no-repeat`;
    return `<div style="${safe(css({inset: 0, background: tint, '-webkit-mask': mask}))}"></div>`;
  }
  return `<img src="${safe(address)}" style="${css({'object-fit': size, filter: props.blurRadius && `blur(${props.blurRadius}px)`})}">`;
}

/** Drawings come as shapes with the numbers that the package makes of them. */
function svgHtml(node: ShadowNode): string {
  const {view, props} = node;
  const brush = (value: unknown): string | undefined => {
    if (value === undefined || value === null) return;
    const given = value as {type?: number; payload?: unknown; brushRef?: string};
    if (given.type === 1) return `url(#${given.brushRef})`;
    return given.type === 2 ? 'currentColor' : colour(given.payload ?? value);
  };
  const tag = {
    RNSVGGroup: 'g',
    RNSVGPath: 'path',
    RNSVGCircle: 'circle',
    RNSVGEllipse: 'ellipse',
    RNSVGRect: 'rect',
    RNSVGClipPath: 'clipPath',
    RNSVGDefs: 'defs',
    RNSVGLine: 'line',
  }[view.name];
  if (!tag) return '';
  const isSet = (name: string) => props.propList?.includes(name);
  const attributes = {
    id: props.name,
    d: props.d,
    cx: props.cx,
    cy: props.cy,
    r: props.r,
    rx: props.rx,
    ry: props.ry,
    x: props.x,
    y: props.y,
    x1: props.x1,
    y1: props.y1,
    x2: props.x2,
    y2: props.y2,
    width: tag === 'rect' ? props.width : undefined,
    height: tag === 'rect' ? props.height : undefined,
    opacity: props.opacity,
    fill: isSet('fill') ? (brush(props.fill) ?? 'none') : undefined,
    'fill-opacity': isSet('fillOpacity') ? props.fillOpacity : undefined,
    'fill-rule': isSet('fillRule') && props.fillRule === 0 ? 'evenodd' : undefined,
    stroke: isSet('stroke') ? brush(props.stroke) : undefined,
    'stroke-width': isSet('strokeWidth') ? props.strokeWidth : undefined,
    'stroke-opacity': isSet('strokeOpacity') ? props.strokeOpacity : undefined,
    'stroke-linecap': isSet('strokeLinecap') ? ['butt', 'round', 'square'][props.strokeLinecap] : undefined,
    'stroke-linejoin': isSet('strokeLinejoin') ? ['miter', 'round', 'bevel'][props.strokeLinejoin] : undefined,
    'stroke-dasharray': isSet('strokeDasharray') ? props.strokeDasharray?.join(' ') : undefined,
    'stroke-dashoffset': isSet('strokeDashoffset') ? props.strokeDashoffset : undefined,
    'clip-path': props.clipPath && `url(#${props.clipPath})`,
    transform: props.matrix && `matrix(${props.matrix.join(' ')})`,
  };
  const written = Object.entries(attributes).filter(([, value]) => value !== undefined && value !== null);
  return `<${tag} ${written.map(([name, value]) => `${name}="${safe(value)}"`).join(' ')}>${node.children.map(svgHtml).join('')}</${tag}>`;
}

function drawingHtml({props, node}: View) {
  const {minX = 0, minY = 0, vbWidth, vbHeight} = props;
  const box = vbWidth ? `viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}"` : '';
  const align =
    props.align === 'none'
      ? 'none'
      : `${props.align || 'xMidYMid'} ${['meet', 'slice'][props.meetOrSlice ?? 0] ?? 'meet'}`;
  return `<svg ${box} preserveAspectRatio="${align}" style="color:${colour(props.color ?? props.tintColor) ?? '#000'}">${node?.children.map(svgHtml).join('')}</svg>`;
}

function gradientHtml(
  {colors = [], locations, startPoint = [0.5, 0], endPoint = [0.5, 1]}: Props,
  {width, height}: View['place'],
) {
  const angle = Math.atan2((endPoint[1] - startPoint[1]) * height, (endPoint[0] - startPoint[0]) * width);
  const stops = colors.map(
    (each: number, at: number) => `${colour(each)}${locations ? ` ${locations[at] * 100}%` : ''}`,
  );
  return `<div style="inset:0;background:linear-gradient(${(angle * 180) / Math.PI + 90}deg,${stops.join()})"></div>`;
}

function switchHtml({props}: View) {
  const track = colour(props.trackTintColor ?? (props.value ? props.trackColorForTrue : props.trackColorForFalse));
  const thumb = colour(props.thumbTintColor ?? props.thumbColor) ?? '#fafafa';
  return `<div style="left:6px;top:6px;width:35px;height:15px;border-radius:9px;background:${track ?? (props.value ? '#80cbc4' : '#b2b2b2')}"></div>
    <div style="left:${props.value ? 24 : 3}px;top:3px;width:20px;height:20px;border-radius:10px;background:${thumb};box-shadow:0 1px 2px #0006"></div>`;
}

const SPINNER = (color?: string) =>
  `<div style="inset:15%;border-radius:50%;border:3px solid ${color ?? '#009688'};border-right-color:transparent"></div>`;

let webPages = new Map<View, string>();

function contentOf(view: View): string {
  const {name, props, place, node} = view;
  if (name === 'RCTText' && node)
    return linesHtml(linesOf(runsOf(node), innerPlace(view).width + 0.34, props.numberOfLines), props.textAlign);
  if (name === 'AndroidTextInput') return fieldHtml(view);
  if (name === 'AndroidSwitch') return switchHtml(view);
  if (name === 'AndroidProgressBar') return SPINNER(colour(props.color));
  if (name === 'RNSVGSvgViewAndroid' || name === 'RNSVGSvgView') return drawingHtml(view);
  if (name === 'RCTImageView') return imageHtml(props, props.src ?? props.source, props.resizeMode);
  if (name.startsWith('ViewManagerAdapter_ExpoImage')) return imageHtml(props, props.source, props.contentFit);
  if (name.startsWith('ViewManagerAdapter_ExpoLinearGradient')) return gradientHtml(props, place);
  if (name === 'RNCWebView') return webPages.has(view) ? `<img src="${webPages.get(view)}">` : '';
  if (name === 'LottieAnimationView') return '<div class="film">film</div>';
  return '';
}

const CORNERS = {TopLeft: 'top-left', TopRight: 'top-right', BottomRight: 'bottom-right', BottomLeft: 'bottom-left'};
const SIDES = ['Top', 'Right', 'Bottom', 'Left'];

function frameOf(props: Props) {
  const look: Record<string, string | number | undefined> = {};
  for (const side of SIDES) {
    const across = side === 'Top' || side === 'Bottom' ? 'Vertical' : 'Horizontal';
    const logical = {Left: 'Start', Right: 'End', Top: 'Top', Bottom: 'Bottom'}[side];
    const width =
      props[`border${side}Width`] ??
      props[`border${logical}Width`] ??
      props[`border${across}Width`] ??
      props.borderWidth;
    if (!width) continue;
    const tone = props[`border${side}Color`] ?? props[`border${logical}Color`] ?? props.borderColor;
    look[`border-${side.toLowerCase()}`] = `${width}px ${props.borderStyle ?? 'solid'} ${colour(tone) ?? '#000'}`;
  }
  for (const [name, corner] of Object.entries(CORNERS)) {
    const logical = name.replace('Left', 'Start').replace('Right', 'End');
    look[`border-${corner}-radius`] =
      props[`border${name}Radius`] ?? props[`border${logical}Radius`] ?? props.borderRadius;
  }
  return look;
}

const transformOf = (transform: unknown) =>
  (Array.isArray(transform) ? transform : [])
    .map(each => {
      const [[name, value]] = Object.entries(each);
      if (name === 'matrix') {
        const list = value as number[];
        return list.length === 16 ? `matrix3d(${list})` : `matrix(${list})`;
      }
      if (name === 'perspective') return `perspective(${value}px)`;
      return `${name}(${Array.isArray(value) ? value.map(part => `${part}px`).join() : value}${/^translate/.test(name) && typeof value === 'number' ? 'px' : ''})`;
    })
    .join(' ');

function shadowOf({boxShadow, elevation}: Props) {
  if (Array.isArray(boxShadow)) {
    return boxShadow
      .map(
        ({offsetX = 0, offsetY = 0, blurRadius = 0, spreadDistance = 0, color, inset}) =>
          `${inset ? 'inset ' : ''}${offsetX}px ${offsetY}px ${blurRadius}px ${spreadDistance}px ${colour(color) ?? '#000'}`,
      )
      .join();
  }
  return elevation > 0 ? `0 ${elevation / 2}px ${elevation * 1.5}px rgba(0,0,0,.25)` : undefined;
}

function html(view: View): string {
  const {place, props, scroll, name} = view;
  const isScrolled = /ScrollView$/.test(name);
  const look = css({
    left: place.left,
    top: place.top,
    width: place.width,
    height: place.height,
    'background-color': colour(props.backgroundColor),
    ...frameOf(props),
    opacity: props.opacity === undefined ? undefined : String(props.opacity),
    overflow: props.overflow === 'hidden' || isScrolled || /Image/.test(name) ? 'hidden' : undefined,
    transform: transformOf(props.transform) || undefined,
    'transform-origin': Array.isArray(props.transformOrigin)
      ? props.transformOrigin.map((part: unknown) => (typeof part === 'number' ? `${part}px` : part)).join(' ')
      : undefined,
    'box-shadow': shadowOf(props),
  });
  const borderOf = (side: string) => Number(props[`border${side}Width`] ?? props.borderWidth ?? 0);
  const content = contentOf(view);
  const text = view.name === 'RCTText' && content ? `<div style="${css(innerPlace(view))}">${content}</div>` : content;
  const inner = text + shownChildren(view).map(html).join('');
  if (!inner) return `<div style="${safe(look)}"></div>`;
  // A browser counts an inner place from within the border, the phone from the view's own edge.
  const shift = css({
    left: -borderOf('Left') - scroll.x,
    top: -borderOf('Top') - scroll.y,
    width: place.width,
    height: place.height,
  });
  return `<div style="${safe(look)}"><div style="${shift}">${inner}</div></div>`;
}

const faces = () =>
  loadedFonts()
    .map((font, at) => `@font-face{font-family:font${at};src:url("${pathToFileURL(font.file)}")}`)
    .join('');

const bars = (isDark: boolean) => `
  <div class="bar" style="top:0;height:${BARS.top}px;color:${isDark ? '#000' : '#fff'}"><b>9:41</b><i>▲ ▮</i></div>
  <div class="bar buttons" style="bottom:0;height:${BARS.bottom}px"><b>◁</b><b>○</b><b>□</b></div>`;

/** The window as a page: every view where the phone has laid it, under the system's own bars. */
export function pageOf(window: Window, pictures: Map<View, string>) {
  webPages = pictures;
  return `<!doctype html><meta charset="utf-8"><style>${faces()}
  html,body{margin:0;background:#fff;width:${WINDOW.width}px;height:${WINDOW.height}px;overflow:hidden;font-kerning:none;font-variant-ligatures:none}
  div,img,svg{position:absolute;box-sizing:border-box} img,svg{inset:0;width:100%;height:100%} svg{overflow:visible}
  p{margin:0;white-space:pre}
  .web,.film{inset:0;background:repeating-linear-gradient(45deg,#eef 0 8px,#fff 8px 16px);font:11px monospace;color:#558;overflow:hidden;padding:8px}
  .bar{left:0;width:100%;font:14px sans-serif;display:flex;align-items:center;justify-content:space-between;padding:0 16px}
  .buttons{background:#0003;color:#333;justify-content:space-around;font-size:18px}
  .keyboard{left:0;width:100%;background:#cfd4da;font:12px sans-serif;color:#667;display:flex;align-items:center;justify-content:center}
</style>${html(window.root)}${
    window.focused
      ? `<div class="keyboard" style="bottom:${BARS.bottom}px;height:${KEYBOARD_HEIGHT}px">keyboard</div>`
      : ''
  }${bars(window.statusBarStyle !== 'light-content')}`;
}
