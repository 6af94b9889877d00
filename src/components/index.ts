export { Button, ButtonSizes, ButtonTypes } from './buttons/Button';
export { IconButton, IconButtonSizes, IconButtonTypes } from './buttons/IconButton';
export { AnimatedPressableVibration, PressableVibration, TouchableVibration } from './buttons/pressables';
export { type ControlName, withVibration } from './buttons/withVibration';
export { KeyboardAwareTDLFooter } from './footers/KeyboardAwareTDLFooter';
export { TDLFooter } from './footers/TDLFooter';
export * from './icons';
export { CircularIndicator } from './indicators/CircularIndicator';
export { FetchLoader } from './indicators/FetchLoader';
export { RoundedIndicator } from './indicators/RoundedIndicator';
export { Spinner, SpinnerSizes, SpinnerTypes } from './indicators/Spinner';
export { AnimatedElevation } from './layout/AnimatedElevation';
export { CellFrame } from './layout/CellFrame';
export { Column } from './layout/Column';
export { ExpandingContainer } from './layout/ExpandingContainer';
export { OldCellFrame } from './layout/OldCellFrame';
export { Row } from './layout/Row';
export { Separator } from './layout/Separator';
export { Spacer } from './layout/Spacer';
export { TDLSeparator } from './layout/TDLSeparator';
export { ExerciseVideo, type ExerciseVideoHandle } from './media/ExerciseVideo';
export { RemoteImage } from './media/RemoteImage';
export { FocusableView } from './scroll/FocusableView';
export { HandledFlashList } from './scroll/HandledFlashList';
export { HandledScrollView } from './scroll/HandledScrollView';
export {
  PaginatedContainer,
  type PaginatedContainerHandle,
  type PaginatedPageProps,
} from './scroll/PaginatedContainer';
export { CustomBottomSheet, type CustomBottomSheetHandle } from './sheet/CustomBottomSheet';
export { AnimatedText } from './text/AnimatedText';
export { type MarkupElement, MarkupText } from './text/MarkupText';
export { Text } from './text/Text';
export { TextPreset, TextPresetTypes } from './text/TextPreset';
