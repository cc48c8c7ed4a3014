import type { Lesson } from "../theme";

/** Dérivation */
export const derivation: readonly Lesson[] = [
  {
    description: `Une fonction continue ne saute aucune valeur : c’est l’idée du théorème des valeurs intermédiaires.

Si *f* est continue sur *[a ; b]* et si *k* est compris entre *f(a)* et *f(b)*, alors l’équation *f(x) = k* a au moins une solution dans *[a ; b]*.

« Au moins une » : il peut y en avoir trois, ou dix. Et sans la continuité, il peut n’y en avoir aucune.`,
    video: "derivee-l01",
  },
  {
    description: `Ajoute une condition au théorème précédent, et tu sais que la solution est unique. La vidéo le montre sur un dessin.

Si *f* est continue et strictement monotone sur *[a ; b]*, et si *k* est compris entre *f(a)* et *f(b)*, alors *f(x) = k* a une solution et une seule dans *[a ; b]*.

À toi : montre que *{x}^{3} + x − 1 = 0* a une unique solution dans *[0 ; 1]*. Il y a trois choses à écrire : la continuité, la stricte monotonie, et les valeurs aux deux bornes. La calculatrice te donne ensuite *x ≈ 0,68*.`,
    video: "derivee-l02",
  },
  {
    description: `Cette leçon définit le nombre dérivé et le relie à la tangente.

Le quotient *{f(a + h) − f(a)}/{h}* est la pente d’une droite qui coupe la courbe en deux points. Si ce quotient a une limite finie quand *h* tend vers 0, *f* est dérivable en *a*, et cette limite se note *f′(a)*.

C’est la pente de la tangente au point d’abscisse *a*, qui a pour équation *y = f′(a)(x − a) + f(a)*.`,
    video: "derivee-l03",
  },
  {
    description: `Quelle différence y a-t-il entre *f* et *f(x)* ? Plus grande qu’on ne le croit.

*f* est la fonction : une machine. *f(x)* est un nombre : ce qui sort de la machine quand on y met *x*. On dit donc « la fonction *f* est croissante », et non « *f(x)* est croissante ».

Ce n’est pas de la coquetterie. *f′(3)* est la dérivée de *f*, calculée en 3. Si tu dérives le nombre *f(3)*, tu trouves 0.`,
    video: "derivee-l04",
  },
  {
    description: `Cette vidéo calcule un premier nombre dérivé avec la définition, celui de la fonction carré en *a*.

Développe *{(a + h)}^{2} − {a}^{2}*, puis divise par *h*. Il reste *2a + h*, qui tend vers *2a* quand *h* tend vers 0.

Dans quel ordre faut-il procéder ? Simplifie par *h* d’abord, fais tendre *h* vers 0 ensuite. Sinon, tu tombes sur « 0/0 ».`,
    video: "derivee-l05",
  },
  {
    description: `Du nombre dérivé à la fonction dérivée, il n’y a qu’un pas. Une fonction est dérivable sur un intervalle si elle l’est en chacun de ses points. À chaque *x*, on peut alors associer *f′(x)*.

**Le cas à connaître :** la racine carrée est définie sur *[0 ; +∞[*, mais dérivable seulement sur *]0 ; +∞[*. En 0, sa tangente est verticale.`,
    video: "derivee-l06",
  },
  {
    description: `Les premières formules de dérivation, pour ne plus repasser par la définition à chaque fois :

• Une constante a pour dérivée 0.
• *x* a pour dérivée 1, et *{x}^{2}* a pour dérivée *2x*.
• *{x}^{n}* a pour dérivée *n{x}^{n−1}*, pour tout entier *n ≥ 1*.
• *{1}/{x}* a pour dérivée *−{1}/{{x}^{2}}*, pour *x ≠ 0*.

Une somme se dérive terme à terme, et une constante qui multiplie reste devant. Avec cela, tu sais déjà dériver tous les polynômes : essaie *5{x}^{3} − 4x + 7*.`,
    video: "derivee-l07",
  },
  {
    description: `Tu complètes ici ta liste avec les dérivées des fonctions usuelles.

• *{2}√{x}* a pour dérivée *{1}/{2{2}√{x}}*, pour *x ＞ 0*.
• *{e}^{x}* a pour dérivée *{e}^{x}*.
• *ln x* a pour dérivée *{1}/{x}*, pour *x ＞ 0*.
• *sin x* a pour dérivée *cos x*.
• *cos x* a pour dérivée *−sin x*.

Le signe moins va avec le cosinus. Pour t’en souvenir, pense à la courbe : juste après 0, le cosinus descend et le sinus monte.`,
    video: "derivee-l08",
  },
  {
    description: `Cette leçon montre comment dériver une fonction composée : une fonction *u* placée dans une autre. Là où *u* est dérivable :

• *{u}^{n}* a pour dérivée *nu′{u}^{n−1}*, pour tout entier *n ≥ 1* ;
• *{e}^{u}* a pour dérivée *u′{e}^{u}* ;
• *ln u* a pour dérivée *{u′}/{u}*, si *u ＞ 0* ;
• *{2}√{u}* a pour dérivée *{u′}/{2{2}√{u}}*, si *u ＞ 0*.

Le facteur *u′* est présent partout, et c’est lui que l’on oublie. Dérive *{(3x + 1)}^{4}* : si tu trouves *4{(3x + 1)}^{3}*, il te manque un 3.`,
    video: "derivee-l09",
  },
  {
    description: `Voici une méthode en deux temps pour dériver une fonction compliquée sans te perdre.

• D’abord, nomme la forme principale : somme, produit, quotient ou composée ?
• Ensuite, écris la formule de cette forme, et remplace.

Pour un produit, *(uv)′ = u′v + uv′*. Pour un quotient, *({u}/{v})′ = {u′v − uv′}/{{v}^{2}}*, là où *v* ne s’annule pas.

Quelle est la forme principale de *x{e}^{−x}* ? C’est un produit, même s’il contient une composée. Sa dérivée est *(1 − x){e}^{−x}*.`,
    video: "derivee-l10",
  },
  {
    description: `Le signe de la dérivée donne les variations de la fonction : voici comment en faire un tableau.

Sur un intervalle où *f′* est strictement positive, *f* est strictement croissante. Sur un intervalle où *f′* est strictement négative, *f* est strictement décroissante.

Ne confonds pas les deux lignes du tableau : le signe concerne *f′*, la flèche concerne *f*. Une fonction peut très bien être négative et croissante.

Dresse le tableau de *{x}^{3} − 3x* avant de regarder. Tu dois trouver trois flèches.`,
    video: "derivee-l11",
  },
  {
    description: `Où une fonction est-elle la plus grande, où est-elle la plus petite ? Cette leçon cherche ses extremums locaux.

Si *f* est dérivable sur un intervalle ouvert et admet un extremum local en *a*, alors *f′(a) = 0*. La réciproque est fausse : la dérivée de *{x}^{3}* s’annule en 0, et pourtant la fonction ne fait que monter. Mais si *f′* s’annule **en changeant de signe**, tu tiens bien un extremum.

Un problème concret : parmi les rectangles de périmètre 20, lequel a la plus grande aire ? Appelle *x* un côté, écris l’aire, et dérive.`,
    video: "derivee-l12",
  },
];
