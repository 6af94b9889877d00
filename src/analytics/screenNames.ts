/** The part of the navigation's state that tells which screen is in front. */
export interface NavigationPosition {
  index?: number;
  routes: readonly { name: string; state?: NavigationPosition }[];
}

/** The name of the screen in front. Empty while there is none. */
export function findScreenName(position: NavigationPosition | undefined): string {
  const route = position?.routes[position.index ?? 0];
  return route?.state ? findScreenName(route.state) : (route?.name ?? '');
}

/** Turns "HRInfo" into "HR_INFO". */
export const toUpperSnakeCase = (name: string) =>
  (name.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []).join('_').toUpperCase();
