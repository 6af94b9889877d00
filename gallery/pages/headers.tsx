import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import {
  Badge,
  CellWrapper,
  Column,
  HandledScrollView,
  IconButton,
  IconButtonTypes,
  IconClose,
  IconNotification,
  IconShare,
  LARGE_HEADER_HEIGHT,
  LargeHeader,
  MenuListItem,
  REGULAR_HEADER_HEIGHT,
  RegularHeader,
  ScalableImageHeader,
  ScalableImageHeaderOverlay,
  SectionHeader,
  Text,
  WeekHeader,
  WeekNavigationHeader,
} from '@/components';
import { ImageMapPlaceholder, Picture } from '@/components/images';
import { theme } from '@/theme/theme';
import { createDayTag } from '@/utils/dates';
import { Edge } from '../Edge';
import { photo } from '../photo';
import { Showcase, Specimen } from '../Showcase';

const kilometres = Array.from({ length: 30 }, (_, index) => `Kilometre ${index + 1}`);
const today = createDayTag();

export function HeadersPage() {
  const [presses, setPresses] = useState(0);
  const still = useSharedValue(0);
  const count = () => setPresses(presses + 1);
  return (
    <Showcase title="Headers">
      <Specimen label={`Controls pressed ${presses} times`}>
        <Edge>
          <RegularHeader title="Weight history" onGoBack={count} />
          <RegularHeader
            title="Share"
            withBackIcon={false}
            rightIcon={IconClose}
            rightName="Close"
            onPressRight={count}
          />
          <RegularHeader title="Profile" rightLabel="Save" onPressRight={count} onGoBack={count} />
          <RegularHeader title="Profile" rightLabel="Save" disabled />
          <RegularHeader title="Loading" isLoading />
          <RegularHeader
            title="Herzfrequenzzonenberechnung und Trainingsbelastung"
            rightLabel="Zurücksetzen"
            rightIcon={IconClose}
          />
          <View style={{ height: REGULAR_HEADER_HEIGHT, backgroundColor: theme.colors.primary10 }}>
            <RegularHeader title="Over the screen" rightLabel="Skip" isOverlay />
          </View>
        </Edge>
      </Specimen>
      <Specimen label="Section, weeks">
        <Edge>
          <SectionHeader title="Recent workouts" />
          <WeekHeader fetchDate={today} weekStart="monday" />
          <View style={{ height: 24 }} />
          <WeekHeader fetchDate={today} weekStart="monday" weekIndex={1} workoutFullPlan />
          <View style={{ height: 24 }} />
          <Weeks />
        </Edge>
      </Specimen>
      <Specimen label="A picture of the screen's own, with something over and below it">
        <Edge>
          <ScalableImageHeader
            scrollValue={still}
            CustomImageComponent={
              <Picture image={ImageMapPlaceholder} fit="cover" style={StyleSheet.absoluteFill} />
            }
            withGradient={false}
            imageOverlay={<Badge label="5.2 km" style={{ position: 'absolute', bottom: 16, left: 16 }} />}
          >
            <SectionHeader title="Your route" />
          </ScalableImageHeader>
        </Edge>
      </Specimen>
    </Showcase>
  );
}

function Weeks() {
  const [week, setWeek] = useState(0);
  return (
    <WeekNavigationHeader
      selectedWeek={week}
      weekCount={4}
      onSelectWeek={setWeek}
      fetchDate={today}
      weekStart="monday"
    />
  );
}

const Inbox = () => (
  <IconButton label="Inbox" icon={IconNotification} type={IconButtonTypes.QUATERNARY} onPress={() => {}} />
);

/** The title of a tab over a page that scrolls. */
export function LargeHeaderPage() {
  const offset = useSharedValue(0);
  return (
    <View style={{ flex: 1, backgroundColor: theme.colors.nbackground }}>
      <View style={{ position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 }}>
        <LargeHeader title="Training" scrollValue={offset} RightAccessory={Inbox} isLoading />
      </View>
      <HandledScrollView
        scrollValue={offset}
        contentContainerStyle={{ paddingTop: LARGE_HEADER_HEIGHT + 16, paddingBottom: theme.footer }}
      >
        <CellWrapper data={kilometres} renderCell={(name) => <MenuListItem title={name} trail="5:42" />} />
      </HandledScrollView>
    </View>
  );
}

/** A header with a picture, which scrolls away under the bar. */
export const ImageHeaderPage = () => <UnderPicture header={{ photo }} />;

/** The same header with a map, which is as pale as the buttons on it. */
export const MapHeaderPage = () => (
  <UnderPicture
    header={{
      CustomImageComponent: (
        <Picture image={ImageMapPlaceholder} fit="cover" style={StyleSheet.absoluteFill} />
      ),
      withGradient: false,
    }}
  />
);

type PictureProps = Omit<ComponentProps<typeof ScalableImageHeader>, 'scrollValue'>;

function UnderPicture({ header }: { header: PictureProps }) {
  const offset = useSharedValue(0);
  const [backs, setBacks] = useState(0);
  return (
    <View style={{ flex: 1, backgroundColor: theme.colors.background }}>
      <HandledScrollView scrollValue={offset} contentContainerStyle={{ paddingBottom: theme.footer }}>
        <ScalableImageHeader {...header} scrollValue={offset} />
        <Column p={16} style={{ gap: 16 }}>
          <Text type="title_M" role="heading" aria-level={1}>
            Hills before breakfast
          </Text>
          <Text colorKey="grey75" testID="backs">
            Went back {backs} times
          </Text>
          {kilometres.map((name) => (
            <Text key={name}>{name}</Text>
          ))}
        </Column>
      </HandledScrollView>
      <ScalableImageHeaderOverlay
        scrollValue={offset}
        title="Hills before breakfast"
        titleOffset={56}
        rightIcon={IconShare}
        rightName="Share"
        onBack={() => setBacks(backs + 1)}
        onRightPress={() => {}}
      />
    </View>
  );
}
