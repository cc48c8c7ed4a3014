import type { Essential } from "../theme";

/** Fonction exponentielle */
export const exp: Essential = {
  introduction:
    "Cette fiche rassemble ce qu'il faut savoir de la fonction exponentielle : ses règles de calcul, sa dérivée, ses limites et ses équations.<br><br>J'ai choisi ces points parce que les sujets d'examen les demandent. Prends une bulle à la fois :]",
  bubbles: [
    "L'exponentielle s'écrit de DEUX façons : exp(x) ou {e}^{x}. C'est la même fonction.<br><br>Elle est définie, continue et dérivable sur R TOUT ENTIER : tu peux calculer {e}^{x} pour n'importe quel réel x, négatif ou nul compris.",
    "Ne confonds pas {e}^{x}, où x est un réel, avec {e}^{ix}, qui est un nombre COMPLEXE :<br> • {e}^{x} est un réel, toujours strictement positif ;<br> • {e}^{ix} = cos(x)+i*sin(x) appartient au chapitre des nombres complexes.<br><br>Exemple : {e}^{iπ} = -1, alors que {e}^{π} ≈ 23.14. Donc {e}^{iπ} ≠ {e}^{π}.",
    "L'exponentielle est sa propre dérivée : ({e}^{x})' = {e}^{x}.<br><br>Pour l'exponentielle d'une FONCTION u dérivable, on multiplie par la dérivée de u : ({e}^{u})' = u'*{e}^{u}.<br><br>Exemples :<br> • ({e}^{3x+1})' = 3*{e}^{3x+1}<br> • ({e}^{{x}^{2}})' = 2x*{e}^{{x}^{2}}",
  ],
};
