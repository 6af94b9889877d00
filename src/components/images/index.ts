export { AppleHealthIcon } from '../icons';
export { AppIcon } from './AppIcon';
export type { ImageName } from './imageCatalogue';
export * from './imageNames';
export { Picture } from './Picture';
