import type { KeyboardWatch } from './keyboard.types';

/** No keyboard is this low. When a browser's own bars slide in, they cover up to as much. */
const lowest = 100;

/** A browser doesn't report its keyboard. It only says that less of the page can be seen. */
export const keyboard: KeyboardWatch = {
  onHeightChange(listener) {
    const view = window.visualViewport;
    if (!view) return () => {};
    let latest = 0;
    const measure = () => {
      const missing = Math.round(window.innerHeight - view.height * view.scale);
      // To show the field that is typed in, a browser may push the page up. The keyboard then covers less of its lower
      // end.
      const pushed = view.scale === 1 ? Math.round(view.offsetTop) : 0;
      const height = missing < lowest ? 0 : Math.max(missing - pushed, 1);
      if (height !== latest) listener(height);
      latest = height;
    };
    measure();
    view.addEventListener('resize', measure);
    view.addEventListener('scroll', measure);
    return () => {
      view.removeEventListener('resize', measure);
      view.removeEventListener('scroll', measure);
    };
  },
};
