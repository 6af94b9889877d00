import {
  createNavigatorFactory,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { Fragment } from 'react';

/*
 * The stacks and tabs of the app with all their rules, and without the phone's views that move screens about:
 * `vi.mock('@react-navigation/native-stack', () => import('…/plainNavigators'))`, and so the tabs.
 */

type Props = Parameters<typeof useNavigationBuilder>[1];

const PlainStack = (props: Props) => drawScreens(useNavigationBuilder(StackRouter, props));
const PlainTabs = (props: Props) => drawScreens(useNavigationBuilder(TabRouter, props));

const drawScreens = ({
  state,
  descriptors,
  render,
}: Pick<ReturnType<typeof useNavigationBuilder>, 'state' | 'descriptors' | 'render'>) =>
  render(state.routes.map(({ key }) => <Fragment key={key}>{descriptors[key]?.render()}</Fragment>));

export const createNativeStackNavigator = createNavigatorFactory(PlainStack);
export const createBottomTabNavigator = createNavigatorFactory(PlainTabs);
