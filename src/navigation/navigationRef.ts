import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The navigation container. The root navigator fills it. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
