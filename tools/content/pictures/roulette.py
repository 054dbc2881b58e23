"""The two wheels of the roulette, with a prize's sector every 45 degrees from the top."""
from .canvas import Canvas, polar, radial
from .palette import GOLD, GOLD_METAL, INK, NIGHT, SILVER_METAL, WHITE, alpha, dark, light

SECTORS = 8
LAMPS = [polar(160, 160, 145, 360 * i / (3 * SECTORS)) for i in range(3 * SECTORS)]


def wheel(color, other, metal):
    c = Canvas(320, 320)
    c.circle(160, 160, 156).fill(INK).circle(160, 160, 152).fill(metal)
    for i in range(SECTORS):
        paint = (color, other)[i % 2]
        if i == 0:
            paint = GOLD
        c.arc(160, 160, 138, 360 * (i - 0.5) / SECTORS, 360 * (i + 0.5) / SECTORS)
        c.pen.line_to(160, 160)
        c.pen.close_path()
        c.fill(radial(160, 160, 138, dark(paint, 0.5), paint, light(paint, 0.15))).stroke(alpha(NIGHT, 0.6), 2)
    for i, (x, y) in enumerate(LAMPS):
        c.circle(x, y, 3.2).fill(WHITE if i % 3 else GOLD).stroke(alpha(INK, 0.5), 0.8)
    c.circle(160, 160, 50).fill(alpha(INK, 0.45)).circle(160, 160, 46).fill(metal).stroke(INK, 1.5)
    return c


def lights():
    """The light of every second lamp on the wheel's rim."""
    c = Canvas(320, 320)
    for x, y in LAMPS[::2]:
        c.circle(x, y, 20).fill(radial(x, y, 20, alpha(WHITE, 0.9), (0.4, alpha(light(GOLD, 0.6), 0.55)), (1, alpha(GOLD, 0))))
        c.circle(x, y, 6.5).fill(WHITE)
    return c


def make(out):
    lights().save(out, "Texture/Roulette/lights")
    wheel("1E63C8", "14356E", GOLD_METAL).save(out, "Texture/Roulette/wheel_gold")
    wheel("8E4FF0", "45207F", SILVER_METAL).save(out, "Texture/Roulette/wheel_cash")
