/** By the id of the article. The content is HTML. */
export const en = {
  1: {
    title: 'Your first weeks of running',
    excerpt: 'Run a little, walk a little, and come back the day after tomorrow.',
    content: `<p>Your heart and lungs get fitter within weeks. Tendons and bones take months, so the best plan for a beginner feels almost too easy.</p>
<ul>
<li><strong>Mix running and walking.</strong> Run for a minute, walk for two, and repeat.</li>
<li><strong>Rest between runs.</strong> Two or three runs a week are enough, with at least one day between them.</li>
<li><strong>Change one thing at a time.</strong> First run longer, later run faster, and never both in the same week.</li>
</ul>
<p>If a week was hard, repeat it. You lose nothing.</p>`,
  },
  2: {
    title: 'How slow is slow enough?',
    excerpt: 'If you can talk, you’re doing it right.',
    content: `<p>Most runners take their easy runs too fast. There is a simple check: <strong>talk</strong>. If you can speak in full sentences, the pace is right. If you only manage a few words, slow down or walk.</p>
<p>Slow running trains your heart, your muscles’ energy supply and your patience. It also leaves you fresh for the few workouts that are meant to be hard.</p>`,
  },
  3: {
    title: 'Finding shoes that fit',
    excerpt: 'Comfort tells you more than any label.',
    content: `<p>No shoe protects everybody from injuries. Choose the pair that feels comfortable from the first step.</p>
<ul>
<li>Leave about a thumb’s width in front of your longest toe.</li>
<li>Try shoes on in the afternoon, when your feet are a little larger, and with the socks you run in.</li>
<li>The heel should sit firmly without rubbing.</li>
</ul>
<p>Many pairs last for 500 to 800 km (300 to 500 miles). Replace them when the sole is worn through or the cushioning feels flat.</p>`,
  },
  4: {
    title: 'What to eat before a run',
    excerpt: 'Something plain, and early enough.',
    content: `<p>For an easy run of up to an hour you need no special food. If you’ve eaten normally during the day, you have enough energy.</p>
<ul>
<li><strong>Two to three hours before:</strong> a normal meal with carbohydrates, such as pasta, rice or bread.</li>
<li><strong>Up to an hour before:</strong> a small snack, such as a banana, if you’re hungry.</li>
</ul>
<p>Food with a lot of fat or fiber takes longer to digest and can upset your stomach on the way. If you have diabetes, ask your doctor how to adjust food and medication to your runs.</p>`,
  },
  5: {
    title: 'How much should you drink?',
    excerpt: 'Your thirst is a good guide.',
    content: `<p>Drink when you’re thirsty. On runs of less than an hour most people need nothing along the way, unless it’s hot.</p>
<p>On longer runs, take small sips regularly. <strong>Don’t force yourself to drink more than you want.</strong> Too much water in a short time dilutes the salt in your blood, which can be dangerous.</p>
<p>Light yellow urine during the day is a sign that you drink enough.</p>`,
  },
  6: {
    title: 'When to stop at once',
    excerpt: 'The few signs that no runner should ignore.',
    content: `<p>Stop and <strong>call the emergency number</strong> if you notice any of these during or after a run:</p>
<ul>
<li>pain or pressure in your chest, also when it spreads to an arm, your jaw or your back</li>
<li>fainting, or feeling that you’re about to</li>
<li>shortness of breath that doesn’t ease when you rest</li>
<li>confusion, or a very hot body on a warm day</li>
</ul>
<p>Talk to a doctor before you start running if you have a heart, lung or metabolic disease, if you’re pregnant, or if you haven’t exercised for years.</p>`,
  },
  7: {
    title: 'Sore muscles or an injury?',
    excerpt: 'One goes away by itself. The other needs your help.',
    content: `<p><strong>Sore muscles</strong> feel stiff and dull, usually on both sides. They start about a day after the workout and fade within a few days. Easy movement is fine.</p>
<p><strong>An injury</strong> hurts in one spot, often sharply. It gets worse while you run, or you limp or see a swelling. Stop running and give it a few days. See a doctor if it doesn’t get better within a week or two, or right away if you can’t put weight on the leg.</p>`,
  },
  8: {
    title: 'Dressing for a winter run',
    excerpt: 'If you’re a little cold at the door, you’re dressed right.',
    content: `<p>Running keeps you warm, so dress as if it were about 10 °C (18 °F) warmer than it is.</p>
<ul>
<li>Wear thin layers that carry sweat away. Wet cotton makes you cold.</li>
<li>Cover your hands and ears first.</li>
<li>Wear something bright with reflectors in the dark, and run where there is light.</li>
</ul>
<p>If the ground is icy, run indoors or wait for another day. Change into dry clothes as soon as you’re home. Cold air can set off asthma, so take your inhaler with you if you use one.</p>`,
  },
};
