// Runs in the script's world before the script: what is made here are objects of that world, as the
// phone's own would be. Gives the ways from and to the phone's side, which is written in TypeScript.
(() => {
  // The phones' engine has none of these.
  for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics']) delete globalThis[name];
  const texts = ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter'];
  for (const name of texts) delete Intl[name];

  globalThis.TextEncoder = class {
    encode(text) {
      const letters = unescape(encodeURIComponent(text));
      return Uint8Array.from(letters, (letter) => letter.charCodeAt(0));
    }
  };

  const isPlain = (value) => {
    const parent = Object.getPrototypeOf(value);
    return parent === null || Object.getPrototypeOf(parent) === null;
  };

  /** Values reach the script as copies, functions as functions of its world. */
  const fromPhone = (value) => {
    if (typeof value === 'function')
      return (...args) => fromPhone(value(...args.map(withCopiedResults)));
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return Array.from(value, fromPhone);
    if (typeof value.then === 'function')
      return new Promise((resolve, reject) => {
        value.then(
          (result) => resolve(fromPhone(result)),
          ({ message }) => reject(new Error(message)),
        );
      });
    if (!isPlain(value)) return value;
    return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, fromPhone(part)]));
  };
  const withCopiedResults = (arg) =>
    typeof arg === 'function' ? (...results) => arg(...results.map(fromPhone)) : arg;

  class EventEmitter {
    listeners_ = new Map();
    addListener(name, listener) {
      const listeners = this.listeners_.get(name) ?? new Set();
      this.listeners_.set(name, listeners.add(listener));
      return { remove: () => listeners.delete(listener) };
    }
    removeAllListeners(name) {
      this.listeners_.delete(name);
    }
    emit(name, ...args) {
      for (const listener of this.listeners_.get(name) ?? []) listener(...args);
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}
  /** Sounds and videos. */
  class Player extends SharedObject {
    play() {}
    pause() {}
    remove() {}
  }

  /** The files of a phone, by their addresses. */
  const fileClasses = (files) => {
    class FileSystemPath extends SharedObject {
      constructor(uri) {
        super();
        this.uri = uri;
      }
      validatePath() {}
    }
    class FileSystemFile extends FileSystemPath {
      get exists() {
        return files.has(this.uri);
      }
      async text() {
        return files.get(this.uri);
      }
      write(text) {
        files.set(this.uri, text);
      }
      delete() {
        files.delete(this.uri);
      }
      async move(target) {
        files.set(target.uri, files.get(this.uri));
        files.delete(this.uri);
      }
    }
    class FileSystemDirectory extends FileSystemPath {
      get exists() {
        return [...files.keys()].some((uri) => uri.startsWith(this.uri));
      }
      create() {}
      delete() {
        for (const uri of [...files.keys()]) if (uri.startsWith(this.uri)) files.delete(uri);
      }
    }
    return { FileSystemFile, FileSystemDirectory };
  };

  /** What nobody here looks at is done in silence. */
  const obedient = (known) =>
    new Proxy(known, {
      get: (_, name) => (name in known || typeof name === 'symbol' ? known[name] : () => undefined),
    });

  // What runs beside the script, on the phone's drawing thread, stands still here.
  const animations = () =>
    new Proxy(
      { getStaticFeatureFlag: () => false },
      { get: (own, name) => own[name] ?? (() => ({})) },
    );
  globalThis.__workletsModuleProxy = animations();
  globalThis.__reanimatedModuleProxy = animations();

  /** A module of Expo: values and functions, and classes of which the script makes objects. */
  const expoModule = ({ classes = [], ...parts }, ownClasses) => {
    const made = classes.map((name) => [name, ownClasses[name] ?? class extends Player {}]);
    return Object.assign(new NativeModule(), fromPhone(parts), Object.fromEntries(made));
  };

  const each = (modules, make) =>
    Object.fromEntries(Object.entries(modules).map(([name, parts]) => [name, make(parts)]));

  return {
    fromPhone,
    reactModules: (modules) => each(modules, (parts) => obedient(fromPhone(parts))),
    expo: (modules, files) => {
      const ownClasses = fileClasses(files);
      const made = each(modules, (parts) => expoModule(parts, ownClasses));
      const getViewConfig = () => ({ validAttributes: {}, directEventTypes: {} });
      return { EventEmitter, NativeModule, SharedObject, SharedRef, getViewConfig, modules: made };
    },
  };
})();
