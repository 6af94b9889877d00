import type { en } from './en';

export const de: typeof en = {
  1: {
    title: 'Deine ersten Wochen als Läufer:in',
    excerpt: 'Lauf ein bisschen, geh ein bisschen und mach übermorgen weiter.',
    content: `<p>Herz und Lunge werden in wenigen Wochen fitter. Sehnen und Knochen brauchen Monate. Deshalb fühlt sich der beste Plan für den Anfang fast zu leicht an.</p>
<ul>
<li><strong>Wechsle zwischen Laufen und Gehen.</strong> Lauf eine Minute, geh zwei und fang wieder von vorn an.</li>
<li><strong>Ruh dich zwischen den Läufen aus.</strong> Zwei oder drei Läufe pro Woche reichen, mit mindestens einem Tag Pause dazwischen.</li>
<li><strong>Ändere immer nur eins.</strong> Lauf erst länger, dann schneller, aber nie beides in derselben Woche.</li>
</ul>
<p>War eine Woche hart, dann wiederhole sie. Du verlierst nichts.</p>`,
  },
  2: {
    title: 'Wie langsam ist langsam genug?',
    excerpt: 'Wenn du dabei reden kannst, machst du es richtig.',
    content: `<p>Die meisten laufen ihre lockeren Läufe zu schnell. Es gibt einen einfachen Test: <strong>Rede</strong>. Schaffst du ganze Sätze, stimmt dein Tempo. Schaffst du nur ein paar Worte, werde langsamer oder geh ein Stück.</p>
<p>Langsames Laufen trainiert dein Herz, die Energieversorgung deiner Muskeln und deine Geduld. Und es lässt dir Kraft für die wenigen Trainingseinheiten, die anstrengend sein sollen.</p>`,
  },
  3: {
    title: 'Schuhe, die passen',
    excerpt: 'Wie bequem sie sind, sagt mehr als jedes Etikett.',
    content: `<p>Kein Schuh schützt alle vor Verletzungen. Nimm das Paar, das vom ersten Schritt an bequem ist.</p>
<ul>
<li>Vor deinem längsten Zeh sollte etwa eine Daumenbreite Platz sein.</li>
<li>Probiere Schuhe am Nachmittag an, wenn deine Füße etwas größer sind, und in den Socken, in denen du läufst.</li>
<li>Die Ferse sollte fest sitzen, ohne zu reiben.</li>
</ul>
<p>Viele Paare halten 500 bis 800 km. Kauf neue, wenn die Sohle abgelaufen ist oder sich die Dämpfung platt anfühlt.</p>`,
  },
  4: {
    title: 'Was du vor dem Laufen essen kannst',
    excerpt: 'Etwas Einfaches, und früh genug.',
    content: `<p>Für einen lockeren Lauf von bis zu einer Stunde brauchst du nichts Besonderes. Wenn du über den Tag normal gegessen hast, hast du genug Energie.</p>
<ul>
<li><strong>Zwei bis drei Stunden vorher:</strong> eine normale Mahlzeit mit Kohlenhydraten, zum Beispiel Nudeln, Reis oder Brot.</li>
<li><strong>Bis zu einer Stunde vorher:</strong> ein kleiner Snack, zum Beispiel eine Banane, wenn du Hunger hast.</li>
</ul>
<p>Essen mit viel Fett oder Ballaststoffen liegt länger im Magen und kann dir unterwegs Beschwerden machen. Wenn du Diabetes hast, frag deine Ärztin oder deinen Arzt, wie du Essen und Medikamente auf deine Läufe abstimmst.</p>`,
  },
  5: {
    title: 'Wie viel solltest du trinken?',
    excerpt: 'Dein Durst ist ein guter Ratgeber.',
    content: `<p>Trink, wenn du Durst hast. Bei Läufen von weniger als einer Stunde brauchen die meisten unterwegs nichts, außer wenn es heiß ist.</p>
<p>Trink bei längeren Läufen regelmäßig kleine Schlucke. <strong>Zwing dich nicht, mehr zu trinken, als du magst.</strong> Zu viel Wasser in kurzer Zeit verdünnt das Salz in deinem Blut, und das kann gefährlich werden.</p>
<p>Hellgelber Urin ist tagsüber ein Zeichen, dass du genug trinkst.</p>`,
  },
  6: {
    title: 'Wann du sofort aufhören musst',
    excerpt: 'Die wenigen Warnzeichen, die niemand übergehen sollte.',
    content: `<p>Hör auf und <strong>wähl den Notruf</strong>, wenn du während oder nach einem Lauf eines dieser Zeichen bemerkst:</p>
<ul>
<li>Schmerzen oder Druck in der Brust, auch wenn sie in einen Arm, den Kiefer oder den Rücken ausstrahlen</li>
<li>Ohnmacht oder das Gefühl, gleich ohnmächtig zu werden</li>
<li>Atemnot, die in Ruhe nicht nachlässt</li>
<li>Verwirrtheit oder ein sehr heißer Körper an einem warmen Tag</li>
</ul>
<p>Sprich mit einer Ärztin oder einem Arzt, bevor du mit dem Laufen anfängst, wenn du eine Herz-, Lungen- oder Stoffwechselkrankheit hast, schwanger bist oder seit Jahren keinen Sport gemacht hast.</p>`,
  },
  7: {
    title: 'Muskelkater oder Verletzung?',
    excerpt: 'Das eine vergeht von selbst. Das andere braucht deine Hilfe.',
    content: `<p><strong>Muskelkater</strong> fühlt sich steif und dumpf an, meist auf beiden Seiten. Er beginnt etwa einen Tag nach dem Training und lässt in ein paar Tagen nach. Leichte Bewegung tut gut.</p>
<p><strong>Eine Verletzung</strong> schmerzt an einer Stelle, oft stechend. Beim Laufen wird es schlimmer, oder du hinkst oder siehst eine Schwellung. Hör auf zu laufen und warte ein paar Tage ab. Lass dich untersuchen, wenn es nach ein bis zwei Wochen nicht besser ist, und sofort, wenn du das Bein nicht belasten kannst.</p>`,
  },
  8: {
    title: 'Richtig angezogen für den Winterlauf',
    excerpt: 'Wenn dir an der Tür etwas kalt ist, passt es.',
    content: `<p>Beim Laufen wird dir warm. Zieh dich also an, als wäre es etwa 10 °C wärmer.</p>
<ul>
<li>Trag dünne Schichten, die den Schweiß nach außen leiten. In nasser Baumwolle frierst du.</li>
<li>Schütze zuerst Hände und Ohren.</li>
<li>Trag im Dunkeln etwas Helles mit Reflektoren und lauf dort, wo es beleuchtet ist.</li>
</ul>
<p>Lauf bei Glatteis drinnen oder warte einen Tag. Zieh dir zu Hause gleich etwas Trockenes an. Kalte Luft kann Asthma auslösen: Nimm dein Spray mit, wenn du eines brauchst.</p>`,
  },
};
