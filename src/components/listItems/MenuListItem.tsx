import { memo } from 'react';
import { joinLabels } from './joinLabels';
import { ListItemBody, type ListItemBodyProps } from './ListItemBody';
import { ListItemFrame } from './ListItemFrame';
import { ListItemTrail, type ListItemTrailProps } from './ListItemTrail';

interface MenuListItemProps
  extends Omit<ListItemBodyProps, 'title' | 'subtitle'>,
    Omit<ListItemTrailProps, 'customTrail'> {
  title: string;
  disabled?: boolean;
  testID?: string;
}

/** A row that leads somewhere, or shows a value at its end. */
export const MenuListItem = memo(function MenuListItem({
  title,
  icon,
  iconColor,
  titleColor,
  trail,
  withChevron,
  chevronColor,
  onPress,
  disabled,
  testID,
}: MenuListItemProps) {
  return (
    <ListItemFrame label={joinLabels(title, trail)} onPress={onPress} disabled={disabled} testID={testID}>
      <ListItemBody title={title} icon={icon} iconColor={iconColor} titleColor={titleColor} />
      <ListItemTrail trail={trail} onPress={onPress} withChevron={withChevron} chevronColor={chevronColor} />
    </ListItemFrame>
  );
});
