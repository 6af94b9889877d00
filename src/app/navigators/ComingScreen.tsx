import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { type TextKey, useText } from '@/locales';
import { theme } from '@/theme/theme';

/** Holds the place of a screen that isn't built yet. */
export function ComingScreen({ title }: { title: TextKey }) {
  const t = useText();
  return (
    <View style={styles.screen}>
      <Text type="title_M" role="heading" aria-level={1}>
        {t(title)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: theme.headers.main, paddingHorizontal: 16 },
});
