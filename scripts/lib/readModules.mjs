import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';

/** The end of a module's definition: its name and its dependencies. */
const END = /,("[^"]+"),(\[[^[\]]*\]|\{[^{}]*(?:\{[^{}]*\})?\})\);\s*$/;
const IMPORT = /\(\w+\[(\d+)\],\w+\.paths/g;

function readModule(definition) {
  const end = definition.match(END);
  if (!end) throw new Error(`The format of Expo's build has changed: ${definition.slice(-200)}`);
  const code = definition.slice(0, end.index);
  const {paths: _, ...dependencies} = JSON.parse(end[2]);
  const names = Object.values(dependencies);
  const late = new Set([...code.matchAll(IMPORT)].map(([, place]) => Number(place)));
  return {
    name: JSON.parse(end[1]),
    code,
    /** In the order of the indexes that the code uses. */
    names,
    /** `needs` are the modules that have to be loaded before it runs, `imports` those that it loads by `import()`. */
    needs: names.filter((name, place) => name && !late.has(place)),
    imports: names.filter((name, place) => name && late.has(place)),
  };
}

/** Returns the modules of the exported scripts by their names, and `runtime`, the code that defines and runs them. */
export function readModules(folder) {
  const parts = readdirSync(folder).flatMap(file =>
    readFileSync(path.join(folder, file), 'utf8').split(/^(?=__[dr]\()/m),
  );
  const modules = parts.filter(part => part.startsWith('__d')).map(readModule);
  return {
    modules: new Map(modules.map(module => [module.name, module])),
    runtime: parts.filter(part => !part.startsWith('__')).join(''),
  };
}
