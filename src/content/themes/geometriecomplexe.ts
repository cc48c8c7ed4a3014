import type { Theme } from "../theme";

/** Géométrie complexe */
export const geometriecomplexe: Theme = {
  essential: {
    introduction:
      "Les nombres complexes sont un formidable OUTIL de géométrie. Dans un repère, ils deviennent des points et des vecteurs : tu peux DESSINER tes calculs, et calculer sur un dessin.<br><br>Dans toute la fiche, le repère (O ; vec u, vec v) est orthonormé et direct. J'écris vec u pour le vecteur u : dans ta copie, mets une flèche au-dessus.<br><br>Voici cinq réflexes pour l'épreuve. Prends une feuille et dessine en même temps que tu lis : tout devient plus simple :]",
    bubbles: [
      "Un nombre complexe z = x+iy, avec x et y réels, se dessine de DEUX façons :<br> → comme un POINT : M, de coordonnées (x ; y). On dit que z est l'AFFIXE de M ;<br> → comme un VECTEUR qui a les mêmes coordonnées : vec OM.<br><br>Si A a pour affixe a et B pour affixe b, alors vec AB a pour affixe b-a. C'est l'arrivée MOINS le départ.<br><br>Exemple : a = 1+i et b = 4+3i.<br>b-a = 3+2i<br>Les coordonnées de vec AB sont (3 ; 2).",
      "Place le point M d'affixe z = 1+i, et trace le segment [OM].<br> → Le MODULE est la distance de O à M :<br>|z| = {2}√{{1}^{2}+{1}^{2}} = {2}√{2}<br> → L'ARGUMENT est l'angle orienté qui va de l'axe des abscisses à vec OM. Ici, M est sur la diagonale d'un carré : l'angle mesure 45°.<br>arg(z) = {π}/{4}<br><br>À retenir :<br> • |z| = OM<br> • arg(z) = (vec u, vec OM), à un multiple de 2π près, si z ≠ 0",
      "Le module d'une DIFFÉRENCE est une LONGUEUR. Si A, B, C et M ont pour affixes a, b, c et z :<br><br>|b-a| = AB<br><br> • Exemple 1 : a = 1, b = 2+3i et c = 4-i.<br>AB = |1+3i| = {2}√{10}<br>AC = |3-i| = {2}√{10}<br>Donc ABC est ISOCÈLE en A.<br><br> • Exemple 2 : que veut dire |z+2-i| = 3 ? Fais apparaître une différence :<br>|z-(-2+i)| = 3<br>M est à la distance 3 du point d'affixe -2+i. Il décrit donc un CERCLE de rayon 3.<br><br> • Exemple 3 : un quotient de modules est un RAPPORT de longueurs. Avec A et B distincts, et z ≠ b :<br>{|z-a|}/{|z-b|} = {AM}/{BM}<br>S'il vaut 1, M est à la même distance de A et de B : il est sur la MÉDIATRICE de [AB].",
      "L'affixe du MILIEU de [AB] est la moyenne des affixes de A et de B :<br><br>{a+b}/{2}<br><br>Exemple : a = 1+4i et b = 5-2i.<br>{1+4i+5-2i}/{2} = {6+2i}/{2} = 3+i<br>Le milieu a pour coordonnées (3 ; 1).",
      "L'argument d'une différence est un ANGLE, toujours à un multiple de 2π près. Si A et B sont distincts :<br><br>arg(b-a) = (vec u, vec AB)<br><br>Pour un QUOTIENT, avec C distinct de A lui aussi :<br><br>arg({c-a}/{b-a})<br>= arg(c-a)-arg(b-a)<br>= (vec u, vec AC)<br>    -(vec u, vec AB)<br>= (vec AB, vec u)<br>    +(vec u, vec AC)<br>= (vec AB, vec AC)<br><br>J'ai utilisé deux règles sur les angles orientés :<br> • changer l'ordre des vecteurs change le signe de l'angle ;<br> • deux angles qui s'enchaînent s'ajoutent.<br><br>Pour prouver que ABC est RECTANGLE en A, tu as le choix :<br> → avec les longueurs : vérifie que {AB}^{2}+{AC}^{2} = {BC}^{2}, et cite la réciproque du théorème de Pythagore ;<br> → avec l'angle : vérifie que (vec AB, vec AC) vaut {π}/{2} ou -{π}/{2}.<br><br>Exemple : a = 1, b = 3+i et c = 2i.<br>{c-a}/{b-a} = {-1+2i}/{2+i} = i<br>L'argument de i est {π}/{2} : l'angle est droit. Et |i| = 1, donc AC = AB. Le triangle est rectangle ET isocèle ;]",
    ],
  },
  lessons: [
    {
      description: `Un nombre complexe se dessine : c’est un point du plan.

Si *x* et *y* sont réels, au nombre *z = x + iy* correspond le point de coordonnées *(x ; y)*, dans un repère orthonormé direct. On dit que *z* est l’affixe de ce point. Le module de *z* est la distance du point à l’origine. Si *z ≠ 0*, son argument est l’angle qui donne la direction du point.

Place les points d’affixes *1 + i*, *−2i* et *−3* sur une feuille. Lis sur ton dessin le module et un argument de chacun, presque sans calcul.`,
      video: "affixes-l01",
    },
    {
      description: `On apprend ici à traduire les affixes en distances et en angles. Le repère est orthonormé direct, d’origine *O*, et (Geometrie_complexe_i.png) est le vecteur unitaire de l’axe des réels.

**Pour un point.** Si *A* n’est pas l’origine, l’argument de son affixe est l’angle (Geometrie_complexe_iOA.png), à *2π* près.

**Pour un vecteur.** L’affixe de (Geometrie_complexe_AB.png) s’obtient par une soustraction, l’arrivée moins le départ : (Geometrie_complexe_zAB.png) *= {z}_{B} − {z}_{A}*.

**Pour une distance.** Le module de *{z}_{B} − {z}_{A}* est la longueur du vecteur (Geometrie_complexe_AB.png). Avec les coordonnées, cela donne (Geometrie_complexe_sqrt.png).

**Pour un angle.** Si *A* et *B* sont distincts, l’argument de *{z}_{B} − {z}_{A}* est l’angle (Geometrie_complexe_iAB.png). Si tu soustrais dans l’autre sens, tu obtiens (Geometrie_complexe_iBA.png) : un demi-tour d’écart, soit *π*.`,
      video: "affixes-l02",
    },
    {
      description: `Les formules à retenir en géométrie complexe tiennent en deux lignes.

• Distance : *AB = |{z}_{B} − {z}_{A}|*.
• Angle : (Reflexes_avoir_en_geometrie_complexe_1.png), à *2π* près, si *A ≠ B* et *C ≠ D*.

Regarde bien l’ordre. Le vecteur du dénominateur vient en premier dans l’angle.

Quand un énoncé te donne un quotient d’affixes, calcule son module **et** son argument. Le premier compare deux longueurs, le second mesure un angle.`,
      video: "affixes-l03",
    },
    {
      description: `Cette vidéo démontre qu’un triangle est rectangle, à partir des affixes de ses sommets : *{z}_{A} = 1 + i*, *{z}_{B} = 3 + 2i* et *{z}_{C} = 3i*.

Commence par un dessin, pour deviner où se trouve l’angle droit. Calcule ensuite *{{z}_{C} − {z}_{A}}/{{z}_{B} − {z}_{A}}*. Le résultat est étonnamment simple.

Son argument te donne l’angle droit. Que t’apprend son module sur ce triangle ?`,
      video: "affixes-l04",
    },
    {
      description: `On calcule ici l’affixe du milieu d’un segment, puis celle de l’image d’un point par une transformation.

Le milieu *J* de *[AB]* a pour affixe la moyenne des deux affixes :

[Calculer_laffixe_du_milieu_dun_segment_1.png 150]

Cette formule réunit en une seule ligne les deux que tu connais pour les coordonnées :

[Calculer_laffixe_du_milieu_dun_segment_2.png 150]

Si *M* a pour affixe *z*, son image *M′* a pour affixe *z′*, avec :
• *z′ = z + b* pour la translation dont le vecteur a pour affixe *b* ;
• *z′ − ω = k(z − ω)* pour l’homothétie de rapport *k*, réel non nul, dont le centre a pour affixe *ω* ;
• *z′ − ω = {e}^{iθ}(z − ω)* pour la rotation d’angle *θ* dont le centre a pour affixe *ω*.

À toi : fais tourner le point d’affixe *2 + i* d’un quart de tour autour de l’origine, dans le sens direct. Un quart de tour, c’est une multiplication par *i*.`,
      video: "affixes-l05",
    },
  ],
  pastPaper: {
    description: "Un problème de géométrie complexe où les points forment aussi une suite.",
    video: "affixes-ann",
  },
};
