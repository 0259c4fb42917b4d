// Fails on import circles, and where a folder of the application imports one that builds on it.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const layers = 'assets platform core state workflows theme components navigation screens top'.split(
  ' ',
);

const files = ['app', 'backend'].flatMap((folder) =>
  readdirSync(folder, { recursive: true })
    .map((file) => join(folder, String(file)))
    .filter((file) => /(?<!\.test|\/testing)\.tsx?$/.test(file)),
);
const layerOf = (file) => {
  const [top, folder = ''] = file.split('/');
  return top === 'app' && layers.includes(folder) ? layers.indexOf(folder) : layers.length - 1;
};

/** The project's files that a file imports, and whether only for their types. */
function importsOf(file) {
  const imports = /^(?:import|export)\b(\s+type\b)?[^;']*?'(\.[^']+)'/gm;
  return [...readFileSync(file, 'utf8').matchAll(imports)].flatMap(([, type, path]) => {
    const target = join(dirname(file), path);
    const found = files.find((at) => at === `${target}.ts` || at === `${target}.tsx`);
    return found ? { target: found, onlyTypes: Boolean(type) } : [];
  });
}
const graph = new Map(files.map((file) => [file, importsOf(file)]));

const faults = files.flatMap((file) =>
  graph
    .get(file)
    .filter(({ target }) => file.startsWith('app/') && layerOf(target) > layerOf(file))
    .map(({ target }) => `${file} imports ${target}, which builds on it`),
);

const done = new Set();
function visit(file, path) {
  if (path.includes(file)) {
    faults.push(`circle: ${[...path.slice(path.indexOf(file)), file].join(' -> ')}`);
  } else if (!done.has(file)) {
    for (const { target, onlyTypes } of graph.get(file)) {
      if (!onlyTypes) visit(target, [...path, file]);
    }
    done.add(file);
  }
}
for (const file of files) visit(file, []);

if (faults.length) {
  console.error(faults.join('\n'));
  process.exit(1);
}
