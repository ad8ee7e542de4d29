const asyncRequire = require('expo/src/async-require/asyncRequireModule');
const {afterLostScript} = require('./afterLostScript');

/** What several screens share. The page leaves it for the first screen that needs it, so the first one of all is light. */
const shared = globalThis.quillnestSharedScripts ?? [];

let loading;

const load = source =>
  new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = source;
    script.onload = resolve;
    script.onerror = () => reject(Object.assign(new Error(`${source} did not load`), {request: source}));
    document.head.append(script);
  });

async function loadShared() {
  loading ??= Promise.all(shared.map(load));
  try {
    await loading;
  } catch (error) {
    loading = undefined;
    throw error;
  }
}

/** What every `import()` calls. */
async function importModule(...module) {
  asyncRequire.prefetch(...module);
  try {
    await loadShared();
    return await asyncRequire(...module);
  } catch (error) {
    if (error.request) void afterLostScript(error.request);
    throw error;
  }
}

module.exports = Object.assign(importModule, asyncRequire);
