import type { Lesson } from "../theme";

/** Conseils pour Réussir l'épreuve */
export const reussir: readonly Lesson[] = [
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
  { description: "Quatrième point : justifier chaque réponse en une phrase", video: "reussir-l06" },
  {
    description: "Cinquième point : relire chaque calcul dès qu’il est fini",
    video: "reussir-l07",
  },
];
