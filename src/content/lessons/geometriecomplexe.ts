import type { Lesson } from "../theme";

/** Géométrie complexe */
export const geometriecomplexe: readonly Lesson[] = [
  {
    description: `Un nombre complexe se dessine : c’est un point du plan.

Si *x* et *y* sont réels, au nombre *z = x + iy* correspond le point de coordonnées *(x ; y)*, dans un repère orthonormé direct. On dit que *z* est l’affixe de ce point. Le module de *z* est la distance du point à l’origine. Si *z ≠ 0*, son argument est l’angle qui donne la direction du point.

Place les points d’affixes *1 + i*, *−2i* et *−3* sur une feuille. Lis sur ton dessin le module et un argument de chacun, presque sans calcul.`,
    video: "affixes-l01",
  },
  {
    description: `On apprend ici à traduire les affixes en distances et en angles. Le repère est orthonormé direct, d’origine *O*, et (Geometrie_complexe_i.png) est le vecteur unité de l’axe des réels.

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
];
