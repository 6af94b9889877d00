import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { ListRow as Row, RowSize } from './ListRow.types';

/** What a row is taken for that was never seen. */
let usual: RowSize = { clientWidth: 0, clientHeight: 0 };

/**
 * Browsers take a covered screen out of the layout, and its rows would measure nothing: the list would fold up, and
 * forget its place. There they stay as they were seen last.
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
