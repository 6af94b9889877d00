import { useState } from 'react';
import { Button, Text, WorkoutCoundown } from '@/components';
import { Showcase } from '../Showcase';

/** What lies under the count-in can only be pressed when that is over. */
export function CountInPage() {
  const [starts, setStarts] = useState(0);
  return (
    <>
      <Showcase title="Count-in">
        <Button label="Start a workout" onPress={() => setStarts(starts + 1)} />
        <Text>Started {starts} times</Text>
      </Showcase>
      {starts > 0 && (
        <WorkoutCoundown key={starts}>
          <Button label="End the workout" onPress={() => setStarts(0)} />
        </WorkoutCoundown>
      )}
    </>
  );
}
