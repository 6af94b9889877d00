// Runs the JavaScript of a phone's build without a phone: `node scripts/startPhone.mjs <file>`. Fails if the first
// screen isn't drawn, and says why. Also fails if more than `mostModules` modules had to run before that.
import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';

const [, , file = ''] = process.argv;
const patience = 20_000;
const mostModules = 1500;

/** Runs in the same world as the app. Every native module that the app asks for is there, but does nothing. */
function createPhone() {
  const having = (known, make) =>
    new Proxy(known, {
      has: () => true,
      get: (target, name) => {
        if (!(name in target) && typeof name === 'string' && name !== 'then') target[name] = make(name);
        return target[name];
      },
    });

  const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
  const constants = {
    PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 3 } },
    DeviceInfo: { Dimensions: { window: size, screen: size } },
    SettingsManager: { settings: {} },
  };
  const reportException = ({ message }) => {
    if (!message.startsWith('console.error')) fail(message);
  };
  const modules = having({ NativeMicrotasksCxx: { queueMicrotask } }, (module) =>
    /EXDevLauncher|NativeUnimoduleProxy|RNSentry/.test(module)
      ? null
      : having({ reportException, getConstants: () => constants[module] ?? {} }, () => () => {}),
  );

  class Emitter {
    addListener() {
      return { remove() {} };
    }
  }
  const createMember = (name) => {
    if (/^[A-Z]/.test(name)) return class extends Emitter {};
    return /Async$|^(get|prevent|set)/.test(name) ? async () => null : undefined;
  };
  /** The storage of a new phone: it can be read, and nothing is in it. */
  class Statement extends Emitter {
    runAsync = async () => ({});
    getColumnNamesAsync = async () => [];
    getAllAsync = async () => [];
    resetAsync = async () => {};
    finalizeAsync = async () => {};
  }
  class Database extends Emitter {
    initAsync = async () => {};
    execAsync = async () => {};
    prepareAsync = async () => {};
  }
  const ExpoSQLite = having(
    Object.assign(new Emitter(), {
      defaultDatabaseDirectory: '/data',
      NativeDatabase: Database,
      NativeStatement: Statement,
    }),
    createMember,
  );
  const ExponentFileSystem = having({ readDirectoryAsync: async () => [] }, createMember);
  const ExpoLocalization = having({ getLocales: () => [{ languageTag: 'de-DE' }] }, createMember);
  const expoModules = having({ ExpoSQLite, ExponentFileSystem, ExpoLocalization }, (module) =>
    /Updates|DevLauncher/.test(module) ? undefined : having(new Emitter(), createMember),
  );

  const createNode = (tag, view, _root, { testID }) => {
    if (testID === 'input_emailField') succeed();
    return { tag, view };
  };
  let define;
  Object.defineProperty(globalThis, '__d', {
    set(defineModule) {
      define = (run, ...rest) =>
        defineModule(
          (...given) => {
            countModule();
            return run(...given);
          },
          ...rest,
        );
    },
    get: () => define,
  });
  Object.assign(globalThis, {
    global: globalThis,
    nativeModuleProxy: modules,
    __turboModuleProxy: (name) => modules[name],
    __workletsModuleProxy: having({}, () => () => ({})),
    __reanimatedModuleProxy: having({}, () => () => 0),
    nativeFabricUIManager: having({ createNode }, () => () => ({})),
    expo: {
      ...{ EventEmitter: Emitter, NativeModule: Emitter, SharedObject: Emitter, SharedRef: Emitter },
      modules: expoModules,
    },
    RN$Bridgeless: true,
    RN$registerCallableModule(name, getModule) {
      if (name === 'AppRegistry') globalThis.getRegistry = getModule;
    },
    requestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 16),
  });
}

function fail(reason) {
  console.error(`${file}: ${reason}`);
  process.exit(1);
}
const succeed = () => {
  if (modules > mostModules) fail(`${modules} modules ran before the first screen, and ${mostModules} may`);
  console.log(`${modules} modules ran before the first screen`);
  process.exit(0);
};
let modules = 0;
const countModule = () => {
  modules++;
};
process.on('uncaughtException', (error) => fail(error?.stack ?? error));

const world = createContext({
  ...{ performance, URL, URLSearchParams, AbortController, TextEncoder, TextDecoder, queueMicrotask },
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate },
  ...{ fail, succeed, countModule, console: { ...console, log() {}, info() {}, warn() {}, error() {} } },
});
runInContext(`(${createPhone})()`, world);
runInContext(readFileSync(file, 'utf8'), world, { filename: file });
runInContext("getRegistry().runApplication('main', { rootTag: 1 })", world);
setTimeout(() => fail('the first screen was never drawn'), patience);
