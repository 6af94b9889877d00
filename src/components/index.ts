export { ArticleContent } from './articles/ArticleContent';
export { type ArticleLink, ArticlePreviewCard } from './articles/ArticlePreviewCard';
export { Badge, BadgeSizes } from './badge/Badge';
export { BadgeColors, BadgeTypes, getBadgeBackgroundColor } from './badge/badgeColors';
export { Action, ActionBarTypes } from './bars/Action';
export { ActionBar } from './bars/ActionBar';
export { FLOATING_BAR_ROOM, FloatingBar } from './bars/FloatingBar';
export { SEGMENT_BAR_HEIGHT, SegmentBar } from './bars/SegmentBar';
export { Button, ButtonSizes, ButtonTypes } from './buttons/Button';
export { IconButton, IconButtonSizes, IconButtonTypes } from './buttons/IconButton';
export { AnimatedPressableVibration, PressableVibration, TouchableVibration } from './buttons/pressables';
export { useNovelty } from './buttons/useNovelty';
export { DOUBLE_PRESS_MS, withVibration } from './buttons/withVibration';
export { HeartRateZoneCard } from './cards/HeartRateZoneCard';
export { HeartRateZonesExplainer } from './cards/HeartRateZonesExplainer';
export { MealStatusHeader } from './cards/MealStatusHeader';
export { MealStatusSelector } from './cards/MealStatusSelector';
export { MissingCard } from './cards/MissingCard';
export { SourceCard, type SourceReference } from './cards/SourceCard';
export { StateCard, type StateCardContent } from './cards/StateCard';
export { CellList } from './cells/CellList';
export { CellWrapper } from './cells/CellWrapper';
export { CollapsibleCell, CollapsibleCellTypes } from './cells/CollapsibleCell';
export { CheckBox } from './controls/CheckBox';
export { Radio } from './controls/Radio';
export { Toggle } from './controls/Toggle';
export { KeyboardAwareTDLFooter } from './footers/KeyboardAwareTDLFooter';
export { TDLFooter } from './footers/TDLFooter';
export { useBottomBar, useBottomBarHeight } from './footers/useBottomBar';
export { AnimatedHeaderBase } from './headers/AnimatedHeaderBase';
export {
  LARGE_HEADER_HEIGHT,
  REGULAR_HEADER_HEIGHT,
  SCALABLE_IMAGE_HEADER_HEIGHT,
} from './headers/heights';
export { LargeHeader } from './headers/LargeHeader';
export { RegularHeader } from './headers/RegularHeader';
export { ScalableImageHeader } from './headers/ScalableImageHeader';
export { ScalableImageHeaderOverlay } from './headers/ScalableImageHeaderOverlay';
export { SectionHeader } from './headers/SectionHeader';
export { WeekHeader } from './headers/WeekHeader';
export { WeekNavigationHeader } from './headers/WeekNavigationHeader';
export * from './icons';
export type { AssessmentRange } from './indicators/assessmentRanges';
export { CircularIndicator } from './indicators/CircularIndicator';
export { ColorBarIndicator } from './indicators/ColorBarIndicator';
export { FetchLoader } from './indicators/FetchLoader';
export { MilestoneProgressBar, type ProgressMilestone } from './indicators/MilestoneProgressBar';
export { MockProgressWithSteps } from './indicators/MockProgressWithSteps';
export { RoundedIndicator } from './indicators/RoundedIndicator';
export { Spinner, SpinnerSizes, SpinnerTypes } from './indicators/Spinner';
export { WorkoutCoundown } from './indicators/WorkoutCoundown';
export { InfoBox, InfoBoxTypes } from './infoBox/InfoBox';
export { SlidingSelector } from './inputs/SlidingSelector';
export { TDLInputContainer, TDLInputDisclaimerTypes } from './inputs/TDLInputContainer';
export { TDLTextArea } from './inputs/TDLTextArea';
export { TDLTextInput } from './inputs/TDLTextInput';
export { TextSelectInput } from './inputs/TextSelectInput';
export { AnimatedElevation } from './layout/AnimatedElevation';
export { CellFrame } from './layout/CellFrame';
export { Column } from './layout/Column';
export { ExpandingContainer } from './layout/ExpandingContainer';
export { type HomeTabHandle, HomeTabWrapper } from './layout/HomeTabWrapper';
export {
  BOTTOM_TAB_BAR_HEIGHT,
  BOTTOM_TAB_BAR_INSET,
  HOME_WRAPPER_SAFE_AREA,
} from './layout/homeHeights';
export { KeyboardRoom } from './layout/KeyboardRoom';
export { OldCellFrame } from './layout/OldCellFrame';
export { Row } from './layout/Row';
export { Separator } from './layout/Separator';
export { Spacer } from './layout/Spacer';
export { TDLSeparator } from './layout/TDLSeparator';
export { ControlListItem, ControlListItemTypes } from './listItems/ControlListItem';
export { ImageListItem } from './listItems/ImageListItem';
export { ListItemBody } from './listItems/ListItemBody';
export { MenuListItem } from './listItems/MenuListItem';
export { TaskListItem } from './listItems/TaskListItem';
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
export { AlertText } from './text/AlertText';
export { AnimatedText } from './text/AnimatedText';
export { MarkupText } from './text/MarkupText';
export { Text } from './text/Text';
export { TextPreset, TextPresetTypes } from './text/TextPreset';
