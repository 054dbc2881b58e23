"""The wrappers that are torn open, in two parts that fit onto each other: `pack_gold` and its strip `pack_gold_top`."""
from . import crests
from .canvas import Canvas, linear
from .items import ITEMS
from .palette import GOLD_METAL, INK, dark, light

WIDTH, HEIGHT, CRIMP, TEAR = 200, 280, 22, 40
PACKS = ("pack_bronze", "pack_silver", "pack_gold", "pack_legend", "pack_staff")


def crimp(c, y, color):
    c.rect(0, y, WIDTH, CRIMP).fill(dark(color, 0.35))
    for x in range(2, WIDTH, 6):
        c.line((x, y + 2), (x, y + CRIMP - 2)).stroke(light(color, 0.35), 1.6)


def wrapper(c, color, glyph="star"):
    foil = linear(0, 0, WIDTH, HEIGHT, light(color, 0.45), (0.3, color), (0.48, light(color, 0.55)), (0.6, color), dark(color, 0.5))
    with c.rect(0, 0, WIDTH, HEIGHT, 5).fill(foil).inside():
        c.rays(WIDTH / 2, 150, 190, "FFFFFF66", 16)
        # Folds where the foil is pressed together.
        for x, lean in ((28, 12), (76, -7), (131, 9), (172, -12)):
            c.polygon((x, CRIMP), (x + 9, CRIMP), (x + lean, CRIMP + 44)).fill("FFFFFF30")
            c.polygon((x, HEIGHT - CRIMP), (x + 11, HEIGHT - CRIMP), (x + lean, HEIGHT - CRIMP - 38)).fill("00000030")
        c.rect(0, 0, 12, HEIGHT).fill(linear(0, 0, 12, 0, "00000050", "00000000"))
        c.rect(WIDTH - 14, 0, 14, HEIGHT).fill(linear(WIDTH - 14, 0, WIDTH, 0, "00000000", "00000060"))
    for edge in (0, HEIGHT - CRIMP):
        crimp(c, edge, color)
    c.regular(WIDTH / 2, 146, 70, 4).fill(dark(color, 0.65)).stroke(GOLD_METAL, 5).regular(WIDTH / 2, 146, 59, 4).stroke(light(color, 0.5), 1.5)
    c.glyph(glyph, WIDTH / 2, 144, 76).stroke(INK, 4).fill(GOLD_METAL[:2])
    c.place(WIDTH / 2, 234, 0.36, crests.symbol, crests.LEAGUE)
    c.polygon((24, CRIMP), (64, CRIMP), (0, 170), (0, 96)).fill(linear(0, CRIMP, 0, 170, "FFFFFF70", "FFFFFF00"))


def make(out):
    edge = [(x, TEAR + (5 if index % 2 else -3)) for index, x in enumerate(range(0, WIDTH + 1, 10))]
    for name in PACKS:
        _, color, *glyph = ITEMS[name]
        for part, end in (("", HEIGHT), ("_top", 0)):
            c = Canvas(WIDTH, HEIGHT)
            with c.polygon((0, end), *edge, (WIDTH, end)).inside():
                wrapper(c, color, *glyph)
            c.line(*edge).stroke("FFFFFFA0", 1)
            c.save(out, f"Texture/Pack/{name}{part}")
