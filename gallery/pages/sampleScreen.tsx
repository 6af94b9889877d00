import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import {
  Badge,
  BadgeSizes,
  BOTTOM_TAB_BAR_HEIGHT,
  BOTTOM_TAB_BAR_INSET,
  Button,
  CellFrame,
  CellWrapper,
  Column,
  HOME_WRAPPER_SAFE_AREA,
  HomeTabWrapper,
  Icon,
  IconButton,
  IconButtonTypes,
  IconNotification,
  type IconSet,
  IconTabAccount,
  IconTabPlan,
  ImageListItem,
  PressableVibration,
  Row,
  SectionHeader,
  Spacer,
  TDLFooter,
  Text,
  TextPreset,
  TextPresetTypes,
  WeekNavigationHeader,
} from '@/components';
import { FreeRunPlaceholder, Picture } from '@/components/images';
import { theme } from '@/theme/theme';

/** A whole screen as the features build theirs: a tab with its header, its cards and the bar below. */
export function SampleScreenPage() {
  const [isPlan, setIsPlan] = useState(true);
  return (
    <View style={styles.screen}>
      <View style={styles.tab}>{isPlan ? <PlanTab /> : <EmptyTab onLeave={() => setIsPlan(true)} />}</View>
      <TDLFooter style={styles.bar}>
        <Row role="tablist" flex={1}>
          <Tab label="Plan" icon={IconTabPlan} isSelected={isPlan} onPress={() => setIsPlan(true)} />
          <Tab label="Me" icon={IconTabAccount} isSelected={!isPlan} onPress={() => setIsPlan(false)} />
        </Row>
      </TDLFooter>
    </View>
  );
}

const today = new Date().toISOString().slice(0, 10);

const days = [
  { title: 'Easy run', subtitle: 'Monday · 30 min', isDone: true },
  { title: 'Intervals', subtitle: 'Wednesday · 25 min', isDone: false },
  { title: 'Long run', subtitle: 'Saturday · 45 min', isDone: false },
];

function PlanTab() {
  const offset = useSharedValue(0);
  const [week, setWeek] = useState(0);
  const [opened, setOpened] = useState('');
  return (
    <HomeTabWrapper title="Plan" scrollValue={offset} RightAccessory={Inbox}>
      <Spacer h={16} />
      <WeekNavigationHeader
        selectedWeek={week}
        weekCount={4}
        onSelectWeek={setWeek}
        fetchDate={today}
        weekStart="monday"
      />
      <Spacer h={16} />
      <CellWrapper
        data={days}
        keyExtractor={({ title }) => title}
        renderCell={({ title, subtitle, isDone }) => (
          <ImageListItem
            title={title}
            subtitle={subtitle}
            customImage={<Picture image={FreeRunPlaceholder} style={styles.picture} />}
            customTrail={isDone && <Badge label="Done" size={BadgeSizes.SMALL} />}
            trailLabel={isDone ? 'Done' : undefined}
            onPress={() => setOpened(title)}
          />
        )}
      />
      <SectionHeader title="Last week" />
      <Column ph={16}>
        <CellFrame p={16}>
          <Row justifySpaceBetween>
            <TextPreset type={TextPresetTypes.DATA_MEDIUM} title="12.4 km" body="Distance" />
            <TextPreset type={TextPresetTypes.DATA_MEDIUM} title="1:24:10" body="Time" />
            <TextPreset type={TextPresetTypes.DATA_MEDIUM} title="6:47" body="min/km" />
          </Row>
        </CellFrame>
        <Spacer h={24} />
        <Button label={opened ? `Start: ${opened}` : 'Start a free run'} />
        <Spacer h={24} />
      </Column>
    </HomeTabWrapper>
  );
}

/** A tab that has nothing to show yet. Its text fills the room between the header and the bar. */
const EmptyTab = ({ onLeave }: { onLeave: () => void }) => (
  <HomeTabWrapper title="Me">
    <Column justifyCenter ph={16} height={HOME_WRAPPER_SAFE_AREA}>
      <TextPreset
        type={TextPresetTypes.SPOTLIGHT_PRIMARY}
        title="No runs yet"
        body="After your first run you find it here."
      />
      <Spacer h={24} />
      <Button label="To the plan" onPress={onLeave} />
    </Column>
  </HomeTabWrapper>
);

const Inbox = () => (
  <IconButton label="Inbox" icon={IconNotification} type={IconButtonTypes.QUATERNARY} onPress={() => {}} />
);

interface TabProps {
  label: string;
  icon: IconSet;
  isSelected: boolean;
  onPress: () => void;
}

function Tab({ label, icon, isSelected, onPress }: TabProps) {
  const color = isSelected ? 'primary75' : 'grey50';
  return (
    <PressableVibration
      role="tab"
      aria-label={label}
      aria-selected={isSelected}
      onPress={onPress}
      style={styles.tabButton}
    >
      <Icon icon={icon} color={color} />
      <Text type="label_S" colorKey={color}>
        {label}
      </Text>
    </PressableVibration>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  tab: { flex: 1 },
  picture: { width: 48, borderRadius: 4 },
  bar: { height: BOTTOM_TAB_BAR_HEIGHT, padding: 0, paddingBottom: BOTTOM_TAB_BAR_INSET },
  tabButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
