import { Column, Icon, IconGPSOff, IconSizes, Text } from '@/components';
import { useText } from '@/locales';

/** Stands where a run on a treadmill has no map. */
export function IndoorMapDisclaimer({ isSmall = false }: { isSmall?: boolean }) {
  const t = useText('freeRun');
  return (
    <Column alignCenter style={{ gap: isSmall ? 4 : 16 }}>
      <Icon icon={IconGPSOff} size={isSmall ? IconSizes.X24 : IconSizes.X48} color="grey100" />
      <Text type="text_M_Em" center>
        {t('mapDisabled')}
      </Text>
    </Column>
  );
}
