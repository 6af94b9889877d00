import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Badge,
  BadgeColors,
  IconButton,
  IconButtonSizes,
  IconButtonTypes,
  IconLock,
  Text,
} from '@/components';
import { useText } from '@/locales';
import { ModalLayer } from '@/overlays/ModalLayer';
import { vibrate } from '@/platform/haptics';
import { theme } from '@/theme/theme';

interface LockedViewProps {
  /** Ready to appear. */
  isArmed: boolean;
  /** The screen has gone off, or something of the system lies over the app. */
  isAway: boolean;
  /** The height of the figures at the top, which stay readable. */
  displaySize: number;
}

/** Appears over a running workout when the phone is put away, takes all touches, and goes when its button is held. */
export function LockedView({ isArmed, isAway, displaySize }: LockedViewProps) {
  const t = useText('freeRun');
  const [isLocked, setIsLocked] = useState(false);
  if (isArmed && isAway && !isLocked) setIsLocked(true);

  const unlock = () => {
    vibrate('notificationSuccess');
    setIsLocked(false);
  };
  if (!isLocked) return null;
  return (
    <View style={styles.layer}>
      <ModalLayer label={t('screenLocked')}>
        <View style={[styles.panel, { top: displaySize }]}>
          <Badge uppercase color={BadgeColors.BLACK} label={t('screenLocked')} />
          <IconButton
            label={t('holdToUnlock')}
            icon={IconLock}
            type={IconButtonTypes.PRIMARY}
            size={IconButtonSizes.X72}
            onLongPress={unlock}
            testID="button_unlock"
          />
          <Text center>{t('holdToUnlock')}</Text>
        </View>
      </ModalLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 3 },
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: theme.footerSmall,
    backgroundColor: `${theme.colors.foreground}DD`,
  },
});
