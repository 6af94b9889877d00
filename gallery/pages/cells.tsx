import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import {
  Badge,
  BadgeSizes,
  Button,
  ButtonSizes,
  CellList,
  CellWrapper,
  CollapsibleCell,
  CollapsibleCellTypes,
  Column,
  IconLanguage,
  IconProfile,
  IconUnits,
  ImageListItem,
  ListItemBody,
  MenuListItem,
  MissingCard,
  Text,
} from '@/components';
import { FreeRunPlaceholder, Picture } from '@/components/images';
import { Edge } from '../Edge';
import { photo } from '../photo';
import { Showcase, Specimen } from '../Showcase';

const settings = [
  { title: 'Profile', icon: IconProfile, trail: undefined },
  { title: 'Language', icon: IconLanguage, trail: 'English' },
  { title: 'Benachrichtigungseinstellungen und Entfernungseinheiten', icon: IconUnits, trail: 'Kilometer' },
] as const;

const doNothing = () => {};

const pictureRows: readonly ComponentProps<typeof ImageListItem>[] = [
  { title: 'Morning run', subtitle: '5.2 km', source: photo, onPress: doNothing },
  { title: 'Porridge with berries', subtitle: 'Breakfast', source: photo, isRound: true },
  {
    title: '5K plan',
    subtitle: 'Eight weeks',
    customImage: <Picture image={FreeRunPlaceholder} style={{ width: 48, borderRadius: 4 }} />,
    customTrail: <Badge label="Active" size={BadgeSizes.SMALL} />,
    trailLabel: 'Active',
    onPress: doNothing,
  },
  { title: 'Slow picture', source: 'https://127.0.0.1/missing.png' },
  { title: 'Without a picture', withTrail: false, onPress: doNothing },
];

const runs = ['Monday run', 'Recovery walk', 'Intervals', 'Long run'];

export function CellsPage() {
  const [opened, setOpened] = useState('nothing yet');
  const [isFetching, setIsFetching] = useState(false);
  const [isFinished, setIsFinished] = useState(false);
  return (
    <Showcase title="Cells and rows">
      <Column color="nbackground" mh={-16} p={16} style={{ gap: 24 }}>
        <Specimen label={`A menu. Opened: ${opened}`}>
          <Edge>
            <CellWrapper
              data={settings}
              keyExtractor={({ title }) => title}
              renderCell={({ title, icon, trail }) => (
                <MenuListItem
                  title={title}
                  icon={icon}
                  iconColor="grey100"
                  trail={trail}
                  onPress={() => setOpened(title)}
                />
              )}
              childrenWithDividor
            >
              <MenuListItem title="Version" trail="1.0.0" testID="version" />
              <MenuListItem
                title="Delete account"
                titleColor="red100"
                withChevron={false}
                onPress={doNothing}
              />
              <MenuListItem title="Not now" disabled onPress={doNothing} />
            </CellWrapper>
          </Edge>
        </Specimen>
        <Specimen label="The newer card, with pictures">
          <Column>
            <CellWrapper
              useNewCellFrame
              data={pictureRows}
              renderCell={(row) => <ImageListItem {...row} />}
            />
          </Column>
        </Specimen>
        <Specimen label="Opens and closes">
          <Column style={{ gap: 16 }}>
            <CollapsibleCell label="Fruit" testID="button_fruit">
              <MenuListItem title="Apples" trail="3" />
            </CollapsibleCell>
            <CollapsibleCell label="Vegetables" initialCollapsed testID="button_vegetables">
              <MenuListItem title="Carrots" trail="500 g" />
            </CollapsibleCell>
            <CollapsibleCell
              type={CollapsibleCellTypes.ACCORDION}
              label="Show all splits"
              expandedLabel="Show fewer splits"
            >
              <Column p={16}>
                <Text>Kilometre 1: 5:42</Text>
              </Column>
            </CollapsibleCell>
            <CollapsibleCell label="Never shown" enabled={false}>
              <Column p={16}>
                <Text>Always open</Text>
              </Column>
            </CollapsibleCell>
          </Column>
        </Specimen>
        <Specimen label="What could not be fetched, and while it is fetched again">
          <MissingCard text="unexpected_rp" isLoading={isFetching} onRetry={() => setIsFetching(true)} />
        </Specimen>
        <Specimen label="A long list as one card: four rows, then one">
          <Edge>
            <View style={{ height: 300 }}>
              <CellList data={isFinished ? runs.slice(0, 1) : runs} isPadded renderItem={renderRun} />
            </View>
          </Edge>
          <Button
            label={isFinished ? 'Show all' : 'Show one'}
            size={ButtonSizes.SMALL}
            onPress={() => setIsFinished(!isFinished)}
          />
        </Specimen>
      </Column>
    </Showcase>
  );
}

const renderRun = ({ item }: { item: string }) => (
  <View style={{ padding: 16, flexDirection: 'row' }}>
    <ListItemBody title={item} subtitle="30 min" />
  </View>
);
