import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { type ComponentType, memo } from 'react';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { ENV, Environments } from '@/config/config';
import { isStack, type RouteRow, Routes, routesIn, type Stacks } from '@/navigation/routes';
import { screenOptions, verticalScreenOptions } from '@/navigation/screenOptions';
import { useDynamicGestures } from '@/navigation/useDynamicGestures';
import { type Entrance, useStackAnimation } from '@/navigation/useStackAnimation';
import { isIOS } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/**
 * Screens that this build doesn't have: the inbox without its service, and the developer panel outside of test builds.
 */
const missing = new Set<Routes>([
  ...(enabledFeatures.optimove ? [] : [Routes.MessageCenter]),
  ...(ENV === Environments.STAGING ? [] : [Routes.DevPanel]),
]);

interface StackNavigatorProps {
  stack: Stacks;
  /** How the stack slides in when it is opened at these screens, if that isn't what the table of routes says. */
  entrances?: readonly Entrance[];
  /** Stacks inside this one that need a component of their own. */
  stacks?: { readonly [Stack in Stacks]?: ComponentType };
}

/** A stack with the screens that it has in the table of routes. */
export const StackNavigator = memo(function StackNavigator({
  stack,
  entrances = [],
  stacks = {},
}: StackNavigatorProps) {
  const rows = routesIn(stack).filter(({ name }) => !missing.has(name));
  useStackAnimation([...entrances, ...rows.filter(({ rises }) => rises === true).map(toEntrance)]);
  return (
    <Stack.Navigator screenOptions={screenOptions}>
      {rows.map((row) => (
        <Stack.Screen
          key={row.name}
          name={row.name}
          component={isStack(row.name) ? (stacks[row.name] ?? getStack(row)) : screens[row.name]}
          options={(place) => optionsOf(row, isInFront(place))}
        />
      ))}
    </Stack.Navigator>
  );
});

/** The same for a stack that can be swiped away as a whole, unless one of its screens forbids it. */
export function LockableStackNavigator(props: StackNavigatorProps) {
  useDynamicGestures();
  return <StackNavigator {...props} />;
}

/** Each stack keeps its component. With a new one at each drawing, all its screens would be opened again. */
const plainStacks = new Map<string, ComponentType>();

function getStack({ name, hasLock }: RouteRow): ComponentType {
  const Navigator = hasLock ? LockableStackNavigator : StackNavigator;
  const known = plainStacks.get(name) ?? (() => isStack(name) && <Navigator stack={name} />);
  plainStacks.set(name, known);
  return known;
}

const toEntrance = ({ name }: RouteRow): Entrance => ({ screen: name, animation: 'slide_from_bottom' });

const isInFront = ({ navigation, route }: NativeStackScreenProps<ParamListBase>) =>
  navigation.getState().routes.at(-1)?.key === route.key;

/** In a browser, the keyboard would reach the controls beneath a transparent screen. Phones ignore `visibility`. */
const beneath = { visibility: 'hidden' } as const;

const optionsOf = ({ rises, stays, isClear }: RouteRow, isSeen: boolean): NativeStackNavigationOptions => ({
  ...(rises && verticalScreenOptions),
  ...(stays && { gestureEnabled: false }),
  // An iPhone would lay a transparent screen over everything, dialogs and alerts included.
  ...(isClear && !isIOS && { presentation: 'transparentModal' }),
  contentStyle: {
    backgroundColor: theme.colors[isClear ? 'backgroundTransparent' : 'nbackground'],
    ...(!isSeen && beneath),
  },
});
