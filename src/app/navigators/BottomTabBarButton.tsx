import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components';
import { tabRole } from '@/components/controls/roles';
import { useText } from '@/locales';
import { mapTabToIcon, type TabRoute } from '@/navigation/tabRoutes';
import { theme } from '@/theme/theme';

interface BottomTabBarButtonProps {
  route: TabRoute;
  routeKey: string;
  isFocused: boolean;
  onPress: (route: TabRoute, routeKey: string, isFocused: boolean) => void;
  onLongPress: (routeKey: string) => void;
  badgeCount?: number;
  testID?: string;
}

export const BottomTabBarButton = memo(function BottomTabBarButton({
  route,
  routeKey,
  isFocused,
  onPress,
  onLongPress,
  badgeCount = 0,
  testID,
}: BottomTabBarButtonProps) {
  const t = useText('tabs');
  const label = t(route);
  return (
    <Pressable
      testID={testID}
      role={tabRole}
      aria-selected={isFocused}
      aria-label={badgeCount ? `${label}, ${badgeCount}` : label}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={() => onPress(route, routeKey, isFocused)}
      onLongPress={() => onLongPress(routeKey)}
    >
      <View>
        <Icon icon={mapTabToIcon[route]} color={isFocused ? 'primary75' : 'grey50'} />
        {badgeCount !== 0 && <Badge count={badgeCount} />}
      </View>
      <Text type="label_S_Em" colorKey={isFocused ? 'primary100' : 'grey50'} numberOfLines={1}>
        {label}
      </Text>
    </Pressable>
  );
});

function Badge({ count }: { count: number }) {
  const text = String(count);
  return (
    <View style={styles.badge}>
      <Text type="label_S_Em" colorKey="grey0" style={{ fontSize: text.length > 1 ? 8 : 10 }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -10,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.red100,
  },
});
