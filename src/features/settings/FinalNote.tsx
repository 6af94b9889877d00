import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { Picture } from '@/components/images';
import type { ImageName } from '@/components/images/imageCatalogue';
import { isSmallHeight } from '@/theme/screen';

interface FinalNoteProps {
  image: ImageName;
  title: string;
  text: string;
}

/** The last page of a flow. It says what has been done. */
export const FinalNote = ({ image, title, text }: FinalNoteProps) => (
  <View style={styles.page}>
    <Picture image={image} style={isSmallHeight ? styles.smallPicture : styles.picture} />
    <Text type="title_M" center role="heading" aria-level={1}>
      {title}
    </Text>
    <Text colorKey="grey75" center>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16, padding: 24 },
  picture: { width: 280, marginVertical: 24 },
  smallPicture: { width: 200, marginVertical: 8 },
});
