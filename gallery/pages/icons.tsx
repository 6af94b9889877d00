import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon, type IconName, IconSizes } from '@/components/icons';
import { iconCatalogue } from '@/components/icons/iconCatalogue';
import { type ColorKey, theme } from '@/theme/theme';

const names = Object.keys(iconCatalogue) as IconName[];

export default function IconsPage() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {names.map((name) => (
        <IconCard key={name} name={name} />
      ))}
    </ScrollView>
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
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

/** Pale icons are made for dark and coloured surfaces. */
function Ground({ color, children }: { color: ColorKey; children: React.ReactNode }) {
  const pale = color === 'grey0' || color === 'grey5';
  return <View style={[styles.ground, pale && styles.darkGround]}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', padding: 12, gap: 8 },
  card: {
    width: 172,
    padding: 8,
    gap: 6,
    borderRadius: 12,
    backgroundColor: theme.colors.foreground,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 2 },
  ground: { padding: 2, borderRadius: 6 },
  darkGround: { backgroundColor: theme.colors.grey100 },
  name: { ...theme.text.label_S, color: theme.colors.grey75 },
});
