import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '@/components/media/RemoteImage';
import type { TarvoPhoto } from '@/utils/getTarvoPhoto';
import { joinLabels } from './joinLabels';
import { ListItemBody } from './ListItemBody';
import { ListItemFrame } from './ListItemFrame';
import { ListItemTrail } from './ListItemTrail';

interface ImageListItemProps {
  title: string;
  subtitle?: string;
  source?: TarvoPhoto | null;
  /** Drawn in place of `source`. */
  customImage?: ReactNode;
  isRound?: boolean;
  customTrail?: ReactNode;
  /** What `customTrail` tells, for people who don't see it. */
  trailLabel?: string;
  withTrail?: boolean;
  onPress?: () => void;
  testID?: string;
}

/** A row led by a picture. */
export const ImageListItem = memo(function ImageListItem({
  title,
  subtitle,
  source,
  customImage,
  isRound = false,
  customTrail,
  trailLabel,
  withTrail = true,
  onPress,
  testID,
}: ImageListItemProps) {
  return (
    <ListItemFrame label={joinLabels(title, subtitle, trailLabel)} onPress={onPress} testID={testID}>
      {(source || customImage) && (
        <View style={styles.picture}>
          {customImage || <RemoteImage source={source} style={[styles.photo, isRound && styles.round]} />}
        </View>
      )}
      <ListItemBody title={title} subtitle={subtitle} />
      {withTrail && <ListItemTrail onPress={onPress} customTrail={customTrail} />}
    </ListItemFrame>
  );
});

const styles = StyleSheet.create({
  picture: { width: 48, height: 48, marginRight: 16, alignItems: 'center' },
  photo: { width: 48, height: 48, borderRadius: 4 },
  round: { borderRadius: 96 },
});
