import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { BOTTOM_TAB_BAR_HEIGHT, KeyboardRoom, LargeHeader } from '@/components';
import { Conversation } from '@/features/coach/chat/Conversation';
import { useText } from '@/locales';

/** The Coach tab. */
export function CoachView() {
  const t = useText('tabs');
  const scrollValue = useSharedValue(0);
  return (
    <KeyboardRoom offset={-BOTTOM_TAB_BAR_HEIGHT} style={styles.screen}>
      <LargeHeader title={t('CoachTab')} scrollValue={scrollValue} />
      <Conversation scrollValue={scrollValue} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
