import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';

/** How a module's definition ends: with its name and what it depends on. */
const END = /,("[^"]+"),(\[[^[\]]*\]|\{[^{}]*(?:\{[^{}]*\})?\})\);\s*$/;
const IMPORT = /\(\w+\[(\d+)\],\w+\.paths/g;

function readModule(definition) {
  const end = definition.match(END);
  if (!end) throw new Error(`The build writes its modules in another way now: ${definition.slice(-200)}`);
  const code = definition.slice(0, end.index);
  const {paths: _, ...dependencies} = JSON.parse(end[2]);
  const names = Object.values(dependencies);
  const late = new Set([...code.matchAll(IMPORT)].map(([, place]) => Number(place)));
  return {
    name: JSON.parse(end[1]),
    code,
    /** In the order in which the code counts them. */
    names,
    /** What has to be there before it runs, and what it loads by `import()`. */
    needs: names.filter((name, place) => name && !late.has(place)),
    imports: names.filter((name, place) => name && late.has(place)),
  };
}

/** The modules of the exported scripts by their names, and the few lines that define and call them. */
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
