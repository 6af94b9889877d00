import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button, HandledScrollView, Text } from '@/components';
import { AppUpdateHero, Picture } from '@/components/images';
import { config } from '@/config/config';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { isIOS, isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { AlertReach } from './AlertReach';
import { ModalLayer } from './ModalLayer';

/**
 * Covers the app when an update is required. There is no way past it, but it doesn't appear during a run or its
 * summary.
 */
export function AppUpdateModal() {
  const isNeeded = useSelector(selectors.app.getNeedToUpdate);
  const isHeldBack = useSelector(selectors.run.getSuspendInterruptions);
  return isNeeded && !isHeldBack && <UpdatePage />;
}

function UpdatePage() {
  const t = useText('update');
  const dispatch = useDispatch();
  const underAlert = useContext(AlertReach);
  const openStore = () =>
    dispatch(actions.network.linkUrl(isIOS ? config.APP_STORE_LINK : config.PLAY_STORE_LINK));
  return (
    <View style={StyleSheet.absoluteFill}>
      <ModalLayer label={t('updateRequired')}>
        <View style={[styles.page, { paddingBottom: Math.max(50, underAlert) }]}>
          <HandledScrollView style={styles.notice} contentContainerStyle={styles.noticeContent}>
            <Picture image={AppUpdateHero} style={styles.picture} />
            <Text type="title_L" center role="heading" aria-level={1}>
              {t('updateRequired')}
            </Text>
            <Text colorKey="grey75" center style={styles.body}>
              {t('weReleasedANewVersion')}
            </Text>
          </HandledScrollView>
          <View style={styles.button}>
            <Button label={t('updateTarvo')} onPress={openStore} testID="button_updateTarvo" />
          </View>
        </View>
      </ModalLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, backgroundColor: theme.colors.background },
  notice: { flex: 1 },
  noticeContent: { paddingTop: isSmallHeight ? 32 : 155, paddingBottom: 16 },
  picture: { width: 250, alignSelf: 'center', marginBottom: 24 },
  body: { marginTop: 8 },
  button: { paddingHorizontal: 8 },
});
