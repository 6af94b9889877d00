import { useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  ButtonSizes,
  CircularIndicator,
  FetchLoader,
  RoundedIndicator,
  Spinner,
  SpinnerSizes,
  SpinnerTypes,
  Text,
} from '@/components';
import { theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

export function IndicatorsPage() {
  const [speed, setSpeed] = useState(0.8);
  return (
    <Showcase title="Indicators">
      {Object.entries(SpinnerTypes).map(([name, type]) => (
        <Specimen key={name} label={`Spinner ${name}`}>
          <View
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              gap: 16,
              padding: 16,
              borderRadius: 12,
              backgroundColor: theme.colors[type === SpinnerTypes.WHITE ? 'grey100' : 'grey5'],
            }}
          >
            {Object.values(SpinnerSizes).map((size) => (
              <Spinner key={size} type={type} size={size} />
            ))}
          </View>
        </Specimen>
      ))}
      <Specimen label="Loading bar, then its room while it doesn't show">
        <View style={{ marginHorizontal: -16 }}>
          <FetchLoader />
          <FetchLoader showing={false} />
        </View>
      </Specimen>
      <Specimen label="Gauge: too slow, on target, changing" inRow>
        <CircularIndicator size={170} progress={-0.3} />
        <CircularIndicator size={170} progress={0.5} />
        <CircularIndicator size={170} progress={speed} />
        <Button label="Change speed" size={ButtonSizes.SMALL} onPress={() => setSpeed(1 - speed)} />
      </Specimen>
      <Specimen label="Pill" inRow>
        {[0, 0.25, 0.5, 0.75, 1.25].map((share) => (
          <RoundedIndicator key={share} percentage={share}>
            <Text type="text_S_Em">{share * 4}</Text>
            <Text type="label_S" colorKey="grey75">
              /4 weeks
            </Text>
          </RoundedIndicator>
        ))}
        <RoundedIndicator percentage={0.5}>
          <Text type="text_S_Em">2</Text>
        </RoundedIndicator>
      </Specimen>
    </Showcase>
  );
}
