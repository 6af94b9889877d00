import { useState } from 'react';
import { PickerColumn } from '@/features/plan/PickerColumn';
import { Showcase, Specimen } from '../Showcase';

const feet = [4, 5, 6, 7].map((value) => ({ value }));
const inches = Array.from({ length: 12 }, (_, value) => ({ value }));

export function WheelPage() {
  const [height, setHeight] = useState({ feet: '5', inches: '11' });
  return (
    <Showcase title="Wheel">
      <Specimen label="Two beside each other" inRow>
        <PickerColumn
          label="Feet"
          options={feet}
          selected={height.feet}
          setSelected={(value) => setHeight({ ...height, feet: value })}
        />
        <PickerColumn
          label="Inches"
          options={inches}
          selected={height.inches}
          setSelected={(value) => setHeight({ ...height, inches: value })}
        />
      </Specimen>
      <Specimen label="Nothing chosen yet">
        <UndecidedWheel />
      </Specimen>
    </Showcase>
  );
}

function UndecidedWheel() {
  const [minutes, setMinutes] = useState<string>();
  return <PickerColumn label="Minutes" options={inches} selected={minutes} setSelected={setMinutes} />;
}
