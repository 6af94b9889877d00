import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import {
  Column,
  HandledScrollView,
  IconMetricDistance,
  IconMetricTime,
  Row,
  SlidingSelector,
  TDLInputDisclaimerTypes,
  TDLTextArea,
  TDLTextInput,
  Text,
  TextSelectInput,
} from '@/components';
import { theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

export function InputsPage() {
  const [email, setEmail] = useState('');
  const [name, setName] = useState('Annegret');
  const [code, setCode] = useState('');
  const [longest, setLongest] = useState('donaudampfschifffahrt@gesellschaft.example.com');
  const [isAnswered, setIsAnswered] = useState(false);
  const [kilometres, setKilometres] = useState('5.20');
  const isCodeWrong = code.length === 6;
  return (
    <Showcase title="Inputs">
      <Specimen label="Empty, filled with a button to clear it, disabled">
        <TDLTextInput placeholder="E-mail" value={email} onChangeText={setEmail} testID="input_email" />
        <TDLTextInput
          placeholder="First name"
          value={name}
          onChangeText={setName}
          withClear
          testID="input_firstName"
        />
        <TDLTextInput placeholder="Last name" value="Walker" disabled testID="input_lastName" />
        <TDLTextInput placeholder="Invitation" value="" disabled />
      </Specimen>
      <Specimen label="A code of six digits: a seventh never appears, the sixth is judged">
        <TDLTextInput
          placeholder="Code"
          value={code}
          onChangeText={(text) => setCode(text.replace(/\D/g, '').slice(0, 6))}
          keyboardType="number-pad"
          disclaimer={isCodeWrong ? 'This code is wrong or too old' : ''}
          testID="input_code"
        />
      </Specimen>
      <Specimen label="Long words">
        <TDLTextInput
          placeholder="Krankenversicherungskartennummer oder E-Mail-Adresse"
          value={longest}
          onChangeText={setLongest}
          withClear
          disclaimer="Diese Krankenversicherungskartennummer gehört zu einer anderen E-Mail-Adresse"
        />
      </Specimen>
      <Specimen label="With icon and unit">
        <Row style={{ gap: 12 }}>
          <Column flex={1}>
            <TDLTextInput
              placeholder="Distance"
              icon={IconMetricDistance}
              value={kilometres}
              onChangeText={setKilometres}
              keyboardType="decimal-pad"
              testID="input_distance"
            >
              <Text> km</Text>
            </TDLTextInput>
          </Column>
          <Column flex={1}>
            <TDLTextInput placeholder="Time" icon={IconMetricTime} value="" />
          </Column>
        </Row>
      </Specimen>
      <Specimen label="Opens a picker">
        <TextSelectInput
          placeholder="How did it feel?"
          selected={isAnswered ? '4 – Moderate' : undefined}
          disclaimer={isAnswered ? '' : 'This field is mandatory'}
          disclaimerType={TDLInputDisclaimerTypes.INFORMATION}
          onPress={() => setIsAnswered(!isAnswered)}
          testID="button_selectEffort"
        />
        <TextSelectInput placeholder="Subject" disclaimer="This field is mandatory" onPress={() => {}} />
      </Specimen>
      <Specimen label="Several lines, which stay in sight while they grow">
        <Notes />
      </Specimen>
      <Specimen label="One of three">
        <Period />
      </Specimen>
    </Showcase>
  );
}

function Notes() {
  const [notes, setNotes] = useState('');
  const scrollView = useRef<ScrollView>(null);
  return (
    <Column height={200} color="nbackground" testID="notesPage">
      <HandledScrollView ref={scrollView} contentContainerStyle={{ padding: 16 }}>
        <Column height={80}>
          <Text>Your run of this morning</Text>
        </Column>
        <TDLTextArea
          placeholder="Notes"
          value={notes}
          onChangeText={setNotes}
          scrollRef={scrollView}
          testID="input_notes"
        />
      </HandledScrollView>
    </Column>
  );
}

function Period() {
  const [selected, setSelected] = useState(0);
  return (
    <Column style={{ marginHorizontal: -16, paddingBottom: 16 }}>
      <SlidingSelector
        options={['week', 'month', 'year']}
        translationPrefix="units:"
        selected={selected}
        onSelect={setSelected}
      />
      <SlidingSelector
        options={['Woche', 'Halbjahresübersicht', 'Jahr']}
        translationPrefix=""
        selected={2}
        onSelect={() => {}}
        style={{ backgroundColor: theme.colors.grey10 }}
      />
    </Column>
  );
}
