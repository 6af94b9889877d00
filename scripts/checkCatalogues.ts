import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { en } from '@/locales/en';
import type { TranslationCatalogue } from '@/locales/translator';
import { type Fault, findDifferences, findMissingKeys, findOwnFaults } from './catalogueFaults';
import { keysBuiltFromTables, keysNamedInCode } from './keysInUse';

/**
 * Checks the English texts by themselves and the other languages against them.
 * `npx tsx scripts/checkCatalogues.ts` takes all languages there are, `… es de` those two.
 */
async function checkCatalogues(codes: readonly string[]) {
  let faultCount = 0;
  for (const code of codes.length ? codes : languagesPresent()) {
    const faults = code === 'en' ? checkEnglish() : await checkLanguage(code);
    for (const [key, fault] of faults) console.log(`${code} ${showInvisible(key)} ${fault}`);
    console.log(`${code}: ${faults.length || 'no'} finding(s)`);
    faultCount += faults.length;
  }
  process.exitCode = faultCount ? 1 : 0;
}

const source = join(__dirname, '../src');

function languagesPresent() {
  return readdirSync(join(source, 'locales'), { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);
}

function checkEnglish(): Fault[] {
  const keysInUse = [...keysBuiltFromTables(), ...keysNamedInCode(source, Object.keys(en))];
  return [...findOwnFaults(en), ...findMissingKeys(en, keysInUse)];
}

async function checkLanguage(code: string): Promise<Fault[]> {
  if (!languagesPresent().includes(code)) return [[`src/locales/${code}`, 'does not exist']];
  const module: Partial<Record<string, TranslationCatalogue>> = await import(`../src/locales/${code}/index`);
  const catalogue = module[code];
  if (!catalogue) throw new Error(`src/locales/${code}/index.ts does not export "${code}"`);
  return [...findOwnFaults(catalogue), ...findDifferences(en, catalogue)];
}

function showInvisible(key: string) {
  return key.replace(/[\u200b-\u200f\ufeff]/g, (mark) => `\\u${mark.charCodeAt(0).toString(16)}`);
}

checkCatalogues(process.argv.slice(2));
