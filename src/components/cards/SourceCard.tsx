import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacer } from '@/components/layout/Spacer';
import { LinkText } from '@/components/text/LinkText';
import { followLink, type LinkHandlers } from '@/components/text/links';
import { Text } from '@/components/text/Text';
import { getTextStyle } from '@/components/text/textStyle';
import { type TextName, useText } from '@/locales';
import { theme } from '@/theme/theme';

/** A source for something that the app claims, such as a study. */
export type SourceReference = {
  author?: string;
  publication?: string;
  /** A web address. */
  link: string;
} & (
  | { title: string; findingsKey?: undefined }
  | { title?: undefined; findingsKey: TextName<'knowledgeSources'> }
);

interface SourceCardProps extends LinkHandlers {
  entry: SourceReference;
}

export const SourceCard = memo(function SourceCard({ entry, onLink, onBrokenLink }: SourceCardProps) {
  const t = useText('knowledgeSources');
  const { author, link, publication } = entry;
  return (
    <View style={styles.row}>
      <View style={styles.bullet} />
      <View style={styles.texts}>
        <Text>{entry.title ?? t(entry.findingsKey)}</Text>
        <Spacer h={8} />
        <Text type="text_S">
          {author && `${author}\n`}
          <LinkText
            aria-label={link}
            address={link}
            testID="button_openLink"
            onPress={() => followLink(link, { onLink, onBrokenLink })}
            style={getTextStyle({ type: 'text_S', colorKey: 'primary75', underlined: true })}
          >
            {link}
          </LinkText>
          {publication && `\n${publication}`}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 24, paddingLeft: 8, paddingRight: 16 },
  bullet: { width: 5, height: 5, marginTop: 10, borderRadius: 5, backgroundColor: theme.colors.grey75 },
  texts: { flex: 1, marginLeft: 25 },
});
