// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { SummaryView } from './SummaryView';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('@/components/images', () => ({ Picture: () => null, SummaryBefore: '', SummaryAfter: '' }));
vi.mock('@/features/account/SummaryMetricsCard', () => ({ SummaryMetricsCard: () => null }));
vi.mock('@/navigation/useBackHandler', () => ({ useBackHandler: () => {} }));
vi.mock('@/overlays/SourcesSheet', () => ({ SourcesSheet: () => null }));
vi.mock('expo-linear-gradient', () => ({ LinearGradient: () => null }));
vi.mock('react-native-reanimated', () => ({ useSharedValue: () => ({ value: 0 }) }));
vi.mock('./SummaryNoEquipmentCard', () => ({ SummaryNoEquipmentCard: () => null }));
vi.mock('./SummaryWeightLossCalendar', () => ({ SummaryWeightLossCalendar: () => null }));
vi.mock('./SummaryWeightLossPrediction', () => ({ SummaryWeightLossPrediction: () => null }));

const summary = {
  client_weight: 78,
  height_in_cm: 170,
  desired_weight_in_kg: 68,
  weight_loss_week_1: 1,
  by_when_date: '2030-01-01',
};

it.each([
  ['a person who wants to weigh less sees how their body may change', 68, true, false],
  ['a person who wants to weigh dangerously little is warned', 52, true, true],
  ['a person who wants to keep their weight sees no such changes', 78, false, false],
])('%s', async (_who, desired_weight_in_kg, isChanging, isWarned) => {
  const surveySummary = { ...summary, desired_weight_in_kg };
  const store = startStore(function* () {}, { user: { lead: { surveySummary } } });
  const { page } = await drawScreen(store, <SummaryView />);
  expect(page.textContent?.includes('Waist')).toBe(isChanging);
  expect(page.textContent?.includes('below 18.5')).toBe(isWarned);
});

it.each([
  ['a person without a health problem reads that running is safe, and when to ask a doctor', false, {}, true],
  ['a person with a health problem only reads when to ask a doctor', true, {}, false],
  ['so does a person who weighs too little', false, { bmi: 17.3 }, false],
  ['so does a person who weighs far too much', false, { bmi: 46 }, false],
  ['so does a person of 88', false, { client_age: 88 }, false],
])('%s', async (_who, hasHealthProblem, figures, isSafe) => {
  const surveySummary = { ...summary, ...figures };
  const store = startStore(function* () {}, { user: { lead: { surveySummary, hasHealthProblem } } });
  const { page } = await drawScreen(store, <SummaryView />);
  expect(page.textContent?.includes('running is safe for you')).toBe(isSafe);
  expect(page.textContent).toContain('Consult a doctor');
});
