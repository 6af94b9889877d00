import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import {
  CellFrame,
  Column,
  Icon,
  IconCheckmark,
  IconChevronRight,
  IconDevices,
  IconSizes,
  PressableVibration,
  RegularHeader,
  Row,
  Spacer,
  Text,
} from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

const openWatch = createLink(Routes.AppleWatch);

/** The devices that the app works with. So far, that is only the watch. */
export function DevicesView() {
  const t = useText('devices');
  const isConnected = useSelector(selectors.appleWatch.isSetupCompleted);
  const state = t(isConnected ? 'connected' : 'acceptPermissionsForApple');
  return (
    <>
      <RegularHeader title={t('settings:devices')} />
      <CellFrame noOverflow style={styles.card}>
        <PressableVibration
          aria-label={`Apple Watch, ${state}`}
          onPress={openWatch}
          testID="button_appleWatch"
          style={styles.row}
        >
          <Icon icon={IconDevices} color="grey100" />
          <Spacer w={16} />
          <Column flex={1}>
            <Text>Apple Watch</Text>
            <Row alignCenter>
              {isConnected && <Icon icon={IconCheckmark} size={IconSizes.X16} />}
              {isConnected && <Spacer w={4} />}
              <Text type="label_M" colorKey="grey50" flex={1}>
                {state}
              </Text>
            </Row>
          </Column>
          <Icon icon={IconChevronRight} color="grey50" edge="right" />
        </PressableVibration>
      </CellFrame>
    </>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 16 },
});
