"""The tiles of the game modes. Their left stays calm for the grade, their foot for the texts."""
from clubs import CLUBS

from . import crests, items, portraits, posters, props, stadium
from .atlas import Atlas
from .canvas import Canvas
from .palette import GOLD, INK, NIGHT, WHITE, alpha, light, mix, shaded


def versus(c, y, size):
    c.text("VS", 0, y, size, slant=0.2).stroke(INK, 6).fill([WHITE, light(GOLD, 0.1)])


def action(c):
    for turn in (-42, 42):
        c.place(0, 0, 1.9, props.bat, turn=turn)
    c.place(0, 6, 0.95, props.ball)


def simulation(c):
    c.place(-54, -8, 1.05, crests.crest, CLUBS[1], turn=-8)
    c.place(54, -8, 1.05, crests.crest, CLUBS[5], turn=8)
    versus(c, 46, 58)


def turns(c):
    for turn in (0, 180):
        with c.at(0, 0, turn=turn):
            c.arc(0, 0, 70, -70, 55).stroke(WHITE, 14)
            with c.at(57, -40, turn=55):
                c.polygon((-4, -20), (26, 0), (-4, 20)).fill(WHITE)
    c.place(0, 0, 0.88, props.ball)


def challenge(c):
    c.place(-50, -62, 0.46, portraits.player, CLUBS[6], 2)
    c.place(50, -62, 0.46, portraits.player, CLUBS[6], 5)
    c.place(0, 36, 1.1, items.chest, shaded(GOLD), "B8263C")


def homerun(c):
    c.place(20, -16, 0.8, props.flying_ball, turn=-35)


def shade_foot(c):
    c.box().fill([(0.5, alpha(NIGHT, 0)), (0.75, alpha(NIGHT, 0.7)), alpha(NIGHT, 0.92)])
    return c


def tile(color, subject):
    c = Canvas(520, 300, 1)
    posters.scene(c, color, lambda c: c.place(0, -26, 1, subject), 316, 1.08)
    return shade_foot(c)


def season():
    c = Canvas(560, 560, 1)
    c.paste(stadium.ballpark(stadium.DUSK), -218, 0, 996, 560)
    c.rays(280, 240, 420, alpha(light(GOLD, 0.5), 0.35))
    c.glow(280, 240, 210, light(GOLD, 0.5), 0.7)
    c.place(280, 250, 2.7, items.trophy)
    for x, y, radius in ((130, 160, 16), (430, 130, 20), (450, 290, 11)):
        props.sparkle(c, x, y, radius)
    return shade_foot(c)


TILES = {"VersusAction": ("C62B4E", action), "VersusSimul": ("1673E0", simulation), "TurnVersus": ("11A596", turns),
         "Challenge": ("6C35CC", challenge), "Homerun": ("E08A12", homerun)}


def challenge_card(c, color):
    c.box(10).fill([(0, color), (0.55, mix(color, NIGHT, 0.78)), (1, mix(color, NIGHT, 0.88))])
    c.box(10)
    with c.inside():
        c.rays(86, 76, 130, alpha(WHITE, 0.16))
        c.glow(86, 76, 70, WHITE, 0.3)
        c.rect(0, 0, 172, 34).fill(alpha(NIGHT, 0.4))
    c.box(10, 0.75).stroke(alpha(light(color), 0.8), 1.5)


def make(out):
    cards = Atlas()
    for kind, color in dict(actionplay="1F5FD6", simulation="12925F", event="C62B4E").items():
        challenge_card(cards.add(f"challenge_{kind}_bg", 172, 310), color)
    cards.save(out, "UIAtlas/A_Challenge")
    season().save(out, "Texture/Menu/Season")
    for name, design in TILES.items():
        tile(*design).save(out, f"Texture/Menu/{name}")
