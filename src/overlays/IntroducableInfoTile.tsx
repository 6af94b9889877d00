import type { StyleProp, ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { IntroducedKeys } from '@/constants/introducedKeys';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { InfoTileBody, type InfoTileContent } from './InfoTileBody';

interface IntroducableInfoTileProps {
  content?: InfoTileContent;
  /** Under this key, the app remembers that the person has closed the tile. */
  introducedKey: IntroducedKeys;
  style?: StyleProp<ViewStyle>;
  frameStyle?: StyleProp<ViewStyle>;
}

/** An explanation on a screen. It is shown until the person has closed it once. */
export function IntroducableInfoTile({ content, introducedKey, ...styles }: IntroducableInfoTileProps) {
  const dispatch = useDispatch();
  const isIntroduced = useSelector(selectors.ui.getIntroduced(introducedKey));
  if (!content || isIntroduced) return null;
  return (
    <InfoTileBody
      {...styles}
      content={content}
      onRemove={() => dispatch(actions.ui.setIntroduced(introducedKey, true))}
    />
  );
}
