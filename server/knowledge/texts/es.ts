import type { en } from './en';

export const es: typeof en = {
  1: {
    title: 'Tus primeras semanas corriendo',
    excerpt: 'Corre un poco, camina un poco y vuelve pasado mañana.',
    content: `<p>El corazón y los pulmones se ponen en forma en pocas semanas. Los tendones y los huesos necesitan meses, así que el mejor plan para empezar parece casi demasiado fácil.</p>
<ul>
<li><strong>Alterna correr y caminar.</strong> Corre un minuto, camina dos y repite.</li>
<li><strong>Descansa entre carreras.</strong> Con dos o tres por semana basta, y al menos un día de descanso entre ellas.</li>
<li><strong>Cambia una sola cosa a la vez.</strong> Primero corre más tiempo y después más rápido, pero nunca las dos cosas en la misma semana.</li>
</ul>
<p>Si una semana te ha costado, repítela. No pierdes nada.</p>`,
  },
  2: {
    title: '¿Cómo de despacio hay que correr?',
    excerpt: 'Si puedes hablar, lo estás haciendo bien.',
    content: `<p>Casi todo el mundo corre demasiado rápido en las carreras suaves. Hay una prueba sencilla: <strong>habla</strong>. Si puedes decir frases enteras, el ritmo es el correcto. Si solo te salen unas palabras, baja el ritmo o camina.</p>
<p>Correr despacio entrena el corazón, la energía de los músculos y la paciencia. Además, te deja con fuerzas para los pocos entrenamientos que sí deben ser duros.</p>`,
  },
  3: {
    title: 'Zapatillas que te queden bien',
    excerpt: 'La comodidad dice más que cualquier etiqueta.',
    content: `<p>Ninguna zapatilla protege a todo el mundo de las lesiones. Elige el par que te resulte cómodo desde el primer paso.</p>
<ul>
<li>Deja más o menos el ancho de un pulgar delante del dedo más largo.</li>
<li>Pruébatelas por la tarde, cuando los pies están un poco más grandes, y con los calcetines con los que corres.</li>
<li>El talón debe quedar sujeto sin rozar.</li>
</ul>
<p>Muchos pares duran entre 500 y 800 km. Cámbialas cuando la suela esté gastada o la amortiguación se note hundida.</p>`,
  },
  4: {
    title: 'Qué comer antes de correr',
    excerpt: 'Algo sencillo y con tiempo.',
    content: `<p>Para una carrera suave de hasta una hora no necesitas nada especial. Si has comido con normalidad durante el día, tienes energía suficiente.</p>
<ul>
<li><strong>Dos o tres horas antes:</strong> una comida normal con hidratos de carbono, como pasta, arroz o pan.</li>
<li><strong>Hasta una hora antes:</strong> algo pequeño, como un plátano, si tienes hambre.</li>
</ul>
<p>La comida con mucha grasa o fibra tarda más en digerirse y puede sentarte mal por el camino. Si tienes diabetes, pregunta a tu médico cómo ajustar la comida y la medicación a tus carreras.</p>`,
  },
  5: {
    title: '¿Cuánto hay que beber?',
    excerpt: 'La sed es una buena guía.',
    content: `<p>Bebe cuando tengas sed. En carreras de menos de una hora casi nadie necesita nada por el camino, salvo que haga calor.</p>
<p>En carreras más largas, da sorbos pequeños con regularidad. <strong>No te obligues a beber más de lo que te apetece.</strong> Demasiada agua en poco tiempo diluye la sal de la sangre, y eso puede ser peligroso.</p>
<p>Si durante el día la orina es de color amarillo claro, bebes lo suficiente.</p>`,
  },
  6: {
    title: 'Cuándo parar de inmediato',
    excerpt: 'Las pocas señales que nadie debería pasar por alto.',
    content: `<p>Para y <strong>llama a emergencias</strong> si notas alguna de estas señales durante una carrera o después:</p>
<ul>
<li>dolor o presión en el pecho, también si se extiende a un brazo, la mandíbula o la espalda</li>
<li>un desmayo, o la sensación de que vas a desmayarte</li>
<li>falta de aire que no mejora al descansar</li>
<li>confusión, o el cuerpo muy caliente en un día de calor</li>
</ul>
<p>Habla con un médico antes de empezar a correr si tienes una enfermedad del corazón, de los pulmones o del metabolismo, si estás embarazada o si llevas años sin hacer ejercicio.</p>`,
  },
  7: {
    title: '¿Agujetas o lesión?',
    excerpt: 'Una cosa se pasa sola. La otra necesita tu ayuda.',
    content: `<p><strong>Las agujetas</strong> son una rigidez y un dolor sordo, casi siempre en los dos lados. Empiezan más o menos un día después del entrenamiento y se van en pocos días. Moverse con suavidad va bien.</p>
<p><strong>Una lesión</strong> duele en un punto, a menudo con pinchazos. Empeora al correr, o cojeas o ves una hinchazón. Deja de correr y dale unos días. Ve al médico si no mejora en una o dos semanas, o enseguida si no puedes apoyar la pierna.</p>`,
  },
  8: {
    title: 'Cómo vestirse para correr en invierno',
    excerpt: 'Si al salir tienes un poco de frío, vas bien.',
    content: `<p>Al correr entras en calor, así que vístete como si hiciera unos 10 °C más.</p>
<ul>
<li>Lleva capas finas que saquen el sudor. El algodón mojado da frío.</li>
<li>Protege primero las manos y las orejas.</li>
<li>De noche, lleva algo claro con reflectantes y corre por zonas iluminadas.</li>
</ul>
<p>Si hay hielo en el suelo, corre en interior o espera a otro día. Ponte ropa seca en cuanto llegues a casa. El aire frío puede desencadenar una crisis de asma: lleva tu inhalador si usas uno.</p>`,
  },
};
