import type { Theme } from "../theme";

/** SPÉ Arithmétique */
export const speArithmetique: Theme = {
  lessons: [
    {
      description: `Cette leçon définit les congruences. Soit *n ≥ 1* un entier. Deux entiers *a* et *b* sont congrus modulo *n* si *a − b* est un multiple de *n*. On écrit *a ≡ b (mod n)*.

Tu t’en sers tous les jours : 17 heures et 5 heures se lisent au même endroit du cadran, car *17 ≡ 5 (mod 12)*.

On énonce aussi la propriété à retenir : *a* et *b* sont congrus modulo *n* si et seulement s’ils ont le même reste dans la division par *n*.

Quel est le reste de *−1* dans la division par 7 ? Attention, un reste n’est jamais négatif.`,
      video: "arithmet-01",
    },
    {
      description: `Pourquoi deux nombres congrus ont-ils le même reste ? Voici la démonstration.

Écris les deux divisions : *a = nq + r* et *b = nq′ + r′*, où *r* et *r′* sont compris entre 0 et *n − 1*. Puis soustrais.

Un sens est immédiat. Pour l’autre, tout repose sur une remarque : *r − r′* est un multiple de *n*, strictement compris entre *−n* et *n*. Combien y en a-t-il ?`,
      video: "arithmet-02",
    },
    {
      description: `Cette leçon donne les règles de calcul des congruences et démontre la première. Si *a ≡ b (mod n)* et *c ≡ d (mod n)*, alors :

• *a + c ≡ b + d (mod n)*
• *ac ≡ bd (mod n)*
• *{a}^{k} ≡ {b}^{k} (mod n)*, pour tout entier *k ≥ 1*

**Attention :** on ne simplifie pas comme dans une égalité. On a *2 × 3 ≡ 2 × 0 (mod 6)*, mais 3 et 0 ne sont pas congrus modulo 6.

Un exercice qui paraît impossible : trouve le reste de *{2}^{100}* dans la division par 7. Commence par *{2}^{3}*.`,
      video: "arithmet-03",
    },
  ],
};
