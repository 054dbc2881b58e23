"""The capsule machine, its balls and what they look like in the list of prizes."""
import math
import random

from .atlas import Atlas
from .canvas import Canvas, radial, stamp
from .palette import GOLD, GOLD_METAL, INK, SILVER_METAL, WHITE, alpha, dark, light, shaded

# The colour for each kind of prize, the best first. CapsuleInfoTBL names them.
BALLS = {"ball_gold": GOLD, "ball_pink": "FF67F4", "ball_red": "FF5454", "ball_violet": "9B6BFF", "ball_blue": "2E9BFF",
         "ball_green": "35D07F", "ball_orange": "FF8A3D"}
WIDTH, HEIGHT, DOME = 260, 330, (130, 122, 112)


def ball(c, color):
    with c.at(turn=-18):
        c.circle(0, 0, 44).fill(["FFFFFFD0", "B9DCF8D0"]).stroke(INK, 3)
        c.arc(0, 0, 44, 90, 270).fill(shaded(color)).rect(-46, -4, 92, 8, 3).fill(light(color, 0.5)).stroke(alpha(INK, 0.5), 1)
        c.arc(0, 0, 34, 295, 340).stroke(WHITE, 5)


def pile(c, count):
    """So many balls on the floor of the dome."""
    rng = random.Random(7)
    x0, y0, radius = DOME
    places = []
    for row in range(7):
        y = y0 + radius - 21 - 25 * row
        half = math.sqrt((radius - 18) ** 2 - (y - y0) ** 2)
        across = int(2 * half / 31) + 1
        places += [(x0 - half + 2 * half * (i + 0.5) / across, y) for i in range(across)]
    for x, y in reversed(places[:count]):
        with c.at(x + rng.uniform(-3, 3), y + rng.uniform(-3, 3), 0.4, rng.uniform(0, 360)):
            ball(c, rng.choice(list(BALLS.values())))


def back(c):
    x, y, radius = DOME
    c.circle(x, y, radius).fill(radial(x, y, radius, "2B4C86", "14264C"))


def body(c):
    """All that stands before the balls: the glass, the chest with its slot, the tray."""
    x, y, radius = DOME
    c.circle(x, y, radius).fill(radial(x - 30, y - 40, radius * 1.4, "FFFFFF30", "FFFFFF08", "6CC4FF38")).stroke(INK, 4).stroke("BFE3FFB0", 2)
    c.arc(x, y, radius - 14, 290, 335).stroke("FFFFFFB0", 8).arc(x, y, radius - 14, 342, 350).stroke("FFFFFFB0", 8)
    c.path("M92 14 Q130 -6 168 14 L162 26 Q130 10 98 26 Z").fill(GOLD_METAL).stroke(INK, 3)
    c.path("M38 206 L222 206 240 318 20 318 Z").fill([light("E0344A", 0.2), "C62B3E", dark("C62B3E", 0.45)]).stroke(INK, 4)
    c.rect(30, 198, 200, 18, 8).fill(GOLD_METAL).stroke(INK, 3)
    c.rect(12, 312, 236, 16, 7).fill(GOLD_METAL).stroke(INK, 3)
    c.rect(48, 240, 74, 62, 10).fill([INK, "2A3350"]).stroke(SILVER_METAL, 4)


def crank(c):
    c.circle(0, 0, 40).fill(SILVER_METAL).stroke(INK, 4).circle(0, 0, 28).fill(["5B6B8C", "2A3350"]).stroke(INK, 2)
    c.rect(-9, -42, 18, 84, 9).fill(GOLD_METAL).stroke(INK, 3).circle(0, 0, 8).fill(SILVER_METAL).stroke(INK, 2)


def make(out):
    prizes, machine, piles = Atlas(), Atlas(), Atlas()
    for name, color in BALLS.items():
        stamp(prizes.add(name, 48), ball, color)
        stamp(Canvas(160, 160), ball, color).save(out, f"Texture/Capsule/{name}")
    back(machine.add("capsule_back", WIDTH, HEIGHT))
    body(machine.add("capsule_body", WIDTH, HEIGHT))
    stamp(machine.add("capsule_crank", 72), crank)
    for name, count in {"large": 30, "medium": 16, "small": 6}.items():
        pile(piles.add(f"Capsule_ball_{name}", WIDTH, HEIGHT), count)
    prizes.save(out, "UIAtlas/A_Capsule")
    machine.save(out, "UIAtlas/A_CapsuleMachine")
    piles.save(out, "UIAtlas/A_CapsuleMachineBall")
