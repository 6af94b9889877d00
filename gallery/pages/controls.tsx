import { useState } from 'react';
import {
  CellWrapper,
  CheckBox,
  Column,
  ControlListItem,
  ControlListItemTypes,
  IconQuizEggs,
  IconQuizFish,
  IconQuizNuts,
  Radio,
  TaskListItem,
  Toggle,
} from '@/components';
import { Edge } from '../Edge';
import { photo } from '../photo';
import { Showcase, Specimen } from '../Showcase';

const states = [
  { isActive: false },
  { isActive: true },
  { isActive: false, isDisabled: true },
  { isActive: true, isDisabled: true },
];

const foods = [
  { title: 'Eggs', icon: IconQuizEggs },
  { title: 'Fish', icon: IconQuizFish },
  { title: 'Schalenfrüchte und Erdnussbutterzubereitungen', icon: IconQuizNuts },
] as const;

export function ControlsPage() {
  const [isWarmUpOn, setIsWarmUpOn] = useState(true);
  return (
    <Showcase title="Controls">
      <Specimen label="Off, on, and both disabled" inRow>
        {states.map((state) => (
          <CheckBox key={JSON.stringify(state)} {...state} />
        ))}
        {states.map((state) => (
          <CheckBox key={JSON.stringify(state)} isCircular {...state} />
        ))}
      </Specimen>
      <Specimen label="Radio" inRow>
        {states.map((state) => (
          <Radio key={JSON.stringify(state)} {...state} />
        ))}
      </Specimen>
      <Specimen label="Switch; the first one can be pressed" inRow>
        <Toggle label="Warm-up" isActive={isWarmUpOn} onToggle={setIsWarmUpOn} testID="button_toggleWarmUp" />
        <Toggle label="Cool-down" isActive isDisabled onToggle={() => {}} />
        {states.map((state) => (
          <Toggle key={JSON.stringify(state)} {...state} />
        ))}
      </Specimen>
      <Column color="nbackground" mh={-16} p={16} style={{ gap: 24 }}>
        <Foods />
        <Languages />
        <Switches />
        <ShoppingList />
      </Column>
    </Showcase>
  );
}

function Foods() {
  const [chosen, setChosen] = useState<string[]>(['Eggs']);
  return (
    <Specimen label="Several answers">
      <Edge>
        <CellWrapper
          data={foods}
          renderCell={({ title, icon }) => (
            <ControlListItem
              title={title}
              icon={icon}
              iconColor="grey100"
              isActive={chosen.includes(title)}
              onPress={(isActive) =>
                setChosen(isActive ? chosen.filter((food) => food !== title) : [...chosen, title])
              }
            />
          )}
        >
          <ControlListItem title="One too many" isDisabled onPress={() => {}} />
        </CellWrapper>
      </Edge>
    </Specimen>
  );
}

function Languages() {
  const [language, setLanguage] = useState('English');
  return (
    <Specimen label="One answer; the last one is being changed">
      <Edge>
        <CellWrapper
          data={['English', 'Deutsch', 'Français']}
          renderCell={(name) => (
            <ControlListItem
              type={ControlListItemTypes.RADIO}
              title={name}
              isActive={name === language}
              isLoading={name === 'Français'}
              onPress={() => setLanguage(name)}
            />
          )}
        />
      </Edge>
    </Specimen>
  );
}

function Switches() {
  const [isOn, setIsOn] = useState(false);
  const [presses, setPresses] = useState(0);
  return (
    <Specimen label={`Switches. Pressed ${presses} times`}>
      <Edge>
        <CellWrapper>
          <ControlListItem
            type={ControlListItemTypes.TOGGLE}
            title="Notifications"
            isActive={isOn}
            onPress={(wasOn) => {
              setIsOn(!wasOn);
              setPresses(presses + 1);
            }}
          />
          <ControlListItem
            type={ControlListItemTypes.TOGGLE}
            title="Motion and fitness"
            isActive
            isDisabled
            onPress={() => {}}
          />
        </CellWrapper>
      </Edge>
    </Specimen>
  );
}

function ShoppingList() {
  const [isBought, setIsBought] = useState(false);
  const [orders, setOrders] = useState(0);
  return (
    <Specimen label={`Things to do. Ordered ${orders} times`}>
      <Edge>
        <CellWrapper>
          <TaskListItem
            title="Blueberries"
            subtitle="250 g"
            image={photo}
            isCompleted={isBought}
            onPress={(wasBought) => setIsBought(!wasBought)}
          />
          <TaskListItem title="Order the rest" onPress={() => setOrders(orders + 1)} />
          <TaskListItem title="Oats" subtitle="500 g" isCompleted isDisabled />
        </CellWrapper>
      </Edge>
    </Specimen>
  );
}
