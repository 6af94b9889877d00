// Starts the JavaScript of a phone's build without a phone: `node scripts/startPhone.mjs <file>`. Fails with the
// reason unless the first screen is drawn.
import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';

const [, , file = ''] = process.argv;
const patience = 20_000;

/** Runs inside the app's world. This phone has everything that is asked for, and none of it does anything. */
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
  const expoModules = having({}, (module) =>
    /Updates|DevLauncher/.test(module) ? undefined : having(new Emitter(), createMember),
  );

  const createNode = (tag, view, _root, { testID }) => {
    if (testID === 'input_emailField') succeed();
    return { tag, view };
  };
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
const succeed = () => process.exit(0);
process.on('uncaughtException', (error) => fail(error?.stack ?? error));

const world = createContext({
  ...{ performance, URL, URLSearchParams, AbortController, TextEncoder, TextDecoder, queueMicrotask },
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate },
  ...{ fail, succeed, console: { ...console, log() {}, info() {}, warn() {}, error() {} } },
});
runInContext(`(${createPhone})()`, world);
runInContext(readFileSync(file, 'utf8'), world, { filename: file });
runInContext("getRegistry().runApplication('main', { rootTag: 1 })", world);
setTimeout(() => fail('the first screen was never drawn'), patience);
