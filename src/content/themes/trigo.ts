import type { Theme } from "../theme";

/** Fonctions trigonométriques */
export const trigo: Theme = {
  essential: {
    introduction:
      "Ce chapitre parle d'angles, et des trois fonctions qui les accompagnent : le cosinus, le sinus et la tangente.<br><br>Il est court, et je t'en donne ici les réflexes : les valeurs à connaître, la parité, la période, les dérivées et les équations.<br><br>Soigne surtout les angles de la première bulle. Ils te serviront aussi en géométrie complexe :]",
    bubbles: [
      "Voici le COSINUS puis le SINUS des angles classiques :<br> → 0 : 1 et 0<br> → {π}/{6} : {{2}√{3}}/{2} et {1}/{2}<br> → {π}/{4} : {{2}√{2}}/{2} et {{2}√{2}}/{2}<br> → {π}/{3} : {1}/{2} et {{2}√{3}}/{2}<br> → {π}/{2} : 0 et 1<br> → {2π}/{3} : -{1}/{2} et {{2}√{3}}/{2}<br> → {3π}/{4} : -{{2}√{2}}/{2} et {{2}√{2}}/{2}<br> → {5π}/{6} : -{{2}√{3}}/{2} et {1}/{2}<br> → π : -1 et 0<br><br>Apprends aussi deux angles négatifs :<br> → -{π}/{6} : {{2}√{3}}/{2} et -{1}/{2}<br> → -{π}/{4} : {{2}√{2}}/{2} et -{{2}√{2}}/{2}<br><br>Tu peux lire {1}/{{2}√{2}} au lieu de {{2}√{2}}/{2} : c'est le même nombre.<br><br>Ne récite pas cette liste, DESSINE le cercle trigonométrique. Le cosinus se lit à l'horizontale, le sinus à la verticale. Il ne reste que trois nombres à retenir, {1}/{2}, {{2}√{2}}/{2} et {{2}√{3}}/{2}, du plus petit au plus grand.",
      "Pour montrer qu'une fonction est PAIRE sur R, calcule f(-x) et retrouve f(x).<br><br>Exemple :<br>f(x) = cos(x)+{x}^{2}<br>f(-x) = cos(-x)+{(-x)}^{2}<br>= cos(x)+{x}^{2}<br>= f(x)<br><br>Les PARENTHÈSES comptent : {(-x)}^{2} est égal à {x}^{2}, alors que -{x}^{2} est son opposé. Chaque fois que tu remplaces x par -x, mets des parenthèses.<br><br>À retenir :<br> • cos(-x) = cos(x), le cosinus est PAIR ;<br> • sin(-x) = -sin(x), le sinus est IMPAIR.<br><br>Pour une fonction impaire, la méthode est la même, mais tu dois arriver à -f(x).",
      "Pour montrer qu'une fonction a pour PÉRIODE un nombre T, calcule f(x+T) et retrouve f(x).<br><br>Exemple : montrons que π est une période de f.<br>f(x) = 1+cos(2x)<br>f(x+π) = 1+cos(2*(x+π))<br>= 1+cos(2x+2π)<br>= 1+cos(2x)<br>= f(x)<br><br>Pour effacer 2π, on a utilisé la période du COSINUS, qui est justement 2π.<br><br>Sans les PARENTHÈSES autour de x+π, tu aurais écrit 2x+π, et la preuve se serait arrêtée là. Le 2 multiplie x ET π.",
      "Les dérivées à connaître, avec u une fonction dérivable :<br> • (cos(x))' = -sin(x)<br> • (sin(x))' = cos(x)<br> • (cos(u))' = -u'*sin(u)<br> • (sin(u))' = u'*cos(u)<br><br>Le signe moins apparaît quand on dérive le COSINUS.<br><br>Exemple : f(t) = 4*sin(3t+2). Ici, u = 3t+2 et u' = 3.<br>f'(t) = 4*3*cos(3t+2)<br>= 12*cos(3t+2)<br><br>La variable s'appelle t au lieu de x ? Rien ne change ;]",
      "Pour le SIGNE d'une expression trigonométrique, écris une inéquation avec 0 à droite, puis lis la réponse sur le CERCLE.<br><br>Exemple, sur [-π; π[ :<br>f(x) = x+2*sin(x)<br>f'(x) = 1+2*cos(x)<br>Quand cette dérivée est-elle positive ?<br>1+2*cos(x) ≥ 0<br>⇔<br>cos(x) ≥ -{1}/{2}<br><br>Sur le cercle, trace la verticale qui passe par -{1}/{2}. Les points qui conviennent sont à sa DROITE. Ils vont de l'angle -{2π}/{3} à l'angle {2π}/{3}.<br><br>Donc f'(x) ≥ 0 sur [-{2π}/{3}; {2π}/{3}]. Sur le reste de [-π; π[, f'(x) est négatif.",
      "Deux angles ont le même COSINUS quand ils sont égaux ou opposés, à un nombre entier de tours près :<br>cos(a) = cos(b)<br>⇔<br>a = b+2kπ ou a = -b+2kπ<br>où k est un entier relatif.<br><br>Exemple : cos(3x) = {1}/{2}. Écris d'abord {1}/{2} comme un cosinus :<br>cos(3x) = cos({π}/{3})<br>⇔<br>3x = {π}/{3}+2kπ ou 3x = -{π}/{3}+2kπ<br>Puis divise TOUT par 3, les tours compris :<br>x = {π}/{9}+{2kπ}/{3} ou x = -{π}/{9}+{2kπ}/{3}",
      "Deux angles ont le même SINUS quand ils sont égaux, ou quand leur somme est un demi-tour, à un nombre entier de tours près :<br>sin(a) = sin(b)<br>⇔<br>a = b+2kπ ou a = π-b+2kπ<br>où k est un entier relatif.<br><br>Ne récite pas, regarde le cercle. Deux points à la même HAUTEUR ont le même sinus, et l'un est le reflet de l'autre par rapport à l'axe vertical. C'est de là que vient π-b.<br><br>Exemple : sin(x) = sin(1) donne x = 1+2kπ ou x = π-1+2kπ.",
    ],
  },
  lessons: [
    { description: "Les bases de la trigonométrie", video: "trigo-les01" },
    { description: "Le cercle trigonométrique et les angles à connaître", video: "trigo-les02" },
    {
      description: "Les fonctions cosinus et sinus : parité, période, dérivée",
      video: "trigo-les03",
    },
    { description: "Exercices sur les fonctions cosinus et sinus", video: "trigo-les04" },
  ],
};
