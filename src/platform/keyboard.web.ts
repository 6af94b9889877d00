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
      const covered = Math.round(window.innerHeight - view.height * view.scale);
      const height = covered < lowest ? 0 : covered;
      if (height !== latest) listener(height);
      latest = height;
    };
    view.addEventListener('resize', measure);
    return () => view.removeEventListener('resize', measure);
  },
};
