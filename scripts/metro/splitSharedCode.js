/**
 * The bundler puts what two features share into one script that the page starts with, and it grows
 * with each feature. Here the start keeps only what the first screens need of it, has these screens
 * with it, and comes in parts; the rest is loaded before the first other feature.
 */
const { createHash } = require('node:crypto');

/** Chromium then compiles a script while it still arrives, beside the page's thread. */
const HINT = '//# allFunctionsCalledOnLoad';

/** Sizes of the start's parts: compiled side by side, and the small ones before the last has arrived. */
const PARTS = [1, 2, 3];

const hashOf = (code) => createHash('md5').update(code).digest('hex');

/** One module a line: `__d(code,id,[needed ids]);`, or an object that also holds paths. */
const MODULE = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\})?\})\);$/;

const modulesOf = (source) =>
  source.split('\n').flatMap((line) => {
    const [, id, needs] = (line.startsWith('__d(') && MODULE.exec(line)) || [];
    if (!id) return [];
    const { paths, ...ids } = JSON.parse(needs);
    return [{ id: Number(id), line, needs: Object.values(ids) }];
  });

/** What these modules need of the shared ones, directly or not. */
const neededOf = (modules, shared) => {
  const needed = new Set();
  const open = modules.flatMap(({ needs }) => needs);
  for (const id of open) {
    if (!shared.has(id) || needed.has(id)) continue;
    needed.add(id);
    open.push(...shared.get(id).needs);
  }
  return needed;
};

/** Runs in the page, before anything asks for a feature's script. */
const loadRestFirst = (rest, needing) => {
  const name = '__loadBundleAsync';
  const define = (property) =>
    Object.defineProperty(globalThis, name, { configurable: true, ...property });
  define({
    set: (load) =>
      define({
        writable: true,
        value: (path) => (needing.includes(path) ? load(rest).then(() => load(path)) : load(path)),
      }),
  });
};

/** What the start asks for later, by `import()`, was at hand as long as it lay in its own scripts. */
const loadedFrom = (rest, isThere) => (line) => {
  const [module] = modulesOf(line);
  const late = module?.needs.filter((id) => !isThere(id)) ?? [];
  if (late.length === 0) return line;
  const { paths, ...ids } = JSON.parse(MODULE.exec(line)[2]);
  const found = { ...paths, ...Object.fromEntries(late.map((id) => [id, rest])) };
  const needs = JSON.stringify({ ...ids, paths: found });
  return line.replace(MODULE, () => `,${module.id},${needs});`);
};

const isModule = (line) => line.startsWith('__d(');

/** A module may have several lines. */
const toParts = (lines) => {
  const whole = PARTS.reduce((sum, size) => sum + size, 0);
  const length = lines.reduce((sum, line) => sum + line.length, 0);
  const parts = PARTS.map(() => []);
  let [part, seen, end] = [0, 0, PARTS[0]];
  for (const line of lines) {
    if (isModule(line) && seen > (end / whole) * length) {
      part += 1;
      end += PARTS[part];
    }
    parts[part].push(line);
    seen += line.length;
  }
  return parts.map((part) => [HINT, ...part].join('\n'));
};

const renamed = (artifact, source) => ({
  ...artifact,
  source,
  filename: artifact.filename.replace(/-[0-9a-f]{32}\.js$/, `-${hashOf(source)}.js`),
});

const split = (artifacts, firstScreens) => {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  const common = scripts.find(({ filename }) => filename.includes('/__common-'));
  const entry = scripts.find(({ metadata }) => !metadata.isAsync && metadata.requires.length > 1);
  if (!common || !entry) return artifacts;

  const shared = new Map(modulesOf(common.source).map((module) => [module.id, module]));
  // Code that is not minified has modules of many lines.
  if (shared.size !== common.source.trim().split('\n').length) return artifacts;
  const features = scripts
    .filter(({ metadata }) => metadata.isAsync)
    .map((artifact) => ({
      artifact,
      isFirst: artifact.metadata.modulePaths.some((path) =>
        firstScreens.some((screen) => path.endsWith(screen)),
      ),
      needs: neededOf(modulesOf(artifact.source), shared),
    }));
  const first = features.filter(({ isFirst }) => isFirst);
  const early = new Set(first.flatMap(({ needs }) => [...needs]));
  const codeOf = (isEarly) =>
    [...shared.values()].filter(({ id }) => early.has(id) === isEarly).map(({ line }) => line);

  const named = (name, source) =>
    renamed({ ...common, filename: common.filename.replace('__common', name) }, source);
  const rest = named('shared', codeOf(false).join('\n'));
  const needing = features
    .filter(({ needs }) => [...needs].some((id) => !early.has(id)))
    .map(({ artifact }) => `/${artifact.filename}`);
  const restPath = `/${rest.filename}`;
  const isThere = (id) => early.has(id) || !shared.has(id);
  const lines = entry.source.split('\n');
  const run = lines.findIndex((line) => line.startsWith('__r('));
  const start = toParts([
    ...codeOf(true),
    ...lines.slice(0, run).map(loadedFrom(restPath, isThere)),
    ...first.flatMap(({ artifact }) => artifact.source.split('\n')),
  ]).map((source) => named('start', source));
  const begin = `(${loadRestFirst})(${JSON.stringify(restPath)},${JSON.stringify(needing)});`;
  const main = renamed(entry, [begin, ...lines.slice(run)].join('\n'));
  const requires = main.metadata.requires.flatMap((name) =>
    name === common.filename ? start.map(({ filename }) => filename) : name,
  );
  const replaced = [common, entry, ...first.map(({ artifact }) => artifact)];
  return [
    ...artifacts.filter((artifact) => !replaced.includes(artifact)),
    ...start,
    { ...rest, metadata: { ...rest.metadata, isAsync: true } },
    { ...main, metadata: { ...main.metadata, requires } },
  ];
};

exports.splitSharedCode =
  (serialize, firstScreens) =>
  async (...input) => {
    const result = await serialize(...input);
    return result.artifacts
      ? { ...result, artifacts: split(result.artifacts, firstScreens) }
      : result;
  };
