import type { Theme } from "../theme";

/** Dérivation */
export const derivation: Theme = {
  essential: {
    introduction:
      "Tu as rencontré le nombre dérivé en Première : c'est la pente de la tangente à une courbe.<br><br>À l'examen, la dérivée est ton outil pour étudier une fonction.<br><br>Pourquoi ? Parce que son SIGNE donne les variations : là où la dérivée est positive, la fonction monte.<br><br>Ces bulles te rappellent comment dériver, trouver ce signe, et t'en servir. Un même exemple t'accompagne de l'une à l'autre :]",
    bubbles: [
      "Deux étapes suffisent pour dériver une fonction, même compliquée.<br><br>ÉTAPE 1 : reconnais la forme principale. Avec u et v dérivables :<br> • somme : (u+v)' = u'+v'<br> • produit : (u*v)' = u'*v+u*v'<br> • quotient : ({u}/{v})' = {u'*v-u*v'}/{{v}^{2}}, si v ne s'annule pas<br> • logarithme : (ln(u))' = {u'}/{u}, si u est strictement positive<br><br>ÉTAPE 2 : applique sa formule. Si u ou v est encore compliqué, recommence les deux étapes sur ce morceau.<br><br>Exemple, sur ]0; +∞[ :<br>f(x) = {1+ln(x)}/{{x}^{2}}<br>C'est un QUOTIENT, avec :<br> • u = 1+ln(x) et u' = {1}/{x}<br> • v = {x}^{2} et v' = 2x<br><br>On applique la formule :<br>f'(x) = {{1}/{x}*{x}^{2}-(1+ln(x))*2x}/{{({x}^{2})}^{2}}<br>= {x-(1+ln(x))*2x}/{{x}^{4}}<br><br>Garde les PARENTHÈSES autour de 1+ln(x) : 2x multiplie toute la somme, et le signe moins porte sur tout le produit.<br><br>Et ne simplifie pas trop TÔT. Pour passer de {x}^{4} à {x}^{3} en bas, il faut que x soit en facteur dans TOUT le haut. C'est le travail de la bulle 2.",
      "Une dérivée n'est utile que si l'on peut lire son signe. Termine donc par FACTORISER.<br><br>Reprenons l'exemple de la bulle 1. En haut, x est un facteur commun :<br>f'(x) = {x-(1+ln(x))*2x}/{{x}^{4}}<br>= {x*(1-2*(1+ln(x)))}/{{x}^{4}}<br>= {x*(-1-2*ln(x))}/{{x}^{4}}<br><br>Maintenant, on peut simplifier par x, et sortir le signe moins :<br>f'(x) = -{1+2*ln(x)}/{{x}^{3}}<br><br>Sur ]0; +∞[, regarde chaque partie :<br> • {x}^{3} ＞ 0, donc le bas ne change rien au signe ;<br> • 1+2*ln(x) change de signe : la bulle 3 dit où.<br><br>N'oublie pas le MOINS devant la fraction : f'(x) a le signe contraire de 1+2*ln(x).",
      "Pour trouver le signe d'un morceau de la dérivée, choisis la méthode la plus simple.<br><br> → Regarde d'abord l'INTERVALLE où se trouve x. Exemples :<br> • si x ＞ 0, alors 2x+1 ＞ 0<br> • si x ＞ 3, alors x-3 ＞ 0<br> • si x ＞ 1, alors 1-x ＜ 0<br><br> → Pour un polynôme du SECOND DEGRÉ, cherche les racines. S'il y en a deux, il a le signe du coefficient de {x}^{2}, sauf ENTRE elles. Exemples :<br> • {x}^{2}-3x+2 a pour racines 1 et 2. Il est négatif entre elles, et positif ailleurs.<br> • -{x}^{2}+x+6 a pour racines -2 et 3. Il est positif entre elles, et négatif ailleurs.<br><br> → Pour une expression simple, résous une INÉQUATION avec 0 à droite. Exemple, avec le facteur de la bulle 2 :<br>1+2*ln(x) ＞ 0<br>⇔<br>ln(x) ＞ -{1}/{2}<br>⇔<br>x ＞ {e}^{-{1}/{2}}<br>À cause du MOINS devant la fraction, f'(x) est alors négatif : f croît jusqu'à {e}^{-{1}/{2}}, puis elle décroît.<br><br> → Regarde si tu as DÉJÀ étudié ce morceau. Exemple : tu as montré que g(x) ≤ 0 sur ]0; +∞[. Plus loin, tu trouves :<br>f'(x) = {g(x)}/{{x}^{2}}<br>Le bas est positif, donc f'(x) ≤ 0. C'est déjà fini ;]",
      "Le SIGNE d'une fonction et ses VARIATIONS sont deux choses différentes.<br><br>Le signe dit si la courbe est au-dessus ou au-dessous de l'axe des abscisses. Les variations disent si elle monte ou si elle descend. Une fonction peut être négative et croissante : un plongeur qui remonte est encore sous l'eau.<br><br>Il n'y a qu'UN lien, et il passe par la dérivée : le signe de f' donne les variations de f.<br><br>Quand on te demande le signe de f, n'étudie donc pas celui de f' sans savoir pourquoi. Il te donnera les variations de f, et il faudra encore en déduire son signe.",
      "« Montrer que l'équation a une UNIQUE solution » : il y a deux cas.<br><br>Si l'on demande la valeur EXACTE, résous directement. Exemple, avec la fonction de la bulle 1, sur ]0; +∞[ :<br>{1+ln(x)}/{{x}^{2}} = 0<br>⇔<br>1+ln(x) = 0<br>⇔<br>ln(x) = -1<br>⇔<br>x = {e}^{-1}<br><br>Sinon, utilise le corollaire du théorème des valeurs intermédiaires, ou TVI. Pour l'équation g(x) = k sur [a; b], écris ces trois points :<br> • g est CONTINUE sur [a; b] ;<br> • g est STRICTEMENT monotone sur [a; b] ;<br> • k est compris ENTRE g(a) et g(b).<br><br>Exemple : {e}^{x}-x = 4 sur [1; 2]. On pose g(x) = {e}^{x}-x.<br> • g est dérivable, donc continue.<br> • g'(x) = {e}^{x}-1 ＞ 0 sur [1; 2], donc g est strictement croissante.<br> • g(1) ≈ 1.72 et g(2) ≈ 5.39, et 4 est entre les deux.<br>L'équation a donc une unique solution α dans [1; 2].<br><br>Pour encadrer α à {10}^{-1} près, fais afficher à ta calculatrice le TABLEAU de valeurs de g, avec un pas de 0.1 :<br> • g(1.7) ≈ 3.77, c'est trop petit ;<br> • g(1.8) ≈ 4.25, c'est trop grand.<br>Donc 1.7 ＜ α ＜ 1.8.",
      "Si f est dérivable en a, la TANGENTE à sa courbe au point d'abscisse a est la droite qui épouse la courbe en ce point. Sa pente est f'(a), et son équation :<br>y = f'(a)*(x-a)+f(a)<br><br>Exemple : la tangente à la courbe de f(x) = {e}^{x} au point d'abscisse 0.<br> • f(0) = {e}^{0} = 1<br> • f'(x) = {e}^{x}, donc f'(0) = {e}^{0} = 1<br><br>On remplace :<br>y = 1*(x-0)+1<br>y = x+1<br><br>Calcule f'(x) AVANT de remplacer x par a. Dans l'autre ordre, tu dériverais une constante, et tu trouverais toujours 0.",
      "Parfois, on ne te donne pas f, mais la COURBE de sa dérivée. Lis bien la légende : tout est là.<br><br>Sur cette courbe, ne regarde pas si elle monte ou si elle descend. Regarde son SIGNE, c'est-à-dire sa position par rapport à l'axe des abscisses :<br>là où la courbe de f' est au-dessus de l'axe, f est croissante ;<br>là où elle est au-dessous, f est décroissante.<br><br>C'est le lien de la bulle 4, lu sur un dessin. Et comme dans les bulles 2 et 3, c'est toujours le signe de la dérivée qui décide :]",
    ],
  },
  lessons: [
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
  ],
};
