import { memo } from 'react';
import { Icon, type IconSet } from '@/components/icons';
import { Column } from '@/components/layout/Column';
import { Row } from '@/components/layout/Row';
import { Spacer } from '@/components/layout/Spacer';
import { Text } from '@/components/text/Text';
import type { ColorKey } from '@/theme/theme';

export interface ListItemBodyProps {
  title?: string;
  subtitle?: string;
  icon?: IconSet;
  iconColor?: ColorKey;
  titleColor?: ColorKey;
}

/** The start of a row: an icon, a title and a line under it. */
export const ListItemBody = memo(function ListItemBody({
  title,
  subtitle,
  icon,
  iconColor,
  titleColor = 'grey100',
}: ListItemBodyProps) {
  return (
    <Row flex={1} alignCenter>
      {icon && (
        <>
          <Icon icon={icon} color={iconColor} />
          <Spacer w={16} />
        </>
      )}
      <Column flex={1}>
        {title && <Text colorKey={titleColor}>{title}</Text>}
        {subtitle && (
          <Text type="label_M" colorKey="grey50">
            {subtitle}
          </Text>
        )}
      </Column>
    </Row>
  );
});
