import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, IconCheckmark, IconInfo, type IconSet, IconSizes, IconWarning } from '@/components/icons';
import { Text } from '@/components/text/Text';
import { useText } from '@/locales';
import { type ColorKey, theme } from '@/theme/theme';

/** Each value is also the key of the type's own title among the "common" texts. */
export const InfoBoxTypes = {
  INFO: 'info',
  SUCCESS: 'success',
  WARNING: 'warning',
  ATTENTION: 'attention',
} as const;
export type InfoBoxTypes = (typeof InfoBoxTypes)[keyof typeof InfoBoxTypes];

interface InfoBoxProps {
  type: InfoBoxTypes;
  /** Replaces the type's own title, also if it is an empty text. */
  title?: string | null;
  body?: string | null;
}

/** A note that stands out from the page. */
export const InfoBox = memo(function InfoBox({ type, title, body }: InfoBoxProps) {
  const t = useText();
  const { strip, icon, text } = looks[type];
  return (
    <View style={styles.box}>
      <View style={[styles.strip, { backgroundColor: theme.colors[strip] }]}>
        <Icon icon={icon} color={text} size={IconSizes.X16} />
        <Text type="label_M_Em" colorKey={text} uppercase style={styles.title}>
          {title ?? t(type)}
        </Text>
      </View>
      <View style={styles.body}>
        {body && (
          <Text type="text_S" colorKey="grey75">
            {body}
          </Text>
        )}
      </View>
    </View>
  );
});

interface Look {
  strip: ColorKey;
  icon: IconSet;
  text: ColorKey;
}

const looks: Record<InfoBoxTypes, Look> = {
  [InfoBoxTypes.INFO]: { strip: 'blue100', icon: IconInfo, text: 'grey0' },
  [InfoBoxTypes.SUCCESS]: { strip: 'primary75', icon: IconCheckmark, text: 'grey0' },
  [InfoBoxTypes.WARNING]: { strip: 'red100', icon: IconWarning, text: 'grey0' },
  [InfoBoxTypes.ATTENTION]: { strip: 'orange100', icon: IconWarning, text: 'grey100' },
};

const styles = StyleSheet.create({
  box: { borderRadius: 12, overflow: 'hidden', backgroundColor: theme.colors.background },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  title: { flexShrink: 1, minWidth: 0 },
  body: { padding: 16 },
});
