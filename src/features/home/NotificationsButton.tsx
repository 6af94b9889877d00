import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { Icon, IconNotification, PressableVibration } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { theme } from '@/theme/theme';

const openInbox = createLink(Routes.MessageCenter);

/** The bell in the header of a tab, with a dot while there are unread messages. */
export function NotificationsButton() {
  const unread = useSelector(selectors.messages.getUnreadMessageCount);
  const t = useText('tabs');
  if (!enabledFeatures.optimove) return null;
  return (
    <PressableVibration
      testID="button_goToMessages"
      aria-label={joinLabels(t('MessageCenterView'), unread > 0 ? String(unread) : undefined)}
      hitSlop={theme.hitSlop}
      onPress={openInbox}
    >
      <View>
        <Icon icon={IconNotification} color="grey100" />
        {unread > 0 && <View style={styles.dot} />}
      </View>
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.colors.red100,
  },
});
