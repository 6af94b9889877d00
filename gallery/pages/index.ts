// One line a page: its name is its address, `#/buttons`.
export { ButtonsPage as buttons } from './buttons';
export { IndicatorsPage as indicators } from './indicators';
export { LayoutPage as layout } from './layout';
export { MediaPage as media, SheetPage as sheet } from './media';
export { PagesPage as pages, ScrollPage as scroll } from './scroll';
export { TextPage as text } from './text';
