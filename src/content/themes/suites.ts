import type { Theme } from "../theme";

/** Suites */
export const suites: Theme = {
  essential: {
    introduction:
      "Autant te le dire tout de suite : cette fiche est LONGUE. Elle compte 18 points.<br><br>Mais chaque bulle ne contient qu'une idée. Donne-lui toute ton attention, fais une pause quand il le faut, et tu en verras le bout :]",
    bubbles: [
      "Une suite est une liste de nombres, rangés dans un ordre et numérotés par des entiers.<br><br>Les parenthèses changent tout :<br> • (Uₙ) est la suite ENTIÈRE ;<br> • Uₙ est UN SEUL de ses termes, le nombre qui porte le numéro n.<br><br>On écrit donc « la suite (Uₙ) est croissante », mais « le terme Uₙ est positif ».",
      "Une suite peut être définie de deux façons.<br><br>Par une formule EXPLICITE, qui donne directement n'importe quel terme. Exemple :<br>Uₙ = {n}^{2}+1<br>U₁₀₀ = {100}^{2}+1 = 10001<br><br>Par RÉCURRENCE : chaque terme se calcule à partir du précédent. Pour connaître U₁₀₀, il faut d'abord tous ceux d'avant. Ne confonds pas avec la DÉMONSTRATION par récurrence de la bulle 17.<br><br>Certaines formules mélangent Uₙ et n. Exemple :<br>U₀ = 1 et Uₙ₊₁ = 2*Uₙ+n<br>Calcule les premiers termes avant de lire la suite !<br> • avec n = 0, U₁ = 2*1+0 = 2<br> • avec n = 1, U₂ = 2*2+1 = 5<br> • avec n = 2, U₃ = 2*5+2 = 12",
      "Une suite est ARITHMÉTIQUE quand on ajoute toujours le même nombre r, sa raison. Si elle commence à U₀ :<br> • Récurrence : Uₙ₊₁ = Uₙ+r<br> • Forme explicite : Uₙ = U₀+n*r<br> • Somme : le nombre de termes, fois la moyenne du premier et du dernier.<br>U₀+U₁+...+Uₙ = (n+1)*{U₀+Uₙ}/{2}<br><br>Exemple, avec U₀ = 3 et r = 2 :<br> • U₁₀ = 3+10*2 = 23<br> • U₀+U₁+...+U₁₀ = 11*{3+23}/{2} = 143<br><br>De U₀ à U₁₀, il y a bien ONZE termes. Compte-les sur tes doigts si tu en doutes ;]",
      "Une suite est GÉOMÉTRIQUE quand on multiplie toujours par le même nombre q, sa raison. Si elle commence à U₀ :<br> • Récurrence : Uₙ₊₁ = q*Uₙ<br> • Forme explicite : Uₙ = U₀*{q}^{n}<br> • Somme, si q ≠ 1 :<br>U₀+U₁+...+Uₙ = U₀*{1-{q}^{n+1}}/{1-q}<br><br>Exemple, avec U₀ = 8 et q = {1}/{2} :<br> • U₃ = 8*{({1}/{2})}^{3} = 1<br> • U₀+U₁+U₂+U₃ = 8*{1-{({1}/{2})}^{4}}/{1-{1}/{2}} = 15<br><br>Pour démontrer qu'une suite est géométrique, je pars de Uₙ₊₁ et je le transforme jusqu'à lire q*Uₙ. Je préfère cela au quotient de deux termes : il n'a de sens que si aucun terme n'est nul.",
      "Beaucoup de suites ne sont NI arithmétiques NI géométriques. N'utilise les formules des bulles 3 et 4 que si l'énoncé le dit, ou si tu l'as démontré.<br><br>Exemple : la suite des carrés 0, 1, 4, 9... On ajoute 1, puis 3 : elle n'est pas arithmétique. On passe de 1 à 4 en multipliant par 4, mais 4 fois 4 ne fait pas 9 : elle n'est pas géométrique.<br><br>Pour dire NON, quelques termes suffisent. Pour dire OUI, il faut une preuve valable pour tout n.",
      "Une suite CONSTANTE, comme 5, 5, 5..., est à la fois :<br> • arithmétique de raison 0, car on ajoute 0 ;<br> • géométrique de raison 1, car on multiplie par 1.<br><br>Elle se cache parfois derrière une récurrence. Exemple :<br>U₀ = 3 et Uₙ₊₁ = {Uₙ+3}/{2}<br>On trouve U₁ = {3+3}/{2} = 3, puis encore 3, et ainsi de suite. Calcule toujours les premiers termes !",
      "POSITIVE ne veut pas dire CROISSANTE. Pour tout n :<br> • positive : Uₙ ≥ 0<br> • croissante : Uₙ₊₁ ≥ Uₙ<br><br>De même, NÉGATIVE ne veut pas dire DÉCROISSANTE :<br> • négative : Uₙ ≤ 0<br> • décroissante : Uₙ₊₁ ≤ Uₙ<br><br>Exemple : la suite 1, {1}/{2}, {1}/{3}, {1}/{4}... reste positive, et pourtant elle descend. C'est comme une température qui baisse sans passer sous zéro.",
      "Pour savoir si une suite monte ou descend, étudie le signe de la DIFFÉRENCE Uₙ₊₁-Uₙ :<br> • si Uₙ₊₁-Uₙ ≥ 0 pour tout n, la suite est croissante ;<br> • si Uₙ₊₁-Uₙ ≤ 0 pour tout n, elle est décroissante.<br><br>Exemple : Uₙ = {n}^{2}+n.<br>Uₙ₊₁-Uₙ<br>= {(n+1)}^{2}+(n+1)-({n}^{2}+n)<br>= 2n+2<br>C'est positif pour tout entier naturel n : la suite est croissante.<br><br>Démontrer que la suite est POSITIVE est une autre question. Là, c'est le signe de Uₙ lui-même qu'il faut étudier.",
      "La limite d'une suite se cherche toujours quand n→+∞, et nulle part ailleurs.<br><br>En effet, n est un ENTIER. Il saute de 3 à 4 sans passer entre les deux : il ne peut pas s'approcher de 3 autant qu'on veut, comme le ferait un réel x. Et vers -∞, il n'y a aucun terme.<br><br>C'est pourquoi on dit simplement « la limite de la suite ».",
      "Une suite qui tend vers +∞ n'est pas forcément CROISSANTE. Elle peut reculer de temps en temps.<br><br>Exemple : Uₙ = n+2*sin(n).<br> • Un sinus est compris entre -1 et 1, donc Uₙ ≥ n-2. Comme n-2→+∞, la bulle 15 donne Uₙ→+∞.<br> • Pourtant, U₂ ≈ 3.82 et U₃ ≈ 3.28 : la suite a reculé.<br><br>Et dans l'autre sens ? Une suite croissante ne tend pas forcément vers +∞ : elle peut plafonner.",
      "Deux mots à ne pas mélanger :<br> • CONVERGENTE : la suite a une limite FINIE, c'est-à-dire un nombre ;<br> • DIVERGENTE : tous les autres cas.<br><br>Une suite peut donc diverger de deux façons :<br> • elle tend vers +∞ ou vers -∞, comme {n}^{2}→+∞ ;<br> • elle n'a pas de limite du tout, comme {(-1)}^{n}, qui vaut 1, -1, 1, -1...",
      "Pour une suite ARITHMÉTIQUE, regarde sa raison r :<br> → r ＞ 0 : elle est croissante et tend vers +∞ ;<br> → r = 0 : elle est constante ;<br> → r ＜ 0 : elle est décroissante et tend vers -∞.<br><br>Pour la suite des PUISSANCES {q}^{n}, regarde q :<br> → q ＞ 1 : elle est croissante et tend vers +∞ ;<br> → q = 1 : elle est constante, égale à 1 ;<br> → 0 ＜ q ＜ 1 : elle est décroissante et tend vers 0 ;<br> → q = 0 : elle est nulle à partir du rang 1 ;<br> → -1 ＜ q ＜ 0 : elle change sans cesse de signe, mais tend vers 0 ;<br> → q ≤ -1 : elle n'a pas de limite.<br><br>Un coefficient NÉGATIF devant la puissance renverse la variation. Exemple :<br> → {({1}/{2})}^{n} DÉCROÎT vers 0 ;<br> → -3*{({1}/{2})}^{n} CROÎT vers 0, avec les termes -3, -1.5, -0.75...",
      "Une suite peut avoir un plancher ou un plafond :<br> • MINORÉE : il existe un nombre m tel que Uₙ ≥ m pour tout n ;<br> • MAJORÉE : il existe un nombre M tel que Uₙ ≤ M pour tout n ;<br> • BORNÉE : les deux à la fois.<br><br>Exemple : pour tout entier naturel n,<br>0 ≤ {1}/{n+1} ≤ 1<br>Cette suite est bornée.<br><br>Le plancher et le plafond doivent être des CONSTANTES. Écrire {n}^{2} ≤ {n}^{2}+1 ne prouve pas que la suite des carrés est majorée : ce plafond monte avec elle !",
      "Comment prouver qu'une suite est majorée ou minorée ? Voici trois pistes :<br> → relis les questions PRÉCÉDENTES : une inégalité ou un tableau de variations y répond peut-être déjà ;<br> → fais apparaître une fraction POSITIVE que l'on retire ou que l'on ajoute ;<br> → si la suite est définie par récurrence, pense à la DÉMONSTRATION par récurrence de la bulle 17.<br><br>Exemple de la deuxième piste :<br>Uₙ = {2n+1}/{n+1} = 2-{1}/{n+1}<br>Or {1}/{n+1} ＞ 0, donc Uₙ ＜ 2 pour tout n : la suite est majorée par 2.",
      "Retiens cinq théorèmes sur les limites. Trois COMPARENT des suites, à partir d'un certain rang :<br> → si Uₙ ≥ Vₙ et Vₙ→+∞, alors Uₙ→+∞ ;<br> → si Uₙ ≤ Vₙ et Vₙ→-∞, alors Uₙ→-∞ ;<br> → si Vₙ ≤ Uₙ ≤ Wₙ, et si (Vₙ) et (Wₙ) ont la même limite finie L, alors Uₙ→L. C'est le théorème des GENDARMES.<br><br>Deux concernent les suites MONOTONES :<br> → une suite croissante et majorée converge ;<br> → une suite décroissante et minorée converge.<br><br>Exemple : si Uₙ ＞ n² pour tout n, alors Uₙ→+∞, car n²→+∞.<br><br>Attention, les deux derniers ne donnent pas la VALEUR de la limite. Une suite croissante et majorée par 5 converge, mais peut-être vers 4.",
      "Une relation vraie POUR TOUT n est une mine d'or : tu peux y remplacer n par l'entier naturel de ton choix.<br><br>Exemple : pour tout n,<br>Uₙ₊₁ = {Uₙ+6}/{3}<br> • Avec 0 à la place de n :<br>U₁ = {U₀+6}/{3}<br> • Avec n+1 à la place de n :<br>Uₙ₊₂ = {Uₙ₊₁+6}/{3}<br><br>Tu peux aussi passer à la LIMITE, si tu sais déjà que la suite converge vers un nombre L. Uₙ₊₁ tend alors vers L, lui aussi :<br>L = {L+6}/{3}<br>3L = L+6<br>L = 3<br><br>Les inégalités passent aussi à la limite, mais au sens LARGE : si 0 ≤ Uₙ ≤ 5 pour tout n, alors 0 ≤ L ≤ 5.",
      "La DÉMONSTRATION par récurrence sert à prouver une propriété pour tous les entiers n. Penses-y quand Uₙ₊₁ est donné en fonction de Uₙ.<br><br>Nomme d'abord la propriété. Exemple : Pₙ est la phrase « Uₙ ≥ 2 ». Une phrase est VRAIE ou FAUSSE. Elle n'est jamais égale à un nombre : n'écris pas Pₙ = 2.<br><br>Repère ensuite le premier rang, souvent 0, parfois 1. Puis trois phrases portent toute la preuve :<br> → « P₀ est vraie. » Vérifie-le par un calcul.<br> → « Soit n un entier naturel. Supposons que Pₙ soit vraie, et montrons que Pₙ₊₁ l'est aussi. » C'est le cœur du travail.<br> → « P₀ est vraie, et chaque propriété vraie entraîne la suivante : Pₙ est donc vraie pour tout entier naturel n. »<br><br>Tu trouveras des démonstrations complètes parmi les leçons du thème.",
      "L'énoncé introduit une suite AUXILIAIRE (Vₙ), et demande de prouver qu'elle est géométrique. Calcule Vₙ₊₁, et cherche à lire q*Vₙ.<br><br>Exemple :<br>Uₙ₊₁ = {1}/{2}*Uₙ+3<br>Vₙ = Uₙ-6<br>On calcule :<br>Vₙ₊₁ = Uₙ₊₁-6<br>= {1}/{2}*Uₙ-3<br>La raison n'apparaît pas ? Remplace Uₙ par Vₙ+6 :<br>Vₙ₊₁ = {1}/{2}*(Vₙ+6)-3<br>= {1}/{2}*Vₙ<br><br>Il y a un RACCOURCI : mettre {1}/{2} en facteur dès la deuxième ligne. On lit {1}/{2}*(Uₙ-6), et la parenthèse est Vₙ.<br><br>Cette idée marche aussi avec des quotients. Exemple, avec U₀ = 3, donc des termes tous positifs :<br>Uₙ₊₁ = {3Uₙ+2}/{Uₙ+2}<br>Vₙ = {Uₙ-2}/{Uₙ+1}<br>On calcule :<br>Vₙ₊₁ = {{3Uₙ+2}/{Uₙ+2}-2}/{{3Uₙ+2}/{Uₙ+2}+1}<br>Multiplie en haut et en bas par Uₙ+2, puis mets 4 en facteur :<br>Vₙ₊₁ = {Uₙ-2}/{4Uₙ+4}<br>= {1}/{4}*{Uₙ-2}/{Uₙ+1}<br>= {1}/{4}*Vₙ<br><br>Tu es au bout des 18 points. Bravo :]",
    ],
  },
  lessons: [
    {
      description: `Cette leçon rappelle comment une suite est définie, et ce que veut dire « avoir une limite ».

Une suite peut être donnée par une formule, comme *{u}_{n} = {n}^{2} + 1* : on calcule alors *{u}_{100}* directement. Elle peut aussi être donnée par récurrence : chaque terme se calcule à partir du précédent, et il faut un premier terme pour démarrer.

[rappels_suites_et_limites.png]

Une suite converge si ses termes se rapprochent autant que l’on veut d’un nombre *ℓ*, et en restent proches. Sinon, elle diverge : soit elle tend vers *+∞* ou *−∞*, soit elle n’a pas de limite, comme *{(−1)}^{n}*.

Pour vérifier que tu as compris : *{u}_{0} = 3* et *{u}_{n+1} = 2{u}_{n} − 1*. Calcule les quatre premiers termes. La suite est-elle arithmétique ? géométrique ?`,
      video: "suite-les01",
    },
    {
      description: `Voici les calculs de limites les plus classiques, du plus simple au plus piégeux.

Essaie ces trois-là avant de regarder :
• *{u}_{n} = {2n + 1}/{n + 3}*
• *{v}_{n} = {n}^{2} − 5n*
• *{w}_{n} = {3}^{n} − {2}^{n}*

Une seule idée suffit pour les trois : mettre en facteur le terme qui grandit le plus vite. Tu dois trouver 2, puis deux fois *+∞*.

**Le réflexe à perdre :** « *+∞ − ∞* égale 0 ». C’est une forme indéterminée. La deuxième suite en est la preuve.`,
      video: "suite-les02",
    },
    { description: "Les suites arithmétiques et géométriques :", video: "suite-les03" },
    { description: "Trouver une limite par comparaison :", video: "suite-les04" },
    { description: "Exercice sur une suite définie par récurrence :", video: "suite-les05" },
    { description: "Le raisonnement par récurrence, étape par étape :", video: "suite-les06" },
    { description: "Démontrer par récurrence qu’une suite est majorée :", video: "suite-les07" },
    {
      description: "Un problème complet type bac, avec une récurrence à rédiger :",
      video: "suite-les08",
    },
  ],
  pastPaper: { video: "suite-annal" },
};
