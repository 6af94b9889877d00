import { ScrollView } from 'react-native';
import { Button, ButtonTypes, Text } from '@/components';

export function Contents({ families }: { families: string[] }) {
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8, alignItems: 'flex-start' }}>
      <Text type="title_M">Component kit</Text>
      {families.map((family) => (
        <Button
          key={family}
          label={family}
          type={ButtonTypes.FRAMELESS}
          onPress={() => {
            location.hash = `#/${family}`;
          }}
        />
      ))}
    </ScrollView>
  );
}
