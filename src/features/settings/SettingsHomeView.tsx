import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import {
  CellWrapper,
  HandledScrollView,
  InfoBox,
  InfoBoxTypes,
  MenuListItem,
  RegularHeader,
  SectionHeader,
  Spacer,
} from '@/components';
import { config } from '@/config/config';
import { useText } from '@/locales';
import { navigate } from '@/navigation/navigationService';
import { theme } from '@/theme/theme';
import { ProfileWidget } from './ProfileWidget';
import {
  type SettingsRow,
  useAccountSettings,
  useHelpCenterSettings,
  useSupportSettings,
} from './useSettingsRows';

/** All settings, and the ways to get help. */
export function SettingsHomeView() {
  const t = useText('settings');
  const scrollValue = useSharedValue(0);
  return (
    <>
      <RegularHeader title={t('settings')} scrollValue={scrollValue} />
      <HandledScrollView scrollValue={scrollValue}>
        <SectionHeader title={t('account')} />
        <ProfileWidget />
        <Spacer h={16} />
        <SettingsRows rows={useAccountSettings()} />
        <SectionHeader title={t('help')} />
        {enabledFeatures.bugReporting && (
          <View style={styles.note}>
            <InfoBox type={InfoBoxTypes.INFO} title={t('reportBug')} body={t('takeScreenshot')} />
          </View>
        )}
        <SettingsRows rows={useSupportSettings()} />
        <Spacer h={16} />
        <SettingsRows rows={useHelpCenterSettings()} />
        <SectionHeader title={t('appDetails')} />
        <CellWrapper>
          <MenuListItem title={t('appVersion').trim()} trail={config.APP_VERSION} />
        </CellWrapper>
        <Spacer h={theme.footer} />
      </HandledScrollView>
    </>
  );
}

function SettingsRows({ rows }: { rows: SettingsRow[] }) {
  const t = useText('settings');
  const dispatch = useDispatch();
  const follow = ({ route, action, event }: SettingsRow) => {
    if (route) navigate(route);
    if (action) dispatch(action);
    if (event) Analytics.maybeLogCustomEvent(event);
  };
  return (
    <CellWrapper
      data={rows}
      keyExtractor={({ label }) => label}
      renderCell={(row) => (
        <MenuListItem
          icon={row.icon}
          iconColor="grey100"
          title={t(row.label)}
          onPress={() => follow(row)}
          testID={`button_goTo_${row.label}`}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  note: { marginHorizontal: 16, marginBottom: 16 },
});
