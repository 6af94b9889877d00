import type { en } from './en';

export const it: typeof en = {
  1: {
    title: 'Le tue prime settimane di corsa',
    excerpt: 'Corri un po’, cammina un po’ e torna dopodomani.',
    content: `<p>Cuore e polmoni si allenano in poche settimane. Tendini e ossa hanno bisogno di mesi, quindi il piano migliore per iniziare sembra quasi troppo facile.</p>
<ul>
<li><strong>Alterna corsa e camminata.</strong> Corri un minuto, cammina due e ricomincia.</li>
<li><strong>Riposa tra una corsa e l’altra.</strong> Due o tre corse alla settimana bastano, con almeno un giorno di pausa in mezzo.</li>
<li><strong>Cambia una cosa alla volta.</strong> Prima corri più a lungo, poi più veloce, ma mai le due cose nella stessa settimana.</li>
</ul>
<p>Se una settimana è stata dura, ripetila. Non perdi niente.</p>`,
  },
  2: {
    title: 'Quanto piano è abbastanza piano?',
    excerpt: 'Se riesci a parlare, stai facendo bene.',
    content: `<p>Quasi tutti corrono troppo veloci le corse facili. C’è una prova semplice: <strong>parla</strong>. Se riesci a dire frasi intere, il ritmo è giusto. Se ti escono solo poche parole, rallenta o cammina.</p>
<p>Correre piano allena il cuore, l’energia dei muscoli e la pazienza. E ti lascia le forze per i pochi allenamenti che devono essere duri.</p>`,
  },
  3: {
    title: 'Scegliere le scarpe giuste',
    excerpt: 'La comodità dice più di qualsiasi etichetta.',
    content: `<p>Nessuna scarpa protegge tutti dagli infortuni. Scegli il paio che è comodo fin dal primo passo.</p>
<ul>
<li>Lascia circa la larghezza di un pollice davanti al dito più lungo.</li>
<li>Provale di pomeriggio, quando i piedi sono un po’ più grandi, e con i calzini che usi per correre.</li>
<li>Il tallone deve stare fermo senza sfregare.</li>
</ul>
<p>Molte scarpe durano da 500 a 800 km. Cambiale quando la suola è consumata o l’ammortizzazione è ormai piatta.</p>`,
  },
  4: {
    title: 'Cosa mangiare prima di correre',
    excerpt: 'Qualcosa di semplice, e con anticipo.',
    content: `<p>Per una corsa facile fino a un’ora non serve niente di speciale. Se durante il giorno hai mangiato normalmente, hai abbastanza energia.</p>
<ul>
<li><strong>Due o tre ore prima:</strong> un pasto normale con carboidrati, come pasta, riso o pane.</li>
<li><strong>Fino a un’ora prima:</strong> un piccolo spuntino, come una banana, se hai fame.</li>
</ul>
<p>I cibi con molti grassi o fibre si digeriscono più lentamente e possono dare fastidio lungo la strada. Se hai il diabete, chiedi al medico come adattare cibo e farmaci alle tue corse.</p>`,
  },
  5: {
    title: 'Quanto bisogna bere?',
    excerpt: 'La sete è una buona guida.',
    content: `<p>Bevi quando hai sete. Nelle corse di meno di un’ora quasi nessuno ha bisogno di bere per strada, a meno che non faccia caldo.</p>
<p>Nelle corse più lunghe, bevi regolarmente piccoli sorsi. <strong>Non sforzarti di bere più di quanto ti va.</strong> Troppa acqua in poco tempo diluisce il sale nel sangue, e può essere pericoloso.</p>
<p>L’urina giallo chiaro durante il giorno è il segno che bevi abbastanza.</p>`,
  },
  6: {
    title: 'Quando fermarsi subito',
    excerpt: 'I pochi segnali che nessuno dovrebbe ignorare.',
    content: `<p>Fermati e <strong>chiama il numero di emergenza</strong> se noti uno di questi segnali durante o dopo una corsa:</p>
<ul>
<li>dolore o pressione al petto, anche se si estende a un braccio, alla mandibola o alla schiena</li>
<li>uno svenimento, o la sensazione di stare per svenire</li>
<li>mancanza di respiro che a riposo non passa</li>
<li>confusione, o il corpo molto caldo in una giornata calda</li>
</ul>
<p>Parla con un medico prima di iniziare a correre se hai una malattia del cuore, dei polmoni o del metabolismo, se sei incinta o se non fai esercizio da anni.</p>`,
  },
  7: {
    title: 'Muscoli indolenziti o infortunio?',
    excerpt: 'Una cosa passa da sola. L’altra ha bisogno del tuo aiuto.',
    content: `<p><strong>I muscoli indolenziti</strong> sono rigidi e fanno un male sordo, di solito da entrambi i lati. Il dolore inizia circa un giorno dopo l’allenamento e passa in pochi giorni. Un po’ di movimento leggero va bene.</p>
<p><strong>Un infortunio</strong> fa male in un punto, spesso con fitte. Peggiora mentre corri, oppure zoppichi o vedi un gonfiore. Smetti di correre e aspetta qualche giorno. Vai dal medico se non migliora in una o due settimane, o subito se non riesci ad appoggiare la gamba.</p>`,
  },
  8: {
    title: 'Come vestirsi per correre d’inverno',
    excerpt: 'Se sulla porta hai un po’ freddo, va bene così.',
    content: `<p>Correre scalda, quindi vestiti come se ci fossero circa 10 °C in più.</p>
<ul>
<li>Indossa strati sottili che portano via il sudore. Il cotone bagnato fa venire freddo.</li>
<li>Copri prima le mani e le orecchie.</li>
<li>Al buio indossa qualcosa di chiaro con elementi riflettenti e corri dove c’è luce.</li>
</ul>
<p>Se il terreno è ghiacciato, corri al chiuso o aspetta un altro giorno. Mettiti vestiti asciutti appena arrivi a casa. L’aria fredda può scatenare l’asma: porta con te l’inalatore, se lo usi.</p>`,
  },
};
