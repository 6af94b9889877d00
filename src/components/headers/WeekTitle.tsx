import { Spacer } from '@/components/layout/Spacer';
import { Text } from '@/components/text/Text';

interface WeekTitleProps {
  label: string;
  /** The days that the week covers. */
  sublabel: string;
  center?: boolean;
}

export function WeekTitle({ label, sublabel, center }: WeekTitleProps) {
  return (
    <>
      <Text type="text_L_Em" center={center} role="heading" aria-level={2}>
        {label}
      </Text>
      <Spacer h={4} />
      <Text type="text_S" colorKey="grey75" center={center}>
        {sublabel}
      </Text>
    </>
  );
}
