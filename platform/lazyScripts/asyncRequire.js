const {afterLostScript} = require('./afterLostScript');

/** Written by scripts/lib/groupScripts: the files, and by a module's number the places of those that it needs. */
const {files, needed} = globalThis.quillnestScripts ?? {};
const FOLDER = '/_expo/static/js/web/';
const loading = new Map();

function load(file) {
  const source = FOLDER + file;
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = source;
    script.onload = resolve;
    script.onerror = () => {
      loading.delete(file);
      void afterLostScript(source);
      reject(new Error(`${source} did not load`));
    };
    document.head.append(script);
  });
}

function loadOnce(file) {
  if (!loading.has(file)) loading.set(file, load(file));
  return loading.get(file);
}

/** What every `import()` calls. */
async function importModule(number) {
  await Promise.all((needed[number] ?? []).map(place => loadOnce(files[place])));
  return require.importAll(number);
}

// The debug server cuts its own scripts.
module.exports = __DEV__ ? require('expo/src/async-require/asyncRequireModule') : importModule;
