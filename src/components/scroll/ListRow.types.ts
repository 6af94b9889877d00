import type { ComponentType, Ref } from 'react';
import type { ViewProps } from 'react-native';

/** What a list measures of its rows. */
export interface RowSize {
  clientWidth: number;
  clientHeight: number;
}

/** Holds a row of a list, which measures it. Without one, the list takes its own. */
export type ListRow = ComponentType<ViewProps & { ref?: Ref<RowSize> }> | undefined;
