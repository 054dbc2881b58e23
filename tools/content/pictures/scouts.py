"""The four scouts, and the tiles of the ways to new players."""
from clubs import CLUBS

from . import crests, items, portraits, posters, props
from .atlas import Atlas
from .canvas import Canvas, linear
from .palette import GOLD, INK, NIGHT, SILVER_METAL, WHITE, alpha, dark, light, shaded

# For the name of each picture: the colour of the coat, and the number of the face.
SCOUTS = {"SCOUT_40-100": ("2E9E4F", 2), "SCOUT_50-100": ("1673E0", 5), "SCOUT_55-100": ("8E4FF0", 3), "SCOUT_80-120": ("C9902A", 6)}


def binoculars(c):
    for side in c.both_sides():
        c.path("M6 -26 L26 -26 34 22 Q35 34 22 34 L14 34 Q4 34 4 22 Z").fill(linear(0, -26, 40, 30, "46536E", "161D2E")).stroke(INK, 3)
        c.ellipse(19, 34, 14, 7).fill(SILVER_METAL).stroke(INK, 2.5).ellipse(19, 34, 9, 4).fill("6CC4FF")
    c.rect(-8, -16, 16, 22, 4).fill(shaded("46536E")).stroke(INK, 2.5)


def scout(c, color, number):
    club = crests.LEAGUE._replace(name=".", color=color, accent=light(color, 0.7))
    face = portraits.face_of(club, number)._replace(hair=["4A2F20", "C9CCD4"][number % 2], long_hair=False, smile=2,
                                                    extra="shades" if number == 6 else "glasses" if number == 3 else None)
    portraits.bust(c, club, face, 0)
    c.path("M-52 206 Q-40 240 -26 246 M52 206 Q40 240 26 246").stroke(INK, 7).stroke("5A3A22", 4)
    c.place(0, 252, 1.05, binoculars)


def market(c):
    c.place(-52, 2, 0.74, posters.card, "season", CLUBS[3], 3, turn=-10)
    c.place(40, 4, 0.78, posters.card, "allstar", CLUBS[6], 2, turn=8)
    c.place(-6, 76, 0.7, items.pile, props.coin)


def scouts(c):
    for x, size, (color, number) in ((-92, 0.62, SCOUTS["SCOUT_50-100"]), (92, 0.62, SCOUTS["SCOUT_55-100"]),
                                     (0, 0.78, SCOUTS["SCOUT_40-100"])):
        c.place(x, -104, size, scout, color, number)


def pieces(c):
    """A card in four parts that are about to meet."""
    for across, down, turn in ((-1, -1, -4), (1, -1, 3), (-1, 1, 3), (1, 1, -5)):
        with c.at(8 * across, 7 * down - 4, 0.84, turn):
            with c.rect(-80 if across < 0 else 0, -110 if down < 0 else 0, 80, 110).inside():
                posters.card(c, "golden", CLUBS[8], 4)


def tile(color, subject):
    c = Canvas(600, 160, 1)
    posters.scene(c, color, lambda c: c.place(0, 6, 1, subject), 470, 0.74)
    c.box().fill(linear(0, 0, 420, 0, alpha(NIGHT, 0.85), alpha(dark(color, 0.8), 0.55), alpha(NIGHT, 0)))
    return c


TILES = {"RecruitMarket": ("E08A12", market), "RecruitScout": ("11A596", scouts), "RecruitPiece": ("6C35CC", pieces)}


def make(out):
    atlas = Atlas()
    for name, design in SCOUTS.items():
        atlas.add(name, 128, 150).place(64, 0, 0.5, scout, *design)
    atlas.save(out, "UIAtlas/A_Scout")
    for name, design in TILES.items():
        tile(*design).save(out, f"Texture/Menu/{name}")
