import type { KeyboardWatch } from './keyboard.types';

/** Less than any keyboard: a browser's own bars take as much when they slide in. */
const lowest = 100;

/** A browser doesn't tell about the keyboard, only that it shows less of the page. */
export const keyboard: KeyboardWatch = {
  onHeightChange(listener) {
    const view = window.visualViewport;
    if (!view) return () => {};
    let latest = 0;
    const measure = () => {
      const missing = Math.round(window.innerHeight - view.height * view.scale);
      // A browser may push the page up to show the field that is typed in: then less of its end is covered.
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
