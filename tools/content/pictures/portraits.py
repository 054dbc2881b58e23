"""Busts of players and staff: 256 by 300, drawn with x = 0 in the middle."""
import random
from collections import namedtuple

from clubs import CLUBS

from . import crests, props
from .canvas import Canvas, linear
from .palette import INK, WHITE, alpha, dark, light, mix

Face = namedtuple("Face", "skin hair jaw chin nose brow beard smile extra long_hair tilt")

SKINS = ["F6CFAE", "EDBB90", "DDA374", "C0835A", "96603E", "70452E"]
HAIRS = ["1D1A20", "2E211C", "4A2F20", "7A4A26", "B5823C"]
BEARDS = [None, "full", None, "stubble", "goatee", None, "stubble", "moustache"]
TORSO = "M-27 196 C-50 214 -86 216 -104 234 Q-120 252 -123 300 L123 300 Q120 252 104 234 C86 216 50 214 27 196 Z"
CROWN = "M-54 92 C-60 44 -34 22 0 22 C34 22 60 44 54 92 Q0 72 -54 92 Z"
BRIM = "M-55 84 Q0 58 55 84 Q64 96 61 105 Q0 78 -61 105 Q-64 96 -55 84 Z"


def face_of(club, number):
    dice = random.Random(club.number * 100 + number)
    tone = (club.number + number * 5) % len(SKINS)
    return Face(SKINS[tone], dice.choice(HAIRS if tone < 2 else HAIRS[:2]), dice.uniform(30, 41), dice.uniform(184, 192),
                dice.uniform(8, 12), dice.uniform(0, 5), BEARDS[(club.number * 3 + number) % len(BEARDS)], dice.randrange(3),
                {0: "shades", 4: "paint"}.get((club.number * 2 + number) % 9), dice.random() < 0.3, dice.uniform(-5, 5))


def skull(face):
    jaw, chin = face.jaw, face.chin
    return (f"M-47 80 L47 80 C50 120 47 146 {jaw} 166 Q20 {chin} 0 {chin} Q-20 {chin} {-jaw} 166 C-47 146 -50 120 -47 80 Z")


def shade_of(skin):
    return mix(skin, "5A2420", 0.3)


def jersey(c, club, face, style):
    cloth = [club.color, "F3F5FA", dark(club.color, 0.5), "F3F5FA", club.color, "BFC7D6"][style]
    pale = style % 2
    trim = club.color if pale else club.accent
    with c.path(TORSO).stroke(INK, 4).fill([light(cloth, 0.08), dark(cloth, 0.16)]).inside():
        if style == 3:
            for x in range(-120, 121, 13):
                c.line((x * 0.9, 200), (x, 300)).stroke(alpha(club.color, 0.5), 1.2)
        for _ in c.both_sides():
            c.path("M62 208 Q90 250 88 300 L130 300 130 208 Z").fill(club.color if style in (1, 2) else "00000014")
            c.path("M62 208 Q90 250 88 300").stroke(trim, 2.5)
        c.path("M20 200 Q70 240 62 300 L130 300 130 200 Z").fill("0A14301E")
    c.path("M-31 198 L31 198 Q24 230 0 244 Q-24 230 -31 198 Z").fill(dark(club.color, 0.6))
    c.path("M-25 160 L25 160 27 204 Q0 230 -27 204 Z").fill(face.skin).stroke(dark(club.color, 0.7), 2)
    c.path("M-25 160 L25 160 26 196 Q4 212 -25 184 Z").fill(shade_of(face.skin))
    c.path("M-32 199 Q-26 230 0 245 Q26 230 32 199 M0 245 L0 300").stroke(trim, 5)
    c.text(club.name, 0, 273, 34, fit=128, slant=0.18).stroke(club.accent if pale else INK, 4).fill(dark(trim, 0.15) if pale else WHITE)


def beard(c, face):
    if face.beard in ("full", "stubble"):
        c.path("M-52 118 Q-42 122 -38 142 Q-28 156 -16 149 Q0 144 16 149 Q28 156 38 142 Q42 122 52 118 L52 200 -52 200 Z")
        c.fill(alpha(face.hair, 1 if face.beard == "full" else 0.26))
    if face.beard == "goatee":
        c.path("M-20 158 Q0 140 20 158 L17 196 -17 196 Z").fill(alpha(face.hair, 0.92))
    if face.beard in ("full", "goatee"):
        c.ellipse(0, 163, 15, 7.5).fill(face.skin)
    if face.beard == "moustache":
        c.path("M-21 161 Q-16 146 0 150 Q16 146 21 161 Q10 155 0 156 Q-10 155 -21 161 Z").fill(face.hair)


def features(c, face):
    line = mix(face.skin, "2A0F10", 0.65)
    for side in c.both_sides():
        with c.path("M10 119 Q19 109 32 117 Q22 124 10 119 Z").fill("FAF6F2").inside():
            c.circle(20.5, 116.5, 5).fill("2B1B16").circle(20.5 - 1.6 * side, 115.5, 1.3).fill()
        c.path("M10 119 Q19 109 33 117").stroke("24161A", 2.2)
        c.path(f"M7 {104 + face.brow} Q24 98 37 106 Q24 104 8 {109 + face.brow} Z").fill(face.hair).stroke(face.hair, 1.5)
        if face.extra == "paint":
            c.line((14, 130), (32, 128)).stroke("1A161C", 5.5)
    c.path(f"M3 116 Q5 132 {face.nose} 141 Q3 148 -6 144 Q6 140 3 116 Z").fill(shade_of(face.skin))
    c.path(f"M{-face.nose} 142 Q0 149 {face.nose} 142").stroke(line, 1.7)
    if face.smile == 2:
        c.path("M-15 159 Q0 162 15 159 Q10 170 0 170 Q-10 170 -15 159 Z").fill().stroke(line, 1.8)
    else:
        c.path(f"M-14 161 Q0 {162 + 5 * face.smile} 14 {161 - 2 * face.smile}").stroke(line, 2.4)
        c.path("M-6 169 Q0 171 6 169").stroke(shade_of(face.skin), 2.4)
    if face.extra == "shades":
        c.path("M-47 108 Q0 102 47 108 Q46 130 26 131 Q10 131 4 120 L-4 120 Q-10 131 -26 131 Q-46 130 -47 108 Z")
        c.fill(["2A1C6B", "E8457A", "FFC53D"]).stroke(INK, 2.5).line((-34, 124), (-24, 111)).stroke("FFFFFF70", 3)
    if face.extra == "glasses":
        for _ in c.both_sides():
            c.rect(6, 108, 31, 21, 7).fill("FFFFFF20").stroke(INK, 2.2).path("M0 115 L6 115 M37 114 L48 111").stroke(INK, 2.2)


def head(c, club, face):
    for _ in c.both_sides():
        if face.long_hair:
            c.path("M50 86 Q64 130 58 160 L64 170 50 168 50 180 20 176 Z").fill(face.hair).stroke(INK, 2)
        c.ellipse(50, 125, 8, 15).stroke(INK, 3.5).fill(face.skin).ellipse(51, 125, 3.5, 8).fill(shade_of(face.skin))
    with c.path(skull(face)).stroke(INK, 3.5).fill(face.skin).inside():
        c.path("M34 80 Q44 128 30 146 Q28 176 4 196 L60 196 60 80 Z").fill(alpha(shade_of(face.skin), 0.6))
        c.path("M-60 116 Q0 88 60 116 L60 70 -60 70 Z").fill(alpha(shade_of(face.skin), 0.85))
        c.glow(-26, 138, 20, WHITE, 0.25)
        beard(c, face)
    for _ in c.both_sides():
        c.path("M52 88 L51 112 46 114 44 128 41 126 40 90 Z").fill(face.hair)
    features(c, face)
    with c.path(CROWN).stroke(INK, 4).fill(linear(-40, 20, 50, 90, light(club.color, 0.2), dark(club.color, 0.35))).inside():
        c.path("M0 22 Q-34 40 -34 84 M0 22 Q34 40 34 84").stroke("00000030", 1.3)
    c.ellipse(0, 21, 6, 3).fill(dark(club.color)).stroke(INK, 1.5).place(0, 50, 0.36, crests.mascot, club)
    c.path(BRIM).stroke(INK, 4).fill([dark(club.color, 0.15), dark(club.color, 0.5)])
    c.path("M-58 101 Q0 75 58 101").stroke(club.accent, 1.8)


def bust(c, club, face, style):
    jersey(c, club, face, style)
    with c.at(0, 190, turn=face.tilt), c.at(0, -188):
        head(c, club, face)


def player(c, club, number):
    bust(c, club, face_of(club, number), (number + club.number) % 6)


def silhouette(c, pitcher, color):
    """The silhouette of a right-hander."""
    paint = linear(0, 20, 0, 300, light(color, 0.2), dark(color, 0.55))
    shapes = [TORSO, CROWN, BRIM, skull(face_of(CLUBS[0], 1)), "M-26 150 L26 150 28 210 -28 210 Z",
              "M-46 108 C-64 104 -60 142 -44 142 L44 142 C60 142 64 104 46 108 Z"]
    for outline in shapes:
        c.path(outline).stroke(light(color, 0.55), 4)
    for outline in shapes:
        c.path(outline).fill(paint)
    c.path("M-61 105 Q0 78 61 105 M-32 203 Q-26 230 0 245 Q26 230 32 203 M0 245 L0 300").stroke(alpha(light(color, 0.55), 0.5), 2.5)
    if pitcher:
        c.place(-66, 258, 0.62, props.ball)
    else:
        c.place(-74, 196, 2, props.bat, light(color, 0.55), turn=-14)


def picture(draw, *arguments, mirrored=False):
    c = Canvas(256, 300, 1)
    c.place(128, 0, (-1 if mirrored else 1, 1), draw, *arguments)
    return c


def scrawl(dice, start, letters):
    """One word in loops that spell nothing, so that it may stand for any name."""
    heights = [dice.uniform(52, 62)] + [dice.choice([10, 14, 18, 18, 40, -24]) for _ in range(letters - 1)]
    x, outline = start, f"M{start - 8} 20"
    for height in heights:
        width, loop = dice.uniform(11, 16) + abs(height) / 6, abs(height) * dice.uniform(0.2, 0.42)
        middle, top = x + width / 2 + height * 0.3, 18 - height
        outline += f" C{x + width * 0.7} 18 {middle + loop} {top} {middle} {top} C{middle - loop} {top} {x + width * 0.2} 20 {x + width} 18"
        x += width
    return outline + f" Q{x + 10} 16 {x + 16} 8", x


def signature(number):
    """Three masks that the game colours: blue the shadow, green the edge, red the ink."""
    dice = random.Random(number)
    first, end = scrawl(dice, -100, dice.randint(2, 4))
    last, _ = scrawl(dice, end + 22, 6 if end < -45 else 5)
    c = Canvas(256, 128, 1)
    for color, drop, width in (("0000FF", 3, 10), ("00FF00", 0, 8), ("FF0000", 0, 4)):
        with c.at(128, 62 + drop, turn=-9):
            c.path(f"{first} {last} M-90 42 Q10 24 104 30").stroke(color, width)
    return c


# Whether the figure is a pitcher and left-handed, and its pictures; the last is for a user-created player.
FIGURES = [
    (True, False, "SILHOUETTE_002", "170124_PLAYER_004", "MYPLAYER_002_RP"),
    (True, True, "SILHOUETTE_005", "170124_PLAYER_002", "MYPLAYER_004_LP"),
    (False, True, "SILHOUETTE_004", "170124_PLAYER_001", "MYPLAYER_003_LB"),
    (False, False, "SILHOUETTE_001", "170124_PLAYER_003", "MYPLAYER_001_RB"),
]


def make(out):
    for club in CLUBS:
        for number in range(1, 7):
            picture(player, club, number).save(out, f"Texture/PlayerPhoto/{club.code}/{number}")
        coach = face_of(club, 7)._replace(hair="C9CCD4", long_hair=False, extra=None, smile=2)
        picture(bust, club, coach, 2).save(out, f"Texture/Manager/{club.code}")
    for pitcher, left, *names in FIGURES:
        for name, color in zip(names, ("3A4E7A", "3A4E7A", "1683F5")):
            picture(silhouette, pitcher, color, mirrored=left).save(out, f"Texture/PlayerPhoto/Common/{name}")
    for number in range(1, 7):
        face = face_of(crests.LEAGUE, number)._replace(hair=["C9CCD4", "8A8D98"][number % 2], long_hair=False,
                                                       extra="glasses" if number % 3 == 0 else None)
        picture(bust, crests.LEAGUE._replace(name="Coach"), face, 2).save(out, f"Texture/StaffPhoto/Staff_{number}")
    picture(silhouette, True, "3A4E7A").save(out, "Texture/StaffPhoto/Common/00000_Staff_Dummy")
    for number in range(1, 9):
        signature(number).save(out, f"Texture/Signature/Sign_{number}")
