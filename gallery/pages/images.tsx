import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { AppIcon, FIVE_K_PLAN_IMAGE, type ImageName, Picture } from '@/components/images';
import { imageCatalogue } from '@/components/images/imageCatalogue';
import { theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

const names = Object.keys(imageCatalogue) as ImageName[];

export function ImagesPage() {
  return (
    <Showcase title="Pictures">
      <Specimen label="App icon" inRow>
        <AppIcon size={90} />
        <AppIcon size={48} />
      </Specimen>
      <Specimen label="Told to a screen reader, and cropped to a given box">
        <Picture
          image={FIVE_K_PLAN_IMAGE}
          label="A woman runs through a park"
          fit="cover"
          style={styles.banner}
        />
      </Specimen>
      <View style={styles.pictures}>
        {names.map((name) => (
          <View key={name} style={[styles.picture, { width: widthOf(name) }]}>
            <Picture image={name} testID={name} />
            <Text type="label_S" colorKey="grey75">
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Showcase>
  );
}

/** Wide pictures get the width of a phone. Upright ones are smaller, so that two stand side by side. */
function widthOf(name: ImageName) {
  const { width, height } = imageCatalogue[name];
  if (width <= 200) return Math.max(width, 96);
  return width / height > 1.1 ? 340 : 160;
}

const styles = StyleSheet.create({
  banner: { width: '100%', height: 120, borderRadius: 12 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
  picture: { gap: 4, padding: 4, borderRadius: 8, backgroundColor: theme.colors.nbackground },
});
