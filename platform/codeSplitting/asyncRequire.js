const {afterLostScript} = require('./afterLostScript');

/**
 * Written by scripts/lib/chunkBundles. `needed`: for each module that is loaded with `import()`, the indexes of the
 * files that it needs. `ahead`: for screens that the member probably opens next, the modules to run in idle time.
 */
const {files, needed, ahead} = globalThis.quillnestScripts ?? {};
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
      reject(Object.assign(new Error(`${source} did not load`), {name: 'LostScript'}));
    };
    document.head.append(script);
  });
}

function loadOnce(file) {
  if (!loading.has(file)) loading.set(file, load(file));
  return loading.get(file);
}

const whenIdle = globalThis.requestIdleCallback ?? (run => setTimeout(run, 50, {timeRemaining: () => 0}));

function runInIdleTime(numbers) {
  if (numbers.length === 0) return;
  whenIdle(time => {
    let place = 0;
    do require.importAll(numbers[place++]);
    while (place < numbers.length && time.timeRemaining() > 5);
    runInIdleTime(numbers.slice(place));
  });
}

async function importModule(number) {
  await Promise.all((needed[number] ?? []).map(place => loadOnce(files[place])));
  runInIdleTime(ahead[number] ?? []);
  delete ahead[number];
  return require.importAll(number);
}

// The development server splits the scripts itself.
module.exports = __DEV__ ? require('expo/src/async-require/asyncRequireModule') : importModule;
