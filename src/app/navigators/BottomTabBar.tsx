import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { TDLFooter } from '@/components';
import { BOTTOM_TAB_BAR_HEIGHT, BOTTOM_TAB_BAR_INSET } from '@/components/layout/homeHeights';
import { actions } from '@/core/actions';
import type { TabRoute } from '@/navigation/tabRoutes';
import { BottomTabBarButton } from './BottomTabBarButton';

interface Props extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  badges: { readonly [tab in TabRoute]?: number };
}

export const BottomTabBar = memo(function BottomTabBar({ state, navigation, badges }: Props) {
  const dispatch = useDispatch();
  const handlePress = useCallback(
    (route: TabRoute, target: string, isFocused: boolean) => {
      const event = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
      if (isFocused || event.defaultPrevented) return;
      navigation.dispatch({ ...CommonActions.navigate(route), target: state.key });
      dispatch(actions.app.refreshHome([route]));
    },
    [navigation, state.key, dispatch],
  );
  const handleLongPress = useCallback(
    (target: string) => void navigation.emit({ type: 'tabLongPress', target }),
    [navigation],
  );

  return (
    <TDLFooter style={styles.bar}>
      <StatusBar animated barStyle="dark-content" />
      <View role="tablist" style={styles.tabs}>
        {state.routes.map(({ key, name }, index) => (
          <BottomTabBarButton
            key={key}
            testID={`button_bottomTab_${name}`}
            route={name as TabRoute}
            routeKey={key}
            isFocused={index === state.index}
            badgeCount={badges[name as TabRoute]}
            onPress={handlePress}
            onLongPress={handleLongPress}
          />
        ))}
      </View>
    </TDLFooter>
  );
});

const styles = StyleSheet.create({
  bar: { height: BOTTOM_TAB_BAR_HEIGHT, padding: 0, paddingBottom: BOTTOM_TAB_BAR_INSET },
  tabs: { flex: 1, flexDirection: 'row' },
});
