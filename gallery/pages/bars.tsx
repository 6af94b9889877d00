import { useState } from 'react';
import { View } from 'react-native';
import {
  ActionBar,
  ActionBarTypes,
  Badge,
  BadgeColors,
  BadgeSizes,
  BadgeTypes,
  FLOATING_BAR_ROOM,
  FloatingBar,
  MealStatusHeader,
  MealStatusSelector,
  SegmentBar,
  SourceCard,
  Text,
} from '@/components';
import { MealTypes, NutritionStatus } from '@/constants/nutrition';
import { theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

const planOptions = [
  { key: 'view', value: 'View' },
  { key: 'start', value: 'Start' },
];

const meals = ['Breakfast', 'Snacks', 'Lunch', 'Zwischenmahlzeiten', 'Dinner', 'Desserts'].map((label) => ({
  key: label,
  label,
}));

const longWords = ['Plan alimenticio', 'Lista de la compra'].map((label) => ({ key: label, label }));

export function BarsPage() {
  const [selected, setSelected] = useState('nothing yet');
  const [opened, setOpened] = useState('nothing yet');
  return (
    <Showcase title="Badges, bars and cards">
      {Object.values(BadgeTypes).map((type) => (
        <Specimen key={type} label={`Badge ${type}`} inRow>
          {Object.values(BadgeColors).map((color) => (
            <Badge key={color} label={color} type={type} color={color} />
          ))}
          {Object.values(BadgeColors).map((color) => (
            <Badge key={color} label={color} uppercase size={BadgeSizes.SMALL} type={type} color={color} />
          ))}
        </Specimen>
      ))}
      <Specimen label={`Actions. Selected: ${selected}`}>
        <ActionBar options={planOptions} onSelected={setSelected} />
        <View style={{ backgroundColor: theme.colors.grey100, borderRadius: 12, overflow: 'hidden' }}>
          <ActionBar type={ActionBarTypes.DARK} options={planOptions} onSelected={setSelected} />
          <ActionBar type={ActionBarTypes.DARK} options={planOptions} onSelected={setSelected} isLoading />
        </View>
        <ActionBar options={planOptions} onSelected={setSelected} isLoading />
      </Specimen>
      <Specimen label="Actions that float over the end of a page">
        <View style={{ height: 2 * FLOATING_BAR_ROOM, overflow: 'hidden' }}>
          <Text>{'The page fades out towards its buttons. '.repeat(12)}</Text>
          <FloatingBar>
            <ActionBar type={ActionBarTypes.DARK} options={planOptions} onSelected={setSelected} />
          </FloatingBar>
        </View>
      </Specimen>
      <Specimen label="Tabs that share the width, and tabs that scroll">
        <View style={{ marginHorizontal: -16, gap: 12 }}>
          <Tabs options={meals.slice(0, 2)} />
          <Tabs options={longWords} />
          <Tabs options={meals} isOverflowing />
        </View>
      </Specimen>
      <Specimen label="Meals: pending, logged, skipped">
        <View style={{ backgroundColor: theme.colors.grey75, borderRadius: 12 }}>
          {[NutritionStatus.PENDING, NutritionStatus.DONE, NutritionStatus.SKIP].map((status) => (
            <MealStatusHeader key={status} meal={{ type: MealTypes.MORNING_SNACK, status }} />
          ))}
        </View>
        <MealStatusSelector
          options={[
            { status: NutritionStatus.CHANGE, label: 'nutrition:change' },
            { status: NutritionStatus.SKIP, label: 'nutrition:skip' },
            { status: NutritionStatus.DONE, label: 'nutrition:log' },
          ]}
          onSelect={setSelected}
        />
      </Specimen>
      <Specimen label={`Sources. Opened: ${opened}`}>
        <SourceCard
          entry={{
            title: 'Walking a little every day helps the heart',
            author: 'A. Walker, B. Runner',
            link: 'https://example.com/studies/walking',
            publication: 'Journal of Steady Steps, 2021',
          }}
          onLink={setOpened}
          onBrokenLink={() => setOpened('a broken link')}
        />
        <SourceCard
          entry={{ title: 'An address that runs a script', link: 'javascript:document.body.remove()' }}
          onLink={setOpened}
          onBrokenLink={() => setOpened('a broken link')}
        />
      </Specimen>
    </Showcase>
  );
}

function Tabs({ options, isOverflowing }: { options: typeof meals; isOverflowing?: boolean }) {
  const [selected, setSelected] = useState('Snacks');
  return (
    <SegmentBar
      options={options}
      selected={selected}
      onSelected={setSelected}
      isOverflowing={isOverflowing}
    />
  );
}
