"""The emblems of the season's days without an ordinary game."""
from . import props
from .atlas import Atlas
from .canvas import stamp
from .palette import GOLD_METAL, INK, SILVER_METAL, WHITE, shaded


def medallion(c, color, metal):
    c.circle(0, 0, 43).fill(shaded(color)).stroke(metal, 4)
    c.circle(0, 0, 37).stroke("FFFFFF40", 0.8)


def ribbon(c, color):
    c.polygon((-49, 20), (49, 20), (44, 29), (49, 38), (-49, 38), (-44, 29)).fill(shaded(color)).stroke(INK, 1.2)
    for x in (-18, 0, 18):
        c.star(x, 29.5, 6).fill()


def rest(c):
    medallion(c, "1B3A7A", SILVER_METAL)
    c.circle(-3, -9, 21).fill(GOLD_METAL)
    c.circle(8, -15, 17).fill("234389")
    for x, y, size in ((20, -14, 6), (10, -26, 3.5), (27, 2, 3.5)):
        props.sparkle(c, x, y, size)
    ribbon(c, "1E90FF")


def derby(c):
    medallion(c, "C62B4E", GOLD_METAL)
    for _ in c.both_sides():
        c.place(0, -6, 0.72, props.bat, turn=40)
    c.place(0, -4, 0.28, props.ball)
    ribbon(c, "1B4FA8")


def all_star(c):
    medallion(c, "1B4FA8", GOLD_METAL)
    c.star(0, -7, 31).fill(GOLD_METAL).stroke(INK, 1.2)
    c.place(0, -6, 0.24, props.ball)
    ribbon(c, "C62B4E")


def pennant(c):
    medallion(c, "12805C", GOLD_METAL)
    c.polygon((-19, -27), (31, -11), (-19, 5)).fill(GOLD_METAL).stroke(INK, 1.2)
    c.line((-20, -30), (-20, 22)).stroke(WHITE, 3)
    c.star(-5, -11, 7).fill(INK)
    ribbon(c, "1B4FA8")


def make(out):
    atlas = Atlas()
    for name, draw in dict(BG_REST=rest, EVENT_EMBLEM_256=derby, BG_ALLSTAR=all_star, BG_RESULT=pennant).items():
        stamp(atlas.add(name, 200), draw)
    atlas.save(out, "UIAtlas/EventEmblem")
