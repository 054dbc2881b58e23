"""The layers of a player card, and the small marks that lie on it."""
import random

from . import crests, props
from .atlas import Atlas
from .canvas import linear, polar, stamp
from .palette import DANGER, GOLD, GOLD_METAL, GOOD, INK, MUTED, NIGHT, PRIMARY, WHITE, alpha, dark, light, shaded

WIDTH, HEIGHT, CORNER = 150, 210, 9
SMALL = 70 / WIDTH


def stripes(c):
    for x, width, strength in ((-10, 34, 0.1), (36, 8, 0.16), (110, 46, 0.1), (168, 10, 0.18), (190, 30, 0.08)):
        c.polygon((x, 0), (x + width, 0), (x + width - 90, HEIGHT), (x - 90, HEIGHT)).fill(alpha(WHITE, strength))


def diamonds(c):
    for radius in range(30, 190, 24):
        c.regular(75, 85, radius, 4).stroke("FFFFFF22", 7)


def halftone(c):
    for row in range(20):
        for column in range(16):
            c.circle(column * 10 + row % 2 * 5, row * 9, 3.8 - row * 0.18).fill("FFFFFF2A")


def burst(c):
    c.rays(75, 85, 190, "FFFFFF70", 16)
    for x, y, radius in ((20, 92, 7), (132, 70, 9), (124, 122, 5), (44, 16, 4)):
        props.sparkle(c, x, y, radius)


def shards(c):
    dice = random.Random(4)
    for _ in range(26):
        c.regular(dice.uniform(0, WIDTH), dice.uniform(0, HEIGHT), dice.uniform(20, 60), 3, dice.uniform(0, 120))
        c.fill(alpha(dice.choice([WHITE, WHITE, NIGHT]), 0.1))


def stars(c):
    for radius in range(40, 260, 34):
        c.star(75, 92, radius).stroke("FFFFFF26", 7)


# For each kind of card: its colour, the colour of the trim, the pattern and the symbol.
LOOKS = {
    "normal": ("62779C", "D5DEEE", stripes, "account"), "live": ("1673E0", "8FD4FF", stripes, "access-point"),
    "season": ("11998E", "A5F5DC", diamonds, "calendar-blank"), "rookie": ("43A82F", "DFFF8A", halftone, "leaf"),
    "allstar": ("CE2B47", "FFD9DE", stars, "star"), "golden": ("DB9A16", "FFF0B0", burst, "trophy-variant"),
    "legend": ("5B2BB5", GOLD, burst, "crown"), "monster": ("B8330F", "FFB347", shards, "fire"),
    "awaken": ("C42FA8", "8FF3FF", shards, "white-balance-sunny"), "myplayer": ("12A5CF", WHITE, halftone, "account-star"),
    "staff": ("3C4C73", "C9D5E6", diamonds, "tie"),
}
# The colours of five enchant tiers, the top tier, rented cards, and the user's own player.
TIERS = ["A9B8D0", GOOD, "45A9FF", "B07CFF", GOLD, DANGER, "FF8A3D", "3FE0E8"]
STYLES = {"": MUTED, "_red": DANGER, "_blue": PRIMARY, "_green": "1FAE66", "_yellow": "F0B01A"}
ROLES = {"m": ("E09A14", "M"), "p": (DANGER, "P"), "b": (PRIMARY, "B")}
GRADES = [("D", "7C8BA8"), ("C", "1FAE66"), ("B", PRIMARY), ("A", "9B5CF6"), ("S", "F0A012"), ("SS", DANGER)]
SKILLS = ["fire", "flash", "target", "eye", "run", "shield", "dumbbell", "heart-pulse", "rocket", "speedometer", "sword", "crown"]
# The kinds of cards in the order of their emblems' numbers.
KINDS = ["normal", "live", "season", "rookie", "allstar", "golden", "legend", "myplayer", "monster"]
SPARE_EMBLEMS = [("6C35CC", "diamond"), ("C42FA8", "trophy-award"), ("1FAE66", "flag")]
HUES = [PRIMARY, "11998E", "43A82F", DANGER, "E09A14", "F0642A", "9B5CF6", "3C6AC4", "12A5CF", "6C35CC", "C42FA8", "1FAE66"]


def front(c, look):
    color, trim, pattern, _ = LOOKS[look]
    with c.rect(0, 0, WIDTH, HEIGHT, CORNER).fill([dark(color, 0.2), color, dark(color, 0.65)]).inside():
        pattern(c)
        c.glow(75, 85, 100, light(trim), 0.75)
    c.rect(1, 1, WIDTH - 2, HEIGHT - 2, CORNER - 1).stroke([trim, color], 2)


def back(c, look):
    color, trim, pattern, _ = LOOKS[look]
    with c.rect(0, 0, WIDTH, HEIGHT, CORNER).fill([dark(color, 0.5), dark(color, 0.85), dark(color, 0.85)]).inside(), c.faded(0.2):
        pattern(c)
    c.rect(1, 1, WIDTH - 2, HEIGHT - 2, CORNER - 1).stroke([trim, color], 2)


def cover(c):
    back(c, "live")
    with c.rect(8, 8, WIDTH - 16, HEIGHT - 16, 5).stroke(GOLD_METAL, 1.5).inside():
        c.rays(75, 105, 130, "6CC4FF60")
    c.place(75, 105, 0.85, crests.symbol, crests.LEAGUE)


def bar(c, color, trim):
    with c.rect(0, -20, WIDTH, 68, CORNER).inside():
        c.rect(0, 1, WIDTH, 47).fill([alpha(dark(color, 0.55), 0.96), dark(color, 0.85)])
        c.rect(0, 0, WIDTH, 2.5).fill(linear(0, 0, WIDTH, 0, color, trim, color))


def deco(c, look, pennant=1):
    """The pennant that bears the overall, the position and the club, and a shade above the bar."""
    trim = LOOKS[look][1]
    shade = dark(LOOKS[look][0], 0.75)
    with c.at(scale=pennant):
        c.path("M6 1 L44 1 44 86 25 97 6 86 Z").fill([alpha(shade, 0.9), alpha(shade, 0.6)])
        c.path("M44 1 L44 86 25 97 6 86 6 1").stroke([alpha(trim, 0.1), trim], 1)
    c.rect(2, 122, WIDTH - 4, 41).fill([alpha(shade, 0), alpha(shade, 0.7)])


def border(c, color):
    c.rect(2, 2, WIDTH - 4, HEIGHT - 4, CORNER - 2)
    c.stroke(linear(0, 0, WIDTH, HEIGHT, light(color, 0.7), color, light(color, 0.6), dark(color, 0.2), light(color, 0.3)), 4)
    c.rect(4.4, 4.4, WIDTH - 8.8, HEIGHT - 8.8, CORNER - 4).stroke(alpha(NIGHT, 0.5), 0.8)


def prism_border(c):
    c.rect(2, 2, WIDTH - 4, HEIGHT - 4, CORNER - 2)
    c.stroke(linear(0, 0, WIDTH, HEIGHT, "8FF3FF", "FF8FE6", "FFF3B8", "8FFFD0", "B99CFF", "FF8FE6", "8FF3FF"), 4)


def border_light(c):
    with c.rect(0, 0, WIDTH, HEIGHT, CORNER).inside():
        for width in range(6, 26, 2):
            c.rect(0, 0, WIDTH, HEIGHT, CORNER).stroke(alpha(WHITE, 0.13), width)


def selection(c):
    """White, to tint; it reaches 6 beyond the card."""
    for width in range(12, 3, -1):
        c.rect(6, 6, 52, 52, 7).stroke(alpha(WHITE, 0.1), width)
    c.rect(6, 6, 52, 52, 7).stroke(WHITE, 4)


def plate(c, color):
    c.regular(0, 0, 45, 6).fill([dark(color, 0.3), dark(color, 0.7)]).stroke([light(color, 0.5), color], 9)


def dark_plate(c):
    c.regular(0, 0, 45, 6).fill([INK, NIGHT]).stroke(["8FF3FF", "FF8FE6"], 9)


def disc(c, color):
    c.circle(0, 0, 45).fill(shaded(color)).stroke(light(color, 0.7), 7)


def medal(c, color, glyph):
    disc(c, color)
    c.glyph(glyph, 0, 0, 62).fill()


def open_lock(c):
    """The open lock is faint, because nearly every card has it."""
    with c.faded(0.45):
        c.circle(0, 0, 42).fill(alpha(NIGHT, 0.7)).glyph("lock-open", 0, 0, 54).fill()


def arrow(c, color, turn):
    disc(c, color)
    with c.at(turn=turn):
        c.path("M0 -29 L25 0 10 0 10 26 -10 26 -10 0 -25 0 Z").fill()


def pitch(c, color, turn):
    c.line((0, 0), polar(0, 0, 26, turn)).stroke(color, 16).regular(*polar(0, 0, 28, turn), 21, 3, turn).fill(color)
    c.place(*polar(0, 0, -16, turn), 0.56, props.ball)


def tag(c, color, text=""):
    c.box(4, 0.5).fill([color, dark(color, 0.35)]).stroke(light(color, 0.45))
    if text:
        c.text(text, c.width / 2, c.height / 2, c.height * 0.9, fit=c.width - 5).fill()


def add_layer(atlas, name, height, draw, *arguments):
    """Adds a layer in both sizes of card."""
    atlas.add(name, WIDTH, height).place(0, 0, 1, draw, *arguments)
    atlas.add(f"{name}_S", 70, round(height * SMALL)).place(0, 0, SMALL, draw, *arguments)


def add_mark(atlas, name, size, draw, *arguments):
    stamp(atlas.add(name, size), draw, *arguments)
    stamp(atlas.add(f"{name}_S", size * 2 // 3), draw, *arguments)


def add_frames(atlas):
    for look, (color, trim, _, glyph) in LOOKS.items():
        add_layer(atlas, f"bar_{look}", 48, bar, color, trim)
        # User-created players belong to no year.
        text = "MY" if look == "myplayer" else ""
        tag(atlas.add(f"year_{look}", 36, 18), dark(color, 0.35), text)
        tag(atlas.add(f"year_{look}_S", 24, 13), dark(color, 0.35), text)
        stamp(atlas.add(f"kind_{look}", 32), medal, color, glyph)
    for tier, color in enumerate(TIERS):
        add_layer(atlas, f"STROK_{tier:03}", HEIGHT, border, color)
        atlas.alias(f"STROK_{tier:03}_L", f"STROK_{tier:03}")
        add_mark(atlas, f"MARK_{tier:03}", 30, plate, color)
    selection(atlas.add("selection", 64, border=24))
    add_layer(atlas, "STROK_awaken", HEIGHT, prism_border)
    add_layer(atlas, "border_light", HEIGHT, border_light)
    add_mark(atlas, "MARK_awaken", 30, dark_plate)
    for suffix in ("", "_S"):
        for level in range(len(TIERS), 21):
            atlas.alias(f"STROK_{level:03}{suffix}", f"STROK_004{suffix}")
        atlas.alias(f"RANK_MARK{suffix or '_L'}", f"MARK_007{suffix}")
    for role, tier in (("", 0), ("_m", 4), ("_p", 5), ("_b", 2)):
        for suffix, original in (("", ""), ("_L", ""), ("_S", "_S")):
            atlas.alias(f"STROK{role}{suffix}", f"STROK_{tier:03}{original}")
    for role, (color, letter) in ROLES.items():
        atlas.add(f"BAR_{role}", 70, 22).place(0, 0, SMALL, bar, color, light(color))
        tag(atlas.add(f"YEAR_{role}", 24, 13), color, letter)


def add_styles(atlas):
    for style, color in STYLES.items():
        tag(atlas.add(f"tend{style}", 44, 18, 5), color)
        tag(atlas.add(f"tend{style}_s", 20, 13, 5), color)


def add_marks(atlas):
    for number, (color, glyph) in enumerate([(LOOKS[kind][0], LOOKS[kind][3]) for kind in KINDS] + SPARE_EMBLEMS, 1):
        add_mark(atlas, f"EMBLEM_{number:03}", 30, medal, color, glyph)
    add_mark(atlas, "EMBLEM_026", 30, medal, "C42FA8", "white-balance-sunny")
    add_mark(atlas, "EMBLEM_1818", 30, medal, "E09A14", "crown")
    add_mark(atlas, "CARD_ICON_005", 21, medal, "E09A14", "lock")
    add_mark(atlas, "CARD_ICON_007", 21, open_lock)
    for name, color, glyph in (("CARD_ICON_011_L", "1FAE66", "flask"), ("CARD_ICON_012", "9B5CF6", "auto-fix"),
                               ("NFS_ICON", DANGER, "block-helper"), ("mark_training", "F0642A", "dumbbell"),
                               ("mark_motion", "12A5CF", "run")):
        stamp(atlas.add(name, 21), medal, color, glyph)
    for number, color in enumerate([DANGER, "FF8A3D", "1FAE66", PRIMARY, "7A62C9"]):
        stamp(atlas.add(f"CNDTN_{number + 1:03}", 20), arrow, color, 45 * number)
    for name, color, turn in (("up", DANGER, 0), ("same", "62759C", 90), ("down", PRIMARY, 180)):
        stamp(atlas.add(f"overall_{name}", 16), arrow, color, turn)
    for number, (letter, color) in enumerate(GRADES, 1):
        tag(atlas.add(f"skill_grade_{number}", 24, 20), color, letter)
    for number, (color, glyph) in enumerate(zip(HUES[5:] + HUES, SKILLS), 1):
        stamp(atlas.add(f"skill_{number:02}", 40), props.token, color, glyph)
    add_styles(atlas)
    for name, color, turn in (("fast", DANGER, 0), ("slider", GOLD, 270), ("curve", "45A9FF", 225), ("fork", "B07CFF", 180),
                              ("sinker", "FF8A3D", 135), ("change", GOOD, 160)):
        stamp(atlas.add(f"pitch_{name}", 28), pitch, color, turn)


def make(out):
    fronts, backs, marks, kinds, common = (Atlas() for _ in range(5))
    for look, (color, _, _, glyph) in LOOKS.items():
        add_layer(fronts, f"front_{look}", HEIGHT, front, look)
        deco(fronts.add(f"deco_{look}", WIDTH, HEIGHT), look)
        fronts.add(f"deco_{look}_S", 70, 98).place(0, 0, SMALL, deco, look, 1.2)
        back(backs.add(f"back_{look}", WIDTH, HEIGHT), look)
        stamp(kinds.add(f"kind_{look}", 16), medal, color, glyph)
    cover(backs.add("cover", WIDTH, HEIGHT))
    add_frames(marks)
    add_marks(marks)
    add_styles(common)
    common.add("rank_star", 14).star(7, 7.6, 6.2).stroke("4A2A02", 1.5).fill(GOLD_METAL)
    for atlas, name in ((fronts, "BG"), (backs, "BackBG"), (marks, "Icon"), (kinds, "Icon_32")):
        atlas.save(out, f"UIPlayerCard/CardAtlas/A_PlayerCard{name}")
    common.save(out, "UIPlayerCard/CardCommon/A_CardCommon")
