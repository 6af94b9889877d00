export { ColoredIcon } from './ColoredIcon';
export { Icon } from './Icon';
export type { IconName, IconName as IconSet } from './iconCatalogue';
export * from './iconNames';
export { IconSizes } from './iconSizes';
