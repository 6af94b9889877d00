/** What the chat's coach says, and the words that it knows. */
export const en = {
  greeting: 'Hi! I’m Tarvo’s chat bot.',
  firstRunOffer:
    'I can also schedule your first run for tomorrow. Just write “tomorrow at 18:00”, for example.',
  hasScheduled: 'Done! Your first run is scheduled.',
  /** The words of `advice` follow. */
  knownWords: 'I only know these words:',
  emergency: 'If somebody is in danger, or you feel really unwell, call the emergency number.',

  /** In small letters without accents. */
  tomorrow: 'tomorrow',
  /** Stands before the hour: "tomorrow at 18:00". */
  at: 'at',

  advice: {
    pace: 'Run so slowly that you could chat all the way. If you run out of breath or get a stitch, walk until it’s gone.',
    shoes:
      'Choose the pair that feels comfortable from the first step, with a thumb’s width in front of your toes.',
    drinking: 'Drink when you’re thirsty. On runs of less than an hour you usually need nothing on the way.',
    food: 'Two or three hours before a run a normal meal is fine. If you’re hungry just before it, a banana will do.',
    rest: 'Your body gets stronger while it rests. Take a day off between runs, and another one when your legs stay heavy.',
  } as Record<string, string>,
};
