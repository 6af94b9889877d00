import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName, IconSizes, Text } from '@/components';
import { iconCatalogue } from '@/components/icons/iconCatalogue';
import { type ColorKey, theme } from '@/theme/theme';
import { Showcase } from '../Showcase';

const names = Object.keys(iconCatalogue) as IconName[];

export function IconsPage() {
  return (
    <Showcase title="Icons">
      <View style={styles.icons}>
        {names.map((name) => (
          <IconCard key={name} name={name} />
        ))}
      </View>
    </Showcase>
  );
}

function IconCard({ name }: { name: IconName }) {
  const { colors } = iconCatalogue[name];
  const [firstColor = 'primary75'] = colors.includes('grey100') ? ['grey100' as const] : colors;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {[IconSizes.X48, IconSizes.X24, IconSizes.X16, IconSizes.X12].map((size) => (
          <Ground key={size} color={firstColor}>
            <Icon icon={name} color={firstColor} size={size} />
          </Ground>
        ))}
      </View>
      <View style={styles.row}>
        {colors.map((color) => (
          <Ground key={color} color={color}>
            <Icon icon={name} color={color} />
          </Ground>
        ))}
      </View>
      <Text type="label_S" colorKey="grey75">
        {name}
      </Text>
    </View>
  );
}

/** Pale icons are made for dark and coloured surfaces. */
function Ground({ color, children }: { color: ColorKey; children: ReactNode }) {
  const pale = color === 'grey0' || color === 'grey5';
  return <View style={[styles.ground, pale && styles.darkGround]}>{children}</View>;
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: {
    width: 168,
    padding: 8,
    gap: 6,
    borderRadius: 12,
    backgroundColor: theme.colors.nbackground,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 2 },
  ground: { padding: 2, borderRadius: 6 },
  darkGround: { backgroundColor: theme.colors.grey100 },
});
