const asyncRequire = require('expo/src/async-require/asyncRequireModule');

/** What several screens share. The page leaves it for the first screen that needs it, so the first one of all is light. */
const shared = globalThis.quillnestSharedScripts ?? [];

let loading;

const load = source =>
  new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = source;
    script.onload = resolve;
    script.onerror = () => reject(new Error(`${source} did not load`));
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
  await loadShared();
  return asyncRequire(...module);
}

module.exports = Object.assign(importModule, asyncRequire);
