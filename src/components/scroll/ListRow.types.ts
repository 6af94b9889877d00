import type { ComponentType, Ref } from 'react';
import type { ViewProps } from 'react-native';

/** What a list measures of its rows. */
export interface RowSize {
  clientWidth: number;
  clientHeight: number;
}

/** The component around each row, whose size the list measures. If undefined, the list uses its own component. */
export type ListRow = ComponentType<ViewProps & { ref?: Ref<RowSize> }> | undefined;
