import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { ColoredIcon, Icon, type IconName, IconShare, IconSizes, Text } from '@/components';
import { iconCatalogue } from '@/components/icons/iconCatalogue';
import { type ColorKey, theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

const names = Object.keys(iconCatalogue) as IconName[];

export function IconsPage() {
  return (
    <Showcase title="Icons">
      <View style={styles.icons}>
        {names.map((name) => (
          <IconCard key={name} name={name} />
        ))}
      </View>
      <Specimen label="In a colour that the icon doesn't have: its place stays empty" inRow>
        <View testID="emptyPlace" style={styles.place}>
          <Icon icon={IconShare} color="red100" />
        </View>
      </Specimen>
      <Specimen label="A drawing in its own colours, and in colours of the theme" inRow>
        <ColoredIcon Icon={Dot} />
        <ColoredIcon Icon={Dot} fill="orange100" />
        <ColoredIcon Icon={Dot} fill="primary10" stroke="primary75" />
      </Specimen>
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

function Dot({ fill = 'lightgrey', stroke = 'grey' }) {
  return (
    <Svg width={24} height={24}>
      <Circle cx={12} cy={12} r={10} fill={fill} stroke={stroke} strokeWidth={2} />
    </Svg>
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
  place: { borderWidth: 1, borderColor: theme.colors.grey25 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 2 },
  ground: { padding: 2, borderRadius: 6 },
  darkGround: { backgroundColor: theme.colors.grey100 },
});
