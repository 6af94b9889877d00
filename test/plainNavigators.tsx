import {
  createNavigatorFactory,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';

/*
 * The stacks and tabs of the app with all their rules, and without the phone's views that move screens about:
 * `vi.mock('@react-navigation/native-stack', () => import('…/plainNavigators'))`, and so the tabs.
 */

type Props = Parameters<typeof useNavigationBuilder>[1];

const PlainStack = (props: Props) => drawScreens(useNavigationBuilder(StackRouter, props));
const PlainTabs = (props: Props) => drawScreens(useNavigationBuilder(TabRouter, props));

/** How a screen moves stands on its element, where a test can read it. */
const drawScreens = ({
  state,
  descriptors,
  render,
}: Pick<ReturnType<typeof useNavigationBuilder>, 'state' | 'descriptors' | 'render'>) =>
  render(
    state.routes.map(({ key, name }) => (
      <div key={key} data-screen={name} data-options={JSON.stringify(descriptors[key]?.options)}>
        {descriptors[key]?.render()}
      </div>
    )),
  );

export const createNativeStackNavigator = createNavigatorFactory(PlainStack);
export const createBottomTabNavigator = createNavigatorFactory(PlainTabs);
