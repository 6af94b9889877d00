// One line a page: its name is its address, `#/buttons`.

export { ArticlesPage as articles } from './articles';
export { BarsPage as bars } from './bars';
export { ButtonsPage as buttons } from './buttons';
export { CellsPage as cells } from './cells';
export { ControlsPage as controls } from './controls';
export { CountInPage as countIn } from './countIn';
export {
  HeadersPage as headers,
  ImageHeaderPage as imageHeader,
  LargeHeaderPage as largeHeader,
  MapHeaderPage as mapHeader,
} from './headers';
export { HeartRatePage as heartRate } from './heartRate';
export { IconsPage as icons } from './icons';
export { ImagesPage as images } from './images';
export { IndicatorsPage as indicators } from './indicators';
export { InputsPage as inputs } from './inputs';
export { LayoutPage as layout } from './layout';
export { LongListPage as longList } from './longList';
export { MapsPage as maps } from './maps';
export { MediaPage as media, SheetPage as sheet } from './media';
export { NoticesPage as notices } from './notices';
export { OverlaysPage as overlays } from './overlays';
export { CalculatingPage as calculating, ProgressPage as progress } from './progress';
export { RestrictionsPage as restrictions } from './restrictions';
export { SampleScreenPage as sampleScreen } from './sampleScreen';
export { PagesPage as pages, ScrollPage as scroll } from './scroll';
export { SplashPage as splash } from './splash';
export { TextPage as text } from './text';
export { TrophiesPage as trophies } from './trophies';
export { WheelPage as wheel } from './wheel';
export { WorkoutLockPage as workoutLock } from './workoutLock';
export { WorkoutPlayerPage as workoutPlayer } from './workoutPlayer';
