"""The laurels of an awakening, and the icons of the training phases, which the game tints by grade."""
from . import icons
from .canvas import Canvas, polar, stamp
from .palette import GOLD, WHITE, shaded


def laurel(c, color):
    """The left branch of the laurel."""
    centre, radius = (76, 42), 62
    for step in range(7):
        degrees = 225 + 13 * step
        with c.at(*polar(*centre, radius, degrees), turn=degrees - 270):
            for side in (-1, 1) if step < 6 else (0,):
                with c.at(turn=38 * side):
                    c.ellipse(0, -8, 3.4, 8).fill(shaded(color))


def add_to(atlas):
    laurel(atlas.add("img_leath_gold", 36, 92), GOLD)
    laurel(atlas.add("img_leath_gray", 36, 92), "6B7790")
    for name, width in (("STROK_001", 1.5), ("STROK_002", 3)):  # The frame of a training phase, and of the chosen one.
        atlas.add(name, 32, border=10).box(7, width / 2).stroke(WHITE, width)


def glyph(name):
    return lambda c: c.glyph(name, 0, 0, 100).fill(WHITE)


DRILLS = {
    "bat": icons.bat, "ball": icons.ball, "glove": icons.glove, "bases": icons.field, "run": glyph("run"),
    "weights": glyph("dumbbell"), "eye": glyph("eye"), "target": glyph("target"), "mind": glyph("heart-pulse"),
    "toss": glyph("flash"), "video": glyph("video"), "camp": glyph("star"), "master": glyph("crown"),
}


def make(out):
    for name, draw in DRILLS.items():
        stamp(Canvas(96, 96), draw).save(out, f"Texture/Icon/drill_{name}")
