import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { ListRow as Row, RowSize } from './ListRow.types';

/** The size of the row that was measured last. It is also used for rows that have never been on the screen. */
let usual: RowSize = { clientWidth: 0, clientHeight: 0 };

/**
 * When another screen covers a list, browsers give its rows no size. The list would then collapse, and forget how far
 * it was scrolled. So these rows report the size that they had when they were last on the screen.
 */
export const ListRow: Row = ({ ref, ...props }) => {
  const row = useRef<View>(null);
  const lastSeen = useRef<RowSize>(undefined);
  useImperativeHandle(ref, () => {
    const measure = () => {
      const element: unknown = row.current;
      if (element instanceof HTMLElement && element.offsetParent) {
        const { clientWidth, clientHeight } = element;
        usual = { clientWidth, clientHeight };
        lastSeen.current = usual;
      }
      return lastSeen.current ?? usual;
    };
    return {
      get clientWidth() {
        return measure().clientWidth;
      },
      get clientHeight() {
        return measure().clientHeight;
      },
    };
  }, []);
  return <View {...props} ref={row} />;
};
