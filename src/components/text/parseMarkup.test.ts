import { expect, it } from 'vitest';
import { parseMarkup } from './parseMarkup';

it.each([
  ['Plain', [{ text: 'Plain' }]],
  ['', []],
  [
    '<b>5 km</b> in <a>30 min</a>.',
    [{ text: '5 km', tag: 'b' }, { text: ' in ' }, { text: '30 min', tag: 'a' }, { text: '.' }],
  ],
  ['Run <b>< 5 km</b>', [{ text: 'Run ' }, { text: '< 5 km', tag: 'b' }]],
  ['A <b>tag left open', [{ text: 'A <b>tag left open' }]],
  ['<b>Two\nlines</b>', [{ text: 'Two\nlines', tag: 'b' }]],
])('splits %j at its tags', (markup, parts) => {
  expect(parseMarkup(markup)).toEqual(parts);
});
