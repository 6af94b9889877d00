import {
  createNavigatorFactory,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';

/*
 * The stacks and tabs of the app, for tests. They follow the real rules, but their screens are plain elements that
 * don't move. `vi.mock('@react-navigation/native-stack', () => import('…/plainNavigators'))` puts them in place, and
 * the same line with '@react-navigation/bottom-tabs' does so for the tabs.
 */

type Props = Parameters<typeof useNavigationBuilder>[1];

const PlainStack = (props: Props) => drawScreens(useNavigationBuilder(StackRouter, props));
const PlainTabs = (props: Props) => drawScreens(useNavigationBuilder(TabRouter, props));

/** The options of each screen, such as its animation, are in `data-options`, where a test can read them. */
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
