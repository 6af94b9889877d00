import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  CellWrapper,
  Icon,
  IconStreak,
  MenuListItem,
  Row,
  SectionHeader,
  TDLSeparator,
  Text,
} from '@/components';
import { actions } from '@/core/actions';
import { useText } from '@/locales';
import { useInFront } from '@/navigation/useInFront';
import { formatFullDistanceToNow } from '@/utils/dateTexts';
import { useStreaksGame } from './useStreaksGame';

/** The prize draw for people who keep their streak. It is only shown while there is one. */
export function StreaksGameWidget() {
  const t = useText('streakGame');
  const dispatch = useDispatch();
  const [game] = useStreaksGame();
  // Draws the widget again when the person comes back, so that the time left is right.
  useInFront();
  if (!game) return null;
  const { points, end_date, prize, rules_url } = game;
  return (
    <View>
      <SectionHeader title={t('streaksGame')} />
      <CellWrapper>
        <Row alignCenter style={styles.streak}>
          <Icon icon={IconStreak} />
          <Text type="text_M_Em">{t('streaks:nRunStreak', { count: points })}</Text>
        </Row>
        <TDLSeparator mh={16} />
        <View style={styles.draw}>
          <Fact name={t('nextDrawIn')} value={formatFullDistanceToNow(end_date)} />
          {prize && <Fact name={t('chanceToWin')} value={prize} />}
        </View>
        {rules_url && (
          <>
            <TDLSeparator mh={16} />
            <MenuListItem
              title={t('learnMore')}
              titleColor="primary75"
              onPress={() => dispatch(actions.network.openBrowser(rules_url))}
              testID="button_learnMore"
            />
          </>
        )}
      </CellWrapper>
    </View>
  );
}

const Fact = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.fact}>
    <Text type="label_M" colorKey="grey75">
      {name}
    </Text>
    <Text type="text_M_Em">{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  streak: { gap: 16, padding: 16 },
  draw: { gap: 16, padding: 16 },
  fact: { gap: 4 },
});
