"""The gauge and the badges of the versus lobby, and the emoticons of a live match."""
from .canvas import Canvas
from .palette import DANGER, GOLD, INK, WHITE, shaded

TEAR = "6CC4FF"


def add_to(atlas):
    atlas.add("class_gauge", 160).arc(80, 80, 72, 0.11 * 360, 0.89 * 360).stroke(WHITE, 12)
    for place, color in ((1, GOLD), (2, "C9D5E6"), (3, "D98A4B"), (10, TEAR)):
        c = atlas.add(f"badge_place_{place}", 48)
        c.polygon((12, 24), (36, 24), (39, 47), (24, 41), (9, 47)).fill(shaded(DANGER))
        c.regular(24, 20, 19, 6).stroke(INK, 2).fill(shaded(color))
        c.text(str(place), 24, 20, 24).fill(INK)
    for name, color in (("BG_VS_01", "1673E0"), ("BG_VS_02", "C62B4E")):
        atlas.add(name, 48, border=12).box(10).fill([color, "111C35"])


def face(c, color=GOLD):
    c.circle(0, 0, 54).stroke(INK, 6).fill(shaded(color))


def eyes(c, down=9):
    for x in (-19, 19):
        c.ellipse(x, -12, 6, down).fill(INK)


def smile(c):
    face(c)
    eyes(c)
    c.arc(0, 4, 28, 115, 245).stroke(INK, 6)


def laugh(c):
    face(c)
    for x in (-20, 20):
        c.arc(x, -9, 10, -80, 80).stroke(INK, 6)
    c.path("M-30 8 L30 8 Q28 40 0 40 Q-28 40 -30 8 Z").fill(INK)
    c.ellipse(0, 31, 14, 7).fill(DANGER)


def wow(c):
    face(c)
    eyes(c, 12)
    c.ellipse(0, 24, 12, 16).fill(INK)


def cry(c):
    face(c)
    for x in (-21, 21):
        c.rect(x - 6, -10, 12, 44, 6).fill(TEAR)
        c.line((x - 10, -11), (x + 10, -11)).stroke(INK, 6)
    c.arc(0, 36, 13, -70, 70).stroke(INK, 6)


def angry(c):
    face(c, DANGER)
    eyes(c, 6)
    for side in (-1, 1):
        c.line((side * 32, -30), (side * 9, -19)).stroke(INK, 6)
    c.arc(0, 42, 26, -50, 50).stroke(INK, 6)


def cool(c):
    face(c)
    c.line((-46, -20), (46, -20)).stroke(INK, 6)
    for x in (-38, 6):
        c.rect(x, -22, 32, 24, 9).fill(INK)
    c.arc(4, 4, 26, 120, 205).stroke(INK, 6)


def words(text, color):
    def draw(c):
        c.star(0, 0, 60, 12, 0.8).stroke(INK, 5).fill(shaded(color))
        c.text(text, 0, 0, 52, fit=88, slant=0.15).stroke(INK, 6).fill()
    return draw


EMOTICONS = {"smile": smile, "laugh": laugh, "wow": wow, "cry": cry, "angry": angry, "cool": cool,
             "nice": words("NICE!", "35D07F"), "good_game": words("GG", "1E90FF")}


def make(out):
    for name, draw in EMOTICONS.items():
        c = Canvas(128, 128)
        c.place(64, 64, 1, draw)
        c.save(out, f"Texture/Emoticon/{name}")
