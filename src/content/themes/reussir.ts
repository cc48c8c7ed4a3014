import type { Theme } from "../theme";

/** Conseils pour Réussir l'épreuve */
export const reussir: Theme = {
  essential: {
    introduction:
      "Une bonne préparation donne CONFIANCE. Une lecture attentive rapporte des points. Les deux s'apprennent, et tu peux commencer aujourd'hui.<br><br>Voici comment je m'y prends. Essaie ces conseils dès ton prochain devoir : le jour de l'épreuve, ils seront devenus des habitudes :]",
    bubbles: [
      "L'épreuve dure QUATRE heures. C'est long, et l'attention finit toujours par s'échapper.<br><br>Mon principe : une seule question existe, celle que j'ai sous les yeux. J'oublie la précédente, et je ne pense pas encore à la suivante.<br><br>Quand je me surprends à rêver, je pose mon stylo, je respire lentement et je me demande : ‘Qu'est-ce que je cherche, là, maintenant ?’ Puis je relis la question en entier.<br><br>Au début, cela demande un effort. Avec l'ENTRAÎNEMENT, cela devient un réflexe.",
      "Un musicien répète avant le concert. Fais comme lui : passe l'épreuve chez toi, PLUSIEURS fois, avant le jour de l'examen.<br><br>Pour que la répétition ressemble au concert, prépare :<br> → un sujet complet, que tu n'as jamais lu ;<br> → une table vide, avec des feuilles, de quoi écrire et ta calculatrice ;<br> → une montre, et quatre heures devant toi ;<br> → ni cours ni corrigé avant la fin ;<br> → un téléphone éteint. Je saurai t'attendre ;]<br><br>Ensuite, corrige-toi et note ce qui t'a coûté du temps ou des points. Tu sauras quoi réviser avant la répétition suivante.",
      "Lis l'énoncé LENTEMENT, un crayon à la main. Une donnée mal lue peut fausser tout un exercice.<br><br>En lisant, je me pose quelques questions :<br> • ‘Qu'est-ce que je sais déjà ?’<br> • ‘Qu'est-ce que je cherche ?’<br> • ‘Où vit x : dans R, dans un intervalle ?’<br> • ‘À quel chapitre cela me fait-il penser ?’<br><br>SOULIGNE les données importantes. Et si tu bloques, reviens à l'énoncé : y a-t-il une donnée que tu n'as pas encore utilisée ?<br><br>Méfie-toi des petits mots, car toute la question peut tourner sur l'un d'eux : ‘strictement’, ‘au moins’, ‘en déduire’, ‘pour tout’.<br>Exemple : obtenir AU MOINS deux fois pile, c'est deux fois ou plus. L'obtenir AU PLUS deux fois, c'est zéro, une ou deux fois.",
      "Quand une question est découpée en a], b] et c], les réponses s'enchaînent. Avant d'attaquer le c], remonte : qu'as-tu obtenu au a] et au b] ?<br><br>Exemple : le 2]a] te fait démontrer une inégalité, et le 2]b] te demande une limite. Il y a de bonnes chances que l'inégalité donne la limite.<br><br>Tu n'as pas su faire le 2]a] ? Si son résultat est DONNÉ dans l'énoncé, comme dans ‘Montrer que f est croissante’, tu as le droit de t'en servir ensuite. Écris ‘D'après la question 2]a]’, et continue.",
      "Donne à chaque exercice un temps PROPORTIONNEL à ses points.<br><br>Exemple : le sujet est noté sur 20 et dure 4 heures, soit 240 minutes. Un exercice sur 5 points mérite :<br>{5}/{20}*240 min = 60 min<br><br>Ce budget ne sert que si tu le tiens :<br> • au début, écris au brouillon l'heure de fin de chaque exercice ;<br> • à l'heure dite, passe au suivant, même au milieu d'une question ;<br> • s'il te reste du temps à la fin, reviens aux questions laissées en route.<br><br>Car il y a deux façons de perdre des points :<br> → rester TROP PEU sur un exercice, et abandonner des questions que tu aurais trouvées ;<br> → y rester TROP LONGTEMPS, et ne plus avoir le temps de faire des questions faciles ailleurs.",
      "Si tu tiens ton budget de temps, tu abordes TOUS les exercices. C'est voulu : chacun contient des questions à ta portée, encore faut-il arriver jusqu'à elles.<br><br>Il y a un chapitre que tu n'aimes pas ? Accorde-lui un peu moins que sa part, par exemple 50 minutes au lieu de 60. Mais ne le saute pas.<br><br>Et souviens-toi de la bulle 4 : une question que tu n'as pas su faire ne t'empêche pas forcément de réussir les suivantes.",
      "Relis chaque calcul et chaque argument DÈS que tu l'as écrit. À la fin de l'épreuve, ce serait trop tard : l'erreur aurait eu le temps de se répandre.<br><br>Relis avec toute ton attention ce qui est ÉCRIT, et non ce que tu voulais écrire. C'est un filtre à erreurs.<br><br>Voici ce que je me dis :<br>‘Le signe moins est-il toujours là ?’<br>‘Ai-je gardé les parenthèses ?’<br>‘Je divise par x : est-ce que x peut être nul ?’<br>‘Une probabilité égale à 1.3 ? Impossible, je reprends.’<br><br>Cela prend dix secondes, et peut te sauver une page entière ;]",
    ],
  },
  lessons: [
    {
      description: `Une astuce pour préparer un contrôle : refais les exercices, au lieu de les relire.

Quand on relit un corrigé, tout paraît évident. Cache-le, prends une feuille blanche et refais l’exercice en entier. À l’endroit où tu bloques, tu sais enfin ce qu’il te reste à apprendre.

Note ce point sur une petite fiche, avec tes mots. La veille du contrôle, ne révise que cette fiche.`,
      video: "reussir-l01",
    },
    {
      description: `Les dix minutes qui précèdent un contrôle comptent. Voici comment y entrer concentré.

Range tes cours : ce que tu lis à la dernière minute se mélange au reste et t’inquiète. Évite aussi les discussions du genre « tu as révisé ça, toi ? ».

Respire lentement, et décide d’une seule chose : ta première action. Par exemple, lire l’énoncé en entier, sans toucher au stylo.`,
      video: "reussir-l02",
    },
    {
      description: `Cette vidéo annonce cinq points à suivre pendant un contrôle et explique le premier : lire l’énoncé comme s’il te parlait.

Souligne les données, et les petits mots qui changent tout : « strictement », « en déduire », « pour tout ». Un « en déduire » te dit où chercher : dans la question juste avant.

Lis aussi les questions suivantes : un « montrer que » donne déjà le résultat. Si tu n’arrives pas à le démontrer, passe à la suite, où tu as le droit de l’utiliser.

Les quatre autres points ont chacun leur vidéo, juste en dessous.`,
      video: "reussir-l03",
    },
    {
      description: "Deuxième point : commencer par ce que tu sais faire",
      video: "reussir-l04",
    },
    { description: "Troisième point : partager ton temps selon le barème", video: "reussir-l05" },
    {
      description: "Quatrième point : justifier chaque réponse en une phrase",
      video: "reussir-l06",
    },
    {
      description: "Cinquième point : relire chaque calcul dès qu’il est fini",
      video: "reussir-l07",
    },
  ],
};
