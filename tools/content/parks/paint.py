"""The pictures on a park's surfaces. Those that all parks share are grey or plain, and tinted by their material."""
import random
from functools import cache

import numpy as np
from athletes.catalogue import EDITIONS
from clubs import CLUBS
from PIL import Image
from models.space import ramp
from pictures import crests
from pictures.canvas import Canvas
from pictures.palette import GOLD, INK, NIGHT, WHITE, alpha, dark, light, mix

from . import fans
from .building import BOARD_FOOT, BOARD_TOP, BOARD_WIDTH
from .field import CHALK_ROOM
from .seating import SEATS_DRAWN, STEP_SHARE

ADVERTS = [("Popcorn", "popcorn", "C62B3E", WHITE), ("Fan shop", "tshirt-crew", "F4F1E8", "1C2B4D"), ("Hot pizza", "pizza", "E8862C", WHITE),
           ("Radio 98", "radio-tower", "1F5FBF", WHITE), ("Tickets", "ticket", GOLD, "1C2B4D"), ("Fly away", "airplane", "12A39A", WHITE),
           ("Coffee", "coffee", "5A3826", "FFE2B8"), ("Kids club", "star", "6C43C4", WHITE)]
LAMP = "FFFBEA"


def noise(size, *grains, seed=0):
    """Random values around 0, whose picture can be repeated without a seam. A grain is (cells across, strength)."""
    dice, total = np.random.default_rng([size, seed]), 0
    for cells, strength in grains:
        grid = Image.fromarray(np.pad(dice.normal(size=(cells, cells)), 2, "wrap").astype(np.float32))
        total = total + strength * np.array(grid.resize((size, size), Image.BICUBIC, (2, 2, cells + 2, cells + 2)))
    return total


def opaque(shade, tint=(1, 1, 1)):
    return ((shade[..., None] * tint).clip(0, 1) * 255).astype(np.uint8)


def grass(crossed):
    """Mown blades lean with the mower, and show their light or their dark side."""
    mown = np.tanh(14 * np.sin(np.linspace(0, 2 * np.pi, 1024, endpoint=False)))
    shade = .84 * (1 + noise(1024, (9, .016), (36, .018), (110, .028), (300, .06), (700, .11))) * (1 + .075 * mown + crossed * .042 * mown[:, None])
    return opaque(shade, 1 + noise(1024, (7, .03), (50, .02), (200, .02), seed=1)[..., None] * (1, 0, -1))


def dirt():
    """Dirt that was raked, so that it has fine streaks."""
    grit, streaks = noise(1024, (500, 1), seed=2), noise(1024, (90, 1), (300, 1), seed=4)
    streaks = np.mean([np.roll(streaks, step, 0) for step in range(0, 160, 8)], 0)
    return opaque(.88 * (1 + noise(1024, (4, .022), (14, .024), (45, .03), (200, .04), (700, .07)) + .09 * streaks + .2 * (grit > 2.2) - .26 * (grit < -2.2)))


def fringe():
    """The edge of the grass, from the grass down to the dirt: blades of many lengths, and their shadow."""
    across = np.linspace(0, 1, 64)[:, None]
    longest = .45 + .4 * np.tanh(noise(512, (16, .3), (60, .6), (180, .8), seed=5)[0])
    blades, shadow = ramp(longest - across, -.03, .06), .35 * ramp(longest + .2 - across, 0, .25)
    cover = np.maximum(blades, shadow) * ramp(across, 0, .25)
    shade = (.77 - .16 * across / longest) * blades * (1 + .12 * noise(512, (220, 1), seed=6)[:64])
    return (np.dstack([*[shade / np.maximum(np.maximum(blades, shadow), .01)] * 3, cover]).clip(0, 1) * 255).astype(np.uint8)


def wear():
    x, y = np.meshgrid(*[np.linspace(-1, 1, 256)] * 2)
    cover = (1 - np.hypot(x, y)).clip(0, .6) * (1 + noise(256, (9, .25), (30, .25), (90, .2)))
    return np.dstack([np.full((256, 256, 3), 255), (cover.clip(0, 1) * 255)]).astype(np.uint8)


def chalk():
    """A chalk line in cross-section."""
    pixels = np.full((8 * CHALK_ROOM, 4, 4), 255, np.uint8)
    pixels[abs(np.arange(len(pixels)) - len(pixels) / 2 + .5) > 4, :, 3] = 0
    return pixels


def leaves():
    dice, c = random.Random(5), Canvas(16, 16, 16).box().fill("1C4A2A")
    for _ in range(900):
        x, y, color = dice.uniform(0, 16), dice.uniform(0, 16), mix("1F5530", "4C9448", dice.random() ** 1.5)
        for dx, dy in np.ndindex(2, 2):
            c.ellipse(x - 16 * dx * (1 if x > 8 else -1), y - 16 * dy * (1 if y > 8 else -1), .42, .3).fill(color)
    return c


def padding():
    c = Canvas(2, 4, 64).box().fill([(0, "FFFFFF"), (.85, "D4D4D4"), (1, "909090")])
    return c.line((0, 0), (0, 4)).stroke("00000060", .05).line((2, 0), (2, 4)).stroke("00000030", .05)


def advert(c, index, width, height):
    text, glyph, ground, ink = ADVERTS[index]
    c.rect(0, 0, width, height).fill([light(ground, .08), dark(ground, .14)])
    c.glyph(glyph, height * .7, height / 2, height * .8).fill(ink)
    c.text(text, (width + height) / 2, height / 2, height * .85, fit=width - height * 1.7, slant=.12 * (index % 2)).fill(ink)


def commercials(first):
    c = Canvas(16, 1, 128)
    for index in range(4):
        c.place(index * 4, 0, 1, advert, first + index, 4, 1)
    return c


def slides():
    c = Canvas(4.4, 4, 128)
    for row, index in enumerate((3, 1, 5, 0)):
        c.place(0, row, 1, advert, index, 4.4, 1)
    return c


def suites(night):
    dice, c = random.Random(6), Canvas(18, 3.6, 28).box().fill("151D36" if night else "7C879E")
    for x, strength in enumerate((.9, .6, .8, .45, .95, .7)):
        c.rect(x * 3 + .15, .7, 2.7, 2.1).fill([alpha("FFE2A8", strength), alpha("D98A4A", strength * .7)] if night else ["22304E", "4A6690"])
        for _ in range(3):
            at = x * 3 + dice.uniform(.6, 2.4)
            c.circle(at, 1.85, .17).fill("1A2038").rect(at - .27, 2.05, .54, .75, .18).fill("1A2038")
        c.line((x * 3 + 1.5, .7), (x * 3 + 1.5, 2.8)).stroke("151D36", .07)
    return c


def lamps(night):
    c = Canvas(13, 8.4, 24).box(.5).fill("39456E" if night else "5B6780")
    for column, row in np.ndindex(6, 4):
        c.circle(1.35 + column * 2.06, 1.2 + row * 2, .85).fill(LAMP if night else ["E6EDF6", "9FB0C8"])
    return c


def roof_lights(night):
    return Canvas(6, 1.6, 32).box().fill("2B3558" if night else "B9C2D2").rect(1.5, .4, 3, .8, .3).fill(LAMP if night else "EEF3FA")


def truss():
    return Canvas(8, 8, 32).box().fill(["A4B0CA", "77839F"]).path("M0 0 L4 8 8 0 M0 0 L0 8 M8 0 L8 8 M0 4 L8 4").stroke("D5DCEA", .22)


def dome():
    c = Canvas(8, 8, 32).box().fill(["C9D2E2", "A7B3CA"]).path("M0 0 L8 8 M8 0 L0 8").stroke("8894B0", .1).box().stroke("56627F", .45)
    c.glow(4, 4, 1.5, LAMP)
    return c.circle(4, 4, .32).fill(LAMP)


def dome_wall():
    c = Canvas(16, 36, 12).box().fill(["39445F", "222B45"])
    for x in range(4):
        c.rect(x * 4 + .4, 3, 3.2, 9, .2).fill(["31508F", "6F8FC8"])
    return c.line((0, 0), (0, 36)).stroke("6F7C9C", .8)


def lattice():
    return Canvas(4, 4, 16).path("M0 0 L4 4 M4 0 L0 4").stroke(WHITE, .3).path("M0 0 L0 4 M4 0 L4 4").stroke(WHITE, .9)


def net():
    return Canvas(8, 8, 8).path(" ".join(f"M{at} 0 L{at} 8 M0 {at} L8 {at}" for at in np.arange(.5, 8))).stroke(WHITE, .1)


def bunting():
    c = Canvas(4, 2, 32)
    for radius, color in (2, "C62B3E"), (1.5, WHITE), (1, "23408E"):
        c.circle(2, 0, radius).fill(color)
    return c.star(2, .45, .35).fill()


def glow(squash=1):
    c = Canvas(128, 128, 1)
    c.glow(64, 64, 64, WHITE, 1, squash)
    return c


def streak():
    c = glow(.06)
    c.glow(64, 64, 16, WHITE, .7)
    return c


def seats(club):
    """A row from above: the step behind it with the backs of the seats, then the seats, then the floor."""
    c = Canvas(SEATS_DRAWN, 3, 64).box().fill(["4E566C", "5C657C"])
    plastic = mix(club.color, "26325A", .45)
    c.rect(0, 0, SEATS_DRAWN, 3 * STEP_SHARE).fill(["39405A", "20263C"])
    for x in range(SEATS_DRAWN):
        c.rect(x + .06, .28, .88, .95, .16).fill([light(plastic, .18), dark(plastic, .25)])
        c.rect(x + .06, 1.12, .88, .75, .14).fill([dark(plastic, .5), plastic])
    return c


def stairs():
    """Two steps for each row, with their edges painted."""
    c = Canvas(1, 1, 64).box().fill("767F94").rect(0, 0, 1, STEP_SHARE).fill(["474E62", "5A6278"])
    for y in STEP_SHARE * .5, STEP_SHARE, (1 + STEP_SHARE) / 2, .97:
        c.rect(0, y, 1, .05).fill("D8B24A")
    return c


def distances(metres):
    c = Canvas(2 * len(metres), 1, 100)
    for index, distance in enumerate(metres):
        c.text(str(round(distance / .3048)), 2 * index + 1, .5, 1.15).fill()
    return c


def club_name(club):
    c = Canvas(7, 1, 146)
    for x in .6, 6.4:
        c.place(x, .5, .009, crests.symbol, club)
    return c.text(f"{club.city} {club.name}", 3.5, .5, .9, fit=4.6).fill(light(club.color, .28))


def crest(club):
    c = Canvas(100, 100, 5)
    c.place(50, 50, .9, crests.symbol, club)
    return c


def ribbon(club):
    c = Canvas(60, 1.6, 34).box().fill(club.color).rect(30, 0, 30, 1.6).fill(club.accent)
    is_pale = sum(bytes.fromhex(club.accent)) > 400
    c.text(f"{club.city}  {club.name}", 15, .8, 1.4).fill().text(f"Let's go {club.name}", 45, .8, 1.4).fill(dark(club.color, .4) if is_pale else club.color)
    for x in 3, 27, 33, 57:
        c.place(x, .8, .012, crests.symbol, club)
    return c.box().stroke(INK, .25)


def scoreboard(park):
    c = Canvas(BOARD_WIDTH, BOARD_TOP - BOARD_FOOT, 28).box().fill(["24355E", "151D36"]).box(0, .15).stroke(dark(park.club.color, .1), .3)
    c.text(park.name, 15.3, 2.35, 3.7, fit=26).fill([light(GOLD), GOLD])
    return c.rect(29.6, 1, 4.9, 2.7, .3).fill(NIGHT).rect(1.2, 4.2, 33.6, 11.6).fill(NIGHT).rect(1.2, 16.1, 33.6, 5.1).fill(NIGHT)


def display(club):
    c = Canvas(33, 11, 31)
    with c.box().fill([light(club.color, .1), dark(club.color, .45)]).inside():
        c.rays(6.5, 5.5, 28, alpha(WHITE, .3))
    c.place(6.5, 5.5, .092, crests.symbol, club)
    return c.text(club.city, 22, 2.7, 3.4, fit=18, slant=.15).fill(light(club.color, .75)).text(club.name, 22, 7.1, 7, fit=19, slant=.15).fill()


@cache
def dugout(club):
    """The top quarter is the roof's edge, the rest the back wall with the bench and those who sit on it."""
    dice, c = random.Random(club.number), Canvas(16, 3.2, 64).box().fill(dark(club.color, .45))
    c.rect(0, 0, 16, .8).fill(club.color).text(f"{club.city} {club.name}", 8, .4, .8).fill()
    c.rect(0, 2.25, 16, .95).fill(["9A6E42", "4A3420"])
    capped = [number for number, (_, _, has_cap, *_) in enumerate(fans.PEOPLE) if has_cap]
    players = [fans.on_the_bench(number, club) for number in dice.sample(capped, 2)]
    for x in np.arange(1, 15.5, .95):
        if dice.random() < .7:
            c.paste(dice.choice(players), x - fans.WIDE / 2, 3.2 - fans.HIGH * 1.1, fans.WIDE * 1.1, fans.HIGH * 1.1)
    return c


def flag(club=None):
    c = Canvas(50, 32, 4).box().fill(club.color if club else "1C2B4D").box(0, 2).stroke(club.accent if club else GOLD, 1.2)
    if club:
        c.place(25, 16, .24, crests.symbol, club)
        return c
    return c.star(25, 17, 11).fill(GOLD)


def ball():
    turn = np.linspace(0, 2 * np.pi, 400)
    seam = np.stack([.72 * np.sin(turn) + .28 * np.sin(3 * turn), .9 * np.cos(2 * turn), .72 * np.cos(turn) - .28 * np.cos(3 * turn)], -1)
    seam /= np.linalg.norm(seam, axis=1, keepdims=True)
    around, down = np.meshgrid(np.linspace(0, 2 * np.pi, 128), np.linspace(0, np.pi, 64))
    points = np.stack([np.sin(down) * np.sin(around), np.cos(down), np.sin(down) * np.cos(around)], -1)
    red = (((points @ seam.T).max(-1) - .994) / .004).clip(0, 1)[..., None]
    return ((1 - red) * (252, 250, 244) + red * (205, 50, 55)).astype(np.uint8)


def ring():
    c = Canvas(128, 128, 1).circle(64, 64, 54).fill("FFFFFF30").stroke(WHITE, 10)
    return c.circle(64, 64, 9).fill()


def puff():
    x, y = np.meshgrid(*[np.linspace(-1, 1, 64)] * 2)
    cover = (1 - np.hypot(x, y)).clip(0, 1) ** 1.2 * (1.2 + noise(64, (5, .25), (12, .15)))
    return np.dstack([np.full((64, 64, 3), 255), cover.clip(0, 1) * 255]).astype(np.uint8)


def ribbon_of_light():
    return Canvas(4, 32, 1).box().fill(["FFFFFF00", WHITE, WHITE, "FFFFFF00"])


def shared():
    """The pictures that all parks share, by resource path."""
    surfaces = {"grass_crossed": grass(1), "grass_striped": grass(0), "dirt": dirt(), "wear": wear(), "fringe": fringe(), "chalk": chalk(), "leaves": leaves(),
                "padding": padding(), "truss": truss(), "dome": dome(), "dome_wall": dome_wall(), "lattice": lattice(), "net": net(), "bunting": bunting(),
                "stairs": stairs(), "fans": fans.sheet()}
    for draw in suites, lamps, roof_lights:
        surfaces |= {f"{draw.__name__}_day": draw(False), f"{draw.__name__}_night": draw(True)}
    dressing = {"Commercial/commercial_01": commercials(0), "Commercial/commercial_02": commercials(4), "Commercial/slide_c_01": slides(),
                "Flag/FLG99001": flag(),
                # Examples with which the developers' tools show a park.
                "Flag/FLG01002": flag(CLUBS[0]), "Flag/FLG10001": flag(CLUBS[9]), "Dugout/DUG01002": dugout(CLUBS[0]), "Dugout/DUG08002": dugout(CLUBS[7])}
    for club in CLUBS:
        dressing |= {f"Flag/FLG_{club.code}": flag(club), f"Dugout/{club.code}": dugout(club), f"Display/DSP_{club.code}": display(club)}
    dressing |= {f"Dugout/{club.code}": dugout(club) for club in EDITIONS}
    effects = {"ball": ball(), "glow": glow(), "streak": streak(), "ring": ring(), "puff": puff(), "ribbon": ribbon_of_light()}
    return {f"{folder}/{name}": picture for folder, pictures in (("Stadium/A_Common/Texture", surfaces), ("Texture/Stadium", dressing),
                                                                ("Effect/Texture", effects)) for name, picture in pictures.items()}


def of_park(park, marked_distances):
    return {"seats": seats(park.club), "distances": distances(marked_distances), "club_name": club_name(park.club),
            "crest": crest(park.club), "ribbon": ribbon(park.club), "scoreboard": scoreboard(park)}
