/**
 * The bundler puts what two features share into one script that the page starts with, and it grows
 * with each feature. Here the start keeps only what the first screens need of it; the rest is
 * loaded before the first other feature.
 */
const { createHash } = require('node:crypto');

/** Chromium then compiles a script while it still arrives, beside the page's thread. */
const HINT = '//# allFunctionsCalledOnLoad';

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
    .map(({ filename, source, metadata: { modulePaths } }) => ({
      filename,
      isFirst: modulePaths.some((path) => firstScreens.some((screen) => path.endsWith(screen))),
      needs: neededOf(modulesOf(source), shared),
    }));
  const early = new Set(
    features.filter(({ isFirst }) => isFirst).flatMap(({ needs }) => [...needs]),
  );
  const codeOf = (isEarly) =>
    [...shared.values()]
      .filter(({ id }) => early.has(id) === isEarly)
      .map(({ line }) => line)
      .join('\n');

  const start = renamed(common, [HINT, codeOf(true)].join('\n'));
  const rest = renamed(
    { ...common, filename: common.filename.replace('__common', 'shared') },
    codeOf(false),
  );
  const needing = features
    .filter(({ needs }) => [...needs].some((id) => !early.has(id)))
    .map(({ filename }) => `/${filename}`);
  const restPath = `/${rest.filename}`;
  const begin = `(${loadRestFirst})(${JSON.stringify(restPath)},${JSON.stringify(needing)});`;
  const isThere = (id) => early.has(id) || !shared.has(id);
  const lines = entry.source.split('\n').map(loadedFrom(restPath, isThere));
  const main = renamed(entry, [HINT, begin, ...lines].join('\n'));
  const requires = main.metadata.requires.map((name) =>
    name === common.filename ? start.filename : name,
  );
  return [
    ...artifacts.filter((artifact) => artifact !== common && artifact !== entry),
    start,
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
