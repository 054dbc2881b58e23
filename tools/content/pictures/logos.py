"""The marks of the game and of its makers."""
from . import crests, props
from .canvas import PLAIN, Canvas, stamp
from .palette import GOLD_METAL, INK, MUTED, PRIMARY, SILVER_METAL, WHITE, shaded


def diamond(c):
    c.regular(0, 0, 46, 4).stroke(INK, 9).fill(["1E7BEA", "0E2A6B"]).stroke(GOLD_METAL, 4)
    with c.regular(0, 0, 40, 4).stroke("FFFFFF80", 0.8).inside():
        c.rays(0, 0, 60, "FFFFFF50")


def game():
    c = Canvas(640, 360, 1)
    for side in (-1, 1):
        c.place(320 + side * 20, 150, (2.6, 3), props.bat, turn=side * 52)
    c.place(320, 180, 3.4, diamond)
    c.circle(320, 82, 33).fill(INK).place(320, 82, 0.64, props.ball)
    with c.at(320, 180, turn=-4):
        for word, y, size, metal in (("DIAMOND", -8, 150, SILVER_METAL), ("NINE", 88, 96, GOLD_METAL)):
            c.text(word, 2, y + 7, size, slant=0.2).stroke(INK, 20).text(word, 0, y, size, slant=0.2).stroke(INK, 20)
            c.stroke("1B5DB8", 8).fill(metal)
        for side in (-1, 1):
            for x, radius in ((112, 17), (148, 12)):
                c.star(side * x, 84, radius).stroke(INK, 7).fill(GOLD_METAL)
    return c


def lettered(draw, name, line):
    c = Canvas(512, 256, 1)
    c.place(256, 76, 1.3, draw)
    c.text(name, 256, 182, 62).fill().text(" ".join(line), 256, 228, 17, PLAIN).fill(MUTED)
    return c


def tree(c):
    c.circle(0, 0, 46).fill(shaded("1FAE66")).glyph("pine-tree", 0, -2, 72).fill()


def lantern(c):
    c.rect(-43, -43, 86, 86, 20).fill(shaded("FF8A3D")).glyph("spotlight-beam", 0, 0, 64).fill()


def app_icon(c):
    c.rect(-50, -50, 100, 100, 22).fill([PRIMARY, INK]).place(0, 0, 0.92, diamond)
    c.text("9", 0, 0, 60, slant=0.2).stroke(INK, 6).fill(WHITE)


def make(out):
    for name, picture in {
        "Game": game(), "Publisher": lettered(tree, "Varnholt", "GAMES"), "Studio": lettered(lantern, "Brackwood", "STUDIO"),
        "League": lettered(lambda c: crests.symbol(c, crests.LEAGUE), "QSL", "BASEBALL"),
        "AppIcon": stamp(Canvas(128, 128), app_icon),
    }.items():
        picture.save(out, f"Texture/Logo/{name}")
