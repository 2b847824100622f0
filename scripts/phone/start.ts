/*
 * Runs the app's script in a VM context of its own, with timers, native modules and a screen
 * supplied from here. The clock is shifted first, then inside.js is evaluated, the globals are
 * set, and only then does the script run and AppRegistry get asked for 'main'. Timer tasks and
 * events from the server pass through one run function, which gathers what they throw and ignores
 * them once the phone is stopped. The caller holds the same errors list that later failures are
 * added to.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { performance } from 'node:perf_hooks';
import { createContext, runInContext, type Script } from 'node:vm';
import { shiftClock } from '../../backend/site/shiftedClock';
import { expoModules } from './expoModules';
import type { Phone } from './phone';
import { reactModules } from './reactModules';
import { createRequests, type Server } from './requests';
import { createScreen } from './screen';

type Task = (...args: unknown[]) => void;
type Modules = Record<string, object>;
/** Made by inside.js. */
type Inside = {
  fromPhone: <T>(value: T) => T;
  reactModules: (modules: Modules) => Modules;
  expo: (modules: Modules, files: Phone['files']) => object;
};

const inside = readFileSync(join(__dirname, 'inside.js'), 'utf8');

/** A phone's timers are numbers. */
const createTimers = (run: (task: () => void) => void) => {
  const timers = new Map<number, NodeJS.Timeout>();
  let last = 0;
  const add =
    (repeats: boolean) =>
    (task: Task, time = 0, ...args: unknown[]) => {
      last += 1;
      const start = repeats ? setInterval : setTimeout;
      // An entry leaves the map only through clear, so a timeout that has fired keeps its number
      // there until then.
      timers.set(
        last,
        start(() => run(() => task(...args)), time),
      );
      return last;
    };
  const clear = (id: number) => {
    // Node's clearTimeout stops intervals too and ignores undefined, so this one function serves
    // every kind of timer and does nothing for an unknown number.
    clearTimeout(timers.get(id));
    timers.delete(id);
  };
  return {
    clearAll: () => [...timers.keys()].forEach(clear),
    functions: {
      setTimeout: add(false),
      clearTimeout: clear,
      setInterval: add(true),
      clearInterval: clear,
      setImmediate: (task: Task, ...args: unknown[]) => add(false)(task, 0, ...args),
      clearImmediate: clear,
      // 16 ms is about one frame at 60 a second; the time handed over is read when the task runs,
      // not when it is asked for.
      requestAnimationFrame: (task: Task) => add(false)(() => task(performance.now()), 16),
      cancelAnimationFrame: clear,
    },
  };
};

/** Starts the app's script on a phone that lives on the backend's day. */
export const startApp = (script: Script, phone: Phone, server: Server, clockOffset: number) => {
  const context = createContext({});
  runInContext(shiftClock(clockOffset), context);
  const { fromPhone, ...make }: Inside = runInContext(inside, context);
  const world: object = runInContext('globalThis', context);

  const errors: unknown[] = [];
  let isRunning = true;
  const run = (task: () => void) => {
    try {
      if (isRunning) task();
    } catch (error) {
      errors.push(error);
    }
  };

  const callable = new Map<string, () => Record<string, Task>>();
  const timers = createTimers(run);
  const screen = createScreen();
  // The emitter is looked up at each event, because the script registers it only while it runs; an
  // event before that is dropped.
  const requests = createRequests(phone.system, server, (event, values) =>
    run(() => callable.get('RCTDeviceEventEmitter')?.().emit(event, fromPhone(values))),
  );

  const modules = make.reactModules(reactModules(phone, requests.sendRequest));
  Object.assign(world, {
    ...fromPhone({
      ...timers.functions,
      nativeLoggingHook: (text: string, level: number) => {
        // Level 3 is kept as an error, level 2 is not.
        if (level > 2) errors.push(text);
      },
      nativePerformanceNow: () => performance.now(),
      HermesInternal: { hasPromise: () => true, useEngineQueue: () => true },
      RN$Bridgeless: true,
      RN$LegacyInterop_UIManager_getConstants: () => ({ RNCMaskedView: {} }),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
      // push returns the new length, at least 1, so the answer is true each time.
      RN$handleException: (error: unknown) => errors.push(error) > 0,
    }),
    RN$registerCallableModule: (name: string, get: () => Record<string, Task>) =>
      callable.set(name, get),
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    nativeModuleProxy: modules,
    nativeFabricUIManager: screen.renderer,
    expo: make.expo(expoModules(phone), phone.files),
  });

  run(() => script.runInContext(context));
  const root = { rootTag: 1, initialProps: {}, fabric: true };
  // Must follow the script, which registers AppRegistry. If the script threw before that, nothing
  // happens here and its error is already in the list.
  run(() => callable.get('AppRegistry')?.().runApplication('main', fromPhone(root)));
  const stop = () => {
    // Clearing the timers is not enough: an answer from the server may still arrive, and run then
    // skips it.
    isRunning = false;
    timers.clearAll();
  };
  return { errors, screen, sent: requests.sent, stop };
};
