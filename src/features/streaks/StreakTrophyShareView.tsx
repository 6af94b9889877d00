import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  CellWrapper,
  HandledScrollView,
  IconClose,
  MenuListItem,
  REGULAR_HEADER_HEIGHT,
  RegularHeader,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { useText } from '@/locales';
import type { Routes } from '@/navigation/routes';
import { useParams } from '@/navigation/useParams';
import { height, width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getStreakShareOptions, type ShareOption } from './getStreakShareOptions';
import { CapturableTrophy } from './trophies/CapturableTrophy';

/** Offers the picture of a trophy to others. Each row opens the system's own choice of apps. */
export function StreakTrophyShareView() {
  const t = useText('streaks');
  const { trophyType = '', goal } = useParams<typeof Routes.StreakTrophyShare>();
  const [isSharing, setIsSharing] = useState(false);
  const share = ({ id }: ShareOption) => {
    if (isSharing) return;
    setIsSharing(true);
    Analytics.maybeLogCustomEvent(AnalyticsEvents.MEDAL_SHARE, { shared_to: id, runs: goal, trophyType });
  };
  return (
    <View style={styles.screen}>
      <RegularHeader
        title={t('share')}
        withBackIcon={false}
        rightIcon={IconClose}
        rightName={t('common:close')}
        isLoading={isSharing}
      />
      <HandledScrollView>
        <View style={styles.content}>
          <View style={styles.picture}>
            <CapturableTrophy
              type={trophyType}
              goal={goal}
              shownSide={width / 2}
              isSharing={isSharing}
              onShared={() => setIsSharing(false)}
            />
          </View>
          <TextPreset
            type={TextPresetTypes.SPOTLIGHT_PRIMARY}
            title={t('beProundShare')}
            body={t('letYourFriendsAndFamily')}
          />
          <CellWrapper
            useNewCellFrame
            data={getStreakShareOptions()}
            keyExtractor={({ id }) => id}
            renderCell={(option) => (
              <MenuListItem
                title={option.title}
                icon={option.icon}
                iconColor="grey100"
                onPress={() => share(option)}
                testID={`button_share_${option.id}`}
              />
            )}
          />
        </View>
      </HandledScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  content: {
    minHeight: height - REGULAR_HEADER_HEIGHT,
    justifyContent: 'center',
    gap: 32,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: theme.footer,
  },
  picture: { alignSelf: 'center', borderRadius: 16, overflow: 'hidden' },
});
