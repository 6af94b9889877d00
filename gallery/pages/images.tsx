import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { AppIcon, type ImageName, Picture } from '@/components/images';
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
      <View style={styles.pictures}>
        {names.map((name) => (
          <View key={name} style={[styles.picture, { width: widthOf(name) }]}>
            <Picture image={name} />
            <Text type="label_S" colorKey="grey75">
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Showcase>
  );
}

/** Large scenes take the page's width; a few small marks are made for one size alone. */
function widthOf(name: ImageName) {
  const { width } = imageCatalogue[name];
  if (width > 200) return 340;
  return Math.max(width, 96);
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 },
  picture: { gap: 4, padding: 4, borderRadius: 8, backgroundColor: theme.colors.nbackground },
});
