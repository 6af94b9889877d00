import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import {
  AnimatedText,
  Button,
  ButtonSizes,
  ButtonTypes,
  FocusableView,
  HandledFlashList,
  HandledScrollView,
  PaginatedContainer,
  type PaginatedContainerHandle,
  type PaginatedPageProps,
  Row,
  Separator,
  Text,
} from '@/components';
import { theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

export function ScrollPage() {
  const offset = useSharedValue(0);
  const listOffset = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: 1 - offset.value / 100 }));
  const listFading = useAnimatedStyle(() => ({ opacity: 1 - listOffset.value / 100 }));
  const scrolls = 'Fades while it scrolls';
  return (
    <Showcase title="Scrolling">
      <Specimen label="What fits stays still, one point more scrolls">
        {[99, 100].map((height) => (
          <View key={height} style={[frame, { height: 100 + 2 }]} testID={`box${height}`}>
            <HandledScrollView contentContainerStyle={{ paddingBottom: 1 }}>
              <View style={{ height, padding: 16, backgroundColor: theme.colors.primary10 }}>
                <Text>{height + 1} of 100 points</Text>
              </View>
            </HandledScrollView>
          </View>
        ))}
      </Specimen>
      <Specimen label="Offset of a scroll view and of a list with 1,000 rows">
        <AnimatedText style={fading} testID="viewFading">
          {scrolls}
        </AnimatedText>
        <View style={[frame, { height: 120 }]} testID="view">
          <HandledScrollView scrollValue={offset} contentContainerStyle={{ padding: 16 }}>
            {Array.from({ length: 20 }, (_, index) => `Kilometre ${index + 1}`).map((name) => (
              <Text key={name}>{name}</Text>
            ))}
          </HandledScrollView>
        </View>
        <AnimatedText style={listFading} testID="listFading">
          {scrolls}
        </AnimatedText>
        <View style={[frame, { height: 200 }]} testID="list">
          <HandledFlashList
            data={rows}
            scrollValue={listOffset}
            ItemSeparatorComponent={Separator}
            renderItem={({ item }) => (
              <Row p={16}>
                <Text>{item}</Text>
              </Row>
            )}
          />
        </View>
      </Specimen>
      <Specimen label="Height of the focused item">
        <FocusedHeight />
      </Specimen>
    </Showcase>
  );
}

function FocusedHeight() {
  const [height, setHeight] = useState(0);
  return (
    <Row>
      <FocusableView isFocused onFocus={setHeight}>
        <Text type="title_L">{Math.round(height)} points</Text>
      </FocusableView>
    </Row>
  );
}

export function PagesPage() {
  const container = useRef<PaginatedContainerHandle>(null);
  const [hasTrophy, setHasTrophy] = useState(false);
  return (
    <View style={{ flex: 1, backgroundColor: theme.colors.background }}>
      <Row p={16} style={{ gap: 8, flexWrap: 'wrap' }}>
        <Button label="Back" size={ButtonSizes.SMALL} onPress={() => container.current?.moveBackwards()} />
        <Button label="Next" size={ButtonSizes.SMALL} onPress={() => container.current?.moveForwards()} />
        <Button
          label="To the last"
          size={ButtonSizes.SMALL}
          onPress={() => container.current?.focusOnKey('picker')}
        />
        <Button
          label={hasTrophy ? 'Without trophy' : 'With trophy'}
          size={ButtonSizes.SMALL}
          type={ButtonTypes.SECONDARY}
          onPress={() => setHasTrophy(!hasTrophy)}
        />
      </Row>
      <PaginatedContainer ref={container} pageStyle={{ padding: 16 }}>
        <Step pageKey="streak" title="Streak" lines={4} />
        {hasTrophy && <Step pageKey="trophy" title="Trophy" lines={2} />}
        <Step pageKey="offer" title="Offer" lines={40} />
        <Step pageKey="picker" title="Picker" lines={8} />
      </PaginatedContainer>
    </View>
  );
}

function Step({ title, lines, focused }: PaginatedPageProps & { title: string; lines: number }) {
  return (
    <View style={{ gap: 12 }}>
      <Text type="title_M" role="heading" aria-level={1}>
        {title}
      </Text>
      <Text colorKey="grey75">{focused ? 'In sight' : 'Out of sight'}</Text>
      <Text>{'You have walked or run every week since spring. '.repeat(lines)}</Text>
      <Button label={`Choose ${title}`} />
    </View>
  );
}

const frame = { borderWidth: 1, borderColor: theme.colors.grey25, borderRadius: 8 };

const rows = Array.from({ length: 1000 }, (_, index) => `Run ${index + 1}`);
