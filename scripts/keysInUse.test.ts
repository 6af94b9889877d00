import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { keysBuiltFromTables, keysNamedInCode } from './keysInUse';

it('keys put together from tables and keys written out in the code are found', () => {
  expect(keysBuiltFromTables()).toEqual(
    expect.arrayContaining(['dates:weekDay6', 'quiz:explanation_goal', 'quiz:choose_your_preferred_male']),
  );

  const folder = mkdtempSync(join(tmpdir(), 'keys-'));
  writeFileSync(
    join(folder, 'dialog.tsx'),
    `open({ title: 'common:ok', body: "units:day", id: 'other:ok' })`,
  );
  writeFileSync(join(folder, 'dialog.test.tsx'), `t('common:madeUp')`);
  expect(keysNamedInCode(folder, ['common', 'units'])).toEqual(['common:ok', 'units:day']);
  rmSync(folder, { recursive: true });
});
