import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { Button, ButtonSizes, Row, Text } from '@/components';
import { colorPath } from '@/features/run/colorPath';
import { drawRunPicture } from '@/features/run/map/drawRunPicture';
import { IndoorMapDisclaimer } from '@/features/run/map/IndoorMapDisclaimer';
import { LiveMap } from '@/features/run/map/LiveMap';
import { StillMap } from '@/features/run/map/StillMap';
import { Showcase, Specimen } from '../Showcase';
import { track } from '../track';

const sections = [colorPath(track.slice(0, 60)), colorPath(track.slice(59))];
const padding = { top: 32, right: 48, bottom: 32, left: 48 };

export function MapsPage() {
  const [isRunning, setIsRunning] = useState(false);
  const [length, setLength] = useState(40);
  const [picture, setPicture] = useState('');
  const [fault, setFault] = useState('');

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setLength((points) => Math.min(points + 1, track.length)), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  const drawPicture = () =>
    drawRunPicture(sections, { width: 340, height: 340 }, padding).then(setPicture, (error) =>
      setFault(String(error)),
    );

  return (
    <Showcase title="Maps">
      <Specimen label="A run under way, and its runner">
        <LiveMap
          sections={[track.slice(0, length)]}
          position={track[length - 1]}
          isFollowing={isRunning}
          style={{ height: 360 }}
        />
        <Row alignCenter style={{ gap: 12 }}>
          <Button
            label={isRunning ? 'Pause' : 'Run'}
            size={ButtonSizes.SMALL}
            onPress={() => setIsRunning(!isRunning)}
          />
          <Text testID="points">{length} points</Text>
        </Row>
      </Specimen>
      <Specimen label="A finished run of two sections in the colours of its speed">
        <StillMap sections={sections} padding={padding} style={{ height: 264 }} />
      </Specimen>
      <Specimen label="Its picture for sharing">
        <Button label="Draw" size={ButtonSizes.SMALL} onPress={drawPicture} />
        {picture !== '' && (
          <Image source={{ uri: picture }} style={{ width: 340, height: 340 }} testID="picture" aria-hidden />
        )}
        {fault !== '' && <Text>{fault}</Text>}
      </Specimen>
      <Specimen label="No run yet">
        <StillMap sections={[]} padding={padding} style={{ height: 160 }} />
      </Specimen>
      <Specimen label="On a treadmill">
        <IndoorMapDisclaimer />
      </Specimen>
    </Showcase>
  );
}
