const {basename} = require('node:path');
const upstream = require('@expo/metro-config/babel-transformer');

const camelCase = name => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());

/** Converts SVG to nested shapes, [tag, attributes, children], so that the app needn't parse it. */
function shapesOf(markup, name) {
  const root = [];
  const open = [root];
  for (const [, isEnd, tag, attributes, isWhole] of markup.matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)) {
    if (isEnd) {
      open.pop();
      continue;
    }
    const values = [...attributes.matchAll(/([\w-]+)="([^"]*)"/g)]
      .filter(([, attribute]) => attribute !== 'xmlns')
      // Ids apply to the whole page, so each one gets the name of its file.
      .map(([, attribute, value]) => [
        camelCase(attribute),
        attribute === 'id' ? `${name}-${value}` : value.replace('url(#', `url(#${name}-`),
      ]);
    const children = [];
    open.at(-1).push(isWhole ? [tag, Object.fromEntries(values)] : [tag, Object.fromEntries(values), children]);
    if (!isWhole) open.push(children);
  }
  return root[0];
}

module.exports.transform = file =>
  upstream.transform(
    file.filename.endsWith('.svg')
      ? {...file, src: `export default ${JSON.stringify(shapesOf(file.src, basename(file.filename, '.svg')))}`}
      : file,
  );
