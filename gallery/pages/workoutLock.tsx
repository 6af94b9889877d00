import { useState } from 'react';
import { View } from 'react-native';
import { Button, Text } from '@/components';
import { LockedView } from '@/features/workout/player/LockedView';
import { Showcase } from '../Showcase';

/** Locks the screen when the phone is put away during a workout. The app only does that on Android. */
export function WorkoutLockPage() {
  const [isAway, setIsAway] = useState(false);
  const [touches, setTouches] = useState(0);
  const putAway = () => {
    setIsAway(true);
    setTimeout(() => setIsAway(false), 100);
  };
  return (
    <View style={{ flex: 1 }}>
      <Showcase title="Locked workout">
        <Text>Touched {touches} times</Text>
        <Button label="Touch" onPress={() => setTouches(touches + 1)} />
        <Button label="Put the phone away" onPress={putAway} />
      </Showcase>
      <LockedView isArmed isAway={isAway} displaySize={232} />
    </View>
  );
}
