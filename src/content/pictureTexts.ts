/** What the pictures of the films' descriptions say, read out to those who can't see them. */
export const pictureTexts: Readonly<Record<string, string>> = {
  "Exemple_Exponentielle.png":
    "Montrer que, pour tout réel x, le quotient de e puissance x, moins 1, par e puissance x, plus 1, est égal au quotient de 1 moins e puissance moins x par 1 plus e puissance moins x.",
  "Exemple_Exponentielle_Limite.png":
    "Calculer la limite, quand x tend vers plus l’infini, du quotient de 3 e puissance x, moins 1, par e puissance x, plus 2.",
  "ln_exo_pptes.png":
    "Exprimer à l’aide de ln 2 et de ln 3 : A = ln 24, B = ln de neuf huitièmes, C = ln de racine de 6.",
  "LN_exo_derivation_ln_o_u.png":
    "Soit f(x) = ln(x² + x + 1). 1. Montrer que f est définie et dérivable sur ℝ. 2. Calculer f′(x).",
  "TS_Fonctions_croissance_comparee_1.png":
    "Calculer la limite, quand x tend vers plus l’infini, de e puissance x, moins x³.",
  "TS_Fonctions_croissance_comparee_2.png":
    "Calculer la limite, quand x tend vers plus l’infini, du quotient de x − ln x par x + 1.",
  "TS_Fonctions_continuite_en_un_point_exercice.png":
    "Soit f la fonction définie sur ℝ par f(x) = x² + 1 si x ≤ 1, et f(x) = 4 − 2x si x > 1. f est-elle continue en 1 ?",
  "Equation_du_2nd_degre.png":
    "z₁ est le quotient de −b − i racine de −Δ par 2a, et z₂ celui de −b + i racine de −Δ par 2a.",
  "probas_exo_proba_condi.png":
    "Une urne contient 3 boules rouges et 2 boules bleues. On tire au hasard deux boules, l’une après l’autre, sans remise. Quelle est la probabilité que la seconde soit bleue, sachant que la première est rouge ?",
  "PROBAS_exo_variable_aleatoire.png":
    "On mise 2 €, puis on lance un dé équilibré à six faces. Le 6 rapporte 5 €, le 4 ou le 5 rapporte 2 €, les autres faces ne rapportent rien. X est le gain, mise déduite. Donner la loi de X, puis E(X).",
  "exo_geom_espace.png":
    "d est la droite de représentation paramétrique x = 1 + t, y = −t, z = 2 + t, où t est réel. P est le plan d’équation 2x + y + z − 8 = 0. Montrer que d et P sont sécants, puis trouver leur point d’intersection.",
  "rappels_suites_et_limites.png":
    "Suite arithmétique de raison r : on ajoute r à chaque terme, et le terme de rang n est u₀ + nr. Suite géométrique de raison q : on multiplie chaque terme par q, et le terme de rang n est u₀ × q puissance n. Limite de q puissance n : plus l’infini si q > 1, 1 si q = 1, 0 si −1 < q < 1, pas de limite si q ≤ −1.",
  "Calculer_laffixe_du_milieu_dun_segment_1.png":
    "L’affixe de J est la somme des affixes de A et de B, divisée par 2.",
  "Calculer_laffixe_du_milieu_dun_segment_2.png":
    "L’abscisse de J est la somme des abscisses de A et de B, divisée par 2, et de même pour les ordonnées.",
  "Geometrie_complexe_iOA.png": "(vecteur u ; vecteur OA)",
  "Geometrie_complexe_i.png": "vecteur u",
  "Geometrie_complexe_zAB.png": "z du vecteur AB",
  "Geometrie_complexe_AB.png": "vecteur AB",
  "Geometrie_complexe_sqrt.png":
    "AB = racine de la somme du carré de l’écart des abscisses et du carré de l’écart des ordonnées",
  "Geometrie_complexe_iAB.png": "(vecteur u ; vecteur AB)",
  "Geometrie_complexe_iBA.png": "(vecteur u ; vecteur BA)",
  "Reflexes_avoir_en_geometrie_complexe_1.png":
    "argument du quotient de l’affixe de D moins celle de C par l’affixe de B moins celle de A = (vecteur AB ; vecteur CD)",
  "probasdiscretes_A.png": "A barre",
  "probasdiscretes_B.png": "B barre",
  "probasdiscretes_formula_1.png": "P de B sachant A = P(A ∩ B) divisé par P(A)",
  "probasdiscretes_formula_2.png": "P(A) = P(A ∩ B) + P(A ∩ B barre)",
  "probasdiscretes_formula_3.png":
    "P(X = k) = k parmi n, fois p puissance k, fois (1 − p) puissance n − k",
  "probabilites_continues_formula_1.png": "Z = X − μ, le tout divisé par σ",
  "algorithme_formula_1.png": "a + b, le tout divisé par 2",
};
