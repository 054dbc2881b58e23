"""Everything around the field: wall, dugouts, stands, roof, scoreboard, lights and sky, and the surfaces that a ball can hit."""
import random
from dataclasses import replace

import numpy as np
from models.shapes import blob, join, loft, sheet
from models.space import X, Y, Z, length, ramp, unit

from . import field
from .field import shaded
from .plans import BACKSTOP, BATTERS_EYE, DUGOUT, POLE, both_sides, ray, wall_top
from .seating import DUGOUT_ROWS, LOWER_FRONT, LOWER_TOP, ROW_DEPTH, SEATED, UPPER_FRONT, UPPER_TOP, decks, grandstand_stretch

ALL_ROUND, OUTFIELD = (-180, 180), (-POLE, POLE)
# The row of suites leaves a gap for the scoreboard; the numbers are bearings.
GALLERY = (7.6, 352.4)
BEHIND_PLATE = (BACKSTOP, 360 - BACKSTOP)
# For each edge: its distance behind the wall and its height.
SUITES_TOP, ROOF_BACK, ROOF_FRONT = (21, 14.2), (34, 31.5), (21, 34)
DUGOUT_ROOF, NET_HEIGHT = 2.5, 9
MARKED_BEARINGS = (-42.3, -19.5, -6, 6, 19.5, 42.3)
# The scoreboard is in the same place in every park, because the layouts GamePlay/Stadium*UI.xml put their panels on it.
BOARD_Z, BOARD_WIDTH, BOARD_FOOT, BOARD_TOP = 142, 36, 11.5, 33.5
TOWERS = [ray(side * turn, distance) for side in (-1, 1) for turn, distance in ((15, 150), (41, 150), (70, 100), (128, 60))]
TOWER_HEIGHT = 44


def upright(material, centre, width, height, facing=None):
    """A picture about a point that faces the infield, or looks along `facing`."""
    side = unit(np.cross(Y, centre - 25 * Z if facing is None else -facing)) * width / 2
    return sheet(material, np.array([[centre + y * Y - side, centre + y * Y + side] for y in (height / 2, -height / 2)]))


def post(material, foot, height, radius, top_radius=None):
    return loft(material, [(0, height, 0, top_radius or radius), (0, 0, 0, radius)], 8).moved(foot)


def box(material, low, high):
    (x0, y0, z0), (x1, y1, z1) = low, high
    corners = [(x0, z0), (x1, z0), (x1, z1), (x0, z1), (x0, z0)]
    sides = [sheet(material, np.array([[(x, y, z) for x, z in ends] for y in (y1, y0)])) for ends in zip(corners, corners[1:])]
    return join(*sides, *(sheet(material, np.array([[(x, y, z) for x in (x0, x1)] for z in order])) for y, order in ((y1, (z1, z0)), (y0, (z0, z1)))))


def wall(o):
    """The wall. Behind the pitcher it is plain, so that the batter can see the ball."""
    padded = [o.band("wall", stretch, (0, wall_top), (0, 0), 2.4) for stretch in both_sides(BATTERS_EYE, DUGOUT[0])]
    rail = [o.band("wall_rail", stretch, (back, wall_top), (-.06, lambda height: height - drop))
            for stretch in [(-DUGOUT[0], DUGOUT[0]), (DUGOUT[1], 360 - DUGOUT[1])] for back, drop in ((-.06, .12), (.35, 0))]
    marks = []
    for index, bearing in enumerate(MARKED_BEARINGS):
        middle = o.park.wall * .52
        mark = o.band("distances", o.span(bearing, 3.4), (-.06, middle + .85), (-.06, middle - .85))
        marks.append(replace(mark, uv=(mark.uv + (index, 0)) / (len(MARKED_BEARINGS), 1)))
    return [join(*padded, o.band("wall", (DUGOUT[1], 360 - DUGOUT[1]), (0, wall_top), (0, 0), 1.5)), join(*rail), join(*marks),
            o.band("batters_eye", (-BATTERS_EYE, BATTERS_EYE), (0, wall_top), (0, 0), 2.4)]


def commercials(o):
    def boards(material, bearings):
        middle, meshes = o.park.wall * .5, []
        for index, bearing in enumerate(bearings):
            board = o.band(material, o.span(bearing, 7.6), (-.06, middle + .95), (-.06, middle - .95))
            meshes.append(replace(board, uv=(board.uv + (index % 4, 0)) / (4, 1)))
        return [join(*meshes)]

    # Each of these screens shows the same pictures, but begins with another one.
    slides = {f"SLIDE_C_0{number}": [o.band("slides", o.span(bearing, 4.2), (-.05, 1.1), (-.05, .15), v=(number, number + 1))]
              for number, bearing in enumerate((153, 207, 130), 1)}
    names = [o.band("club_name", o.span(bearing, 7), (-.05, 1.12), (-.05, .12)) for bearing in (66, 180, 294)]
    return {"commercial_01": boards("commercial_01", (-37, -31, -25, -14, -9)), "commercial_02": boards("commercial_02", (9, 14, 25, 31, 37)),
            "ribbon_led_01": [join(*(o.band("led", stretch, (18.4, 15.5), (18.4, 14.1), 24) for stretch in both_sides(8, 22)))],
            "CLUB_NAMES": [join(*names)], **slides}


def dugouts(o):
    depth, parts, shell, rails, roofs, names = DUGOUT_ROWS * ROW_DEPTH + .6, {}, [], [], [], []
    for stretch, is_home in zip(both_sides(*DUGOUT), (o.park.third, not o.park.third)):
        inside = o.band("dugout", stretch, (depth - .8, DUGOUT_ROOF), (depth - .8, 0), v=(.25, 1))
        fascia = o.band("dugout", stretch, (.5, DUGOUT_ROOF + .25), (.5, DUGOUT_ROOF - .35), v=(0, .25))
        parts["DUGOUT_HOME" if is_home else "DUGOUT_AWAY"] = [join(shaded(inside, np.where(inside.points[:, 1] > 1, .5, .95)), shaded(fascia, 1))]
        roofs.append(o.band("wall", stretch, (depth, DUGOUT_ROOF + .25), (.5, DUGOUT_ROOF + .25), 2.4))
        names.append(o.band("club_name", np.add(stretch, (2, -2)), (depth - 1, DUGOUT_ROOF + .3), (1.5, DUGOUT_ROOF + .3)))
        shell += [shaded(o.band("concrete", stretch, (depth, .01), (0, .01)), .5),
                  *(shaded(o.cut("concrete", end, [(0, 1.3), (.5, DUGOUT_ROOF + .25), (depth, DUGOUT_ROOF + .25)]), .75) for end in stretch)]
        rails += [o.band("rail", stretch, (0, 1.3), (0, 1.14)), o.band("rail", stretch, (0, .25), (0, 0)),
                  *(post("rail", o.at(bearing), 1.2, .05) for bearing in np.linspace(*stretch, 9))]
    return parts | {"DUGOUTS": [join(*meshes) for meshes in (shell, rails, roofs, names)]}


def stands(o):
    upper = grandstand_stretch(o)
    ends = [o.cut("concrete", end, [(.1, o.park.wall), LOWER_TOP]) for end in SEATED]
    ends += [o.cut("concrete", end, [UPPER_FRONT, (34, 28)]) for end in upper]
    shell = [shaded(o.band("concrete", SEATED, (LOWER_FRONT[0], .02), (0, .02)), .6), shaded(o.band("concrete", upper, ROOF_BACK, (34, 0)), .75),
             shaded(o.band("concrete", GALLERY, (21, 15.6), UPPER_FRONT), .9), shaded(o.band("concrete", GALLERY, (18.5, 14), SUITES_TOP), .5),
             *(shaded(end, .8) for end in ends)]
    return decks(o) | {"STANDS": [join(*shell), o.band("suites", GALLERY, SUITES_TOP, (21, 10.6), 18),
                                  o.band("ribbon", GALLERY, UPPER_FRONT, (18.5, 14), 60)]}


def roof(o):
    upper = grandstand_stretch(o)
    canopy = [o.band("truss", upper, ROOF_FRONT, ROOF_BACK, 8), o.band("roof_lights", upper, (21, 35.4), (21, 33.8), 6)]
    if o.park.skyline:
        return canopy
    bearings = o.between(*ALL_ROUND)
    rim, crown = o.at(bearings, 34, 36), 50 * Z + 36 * Y
    shares = np.linspace(.02, 1, 9)
    grid = np.array([crown + (rim - crown) * share + 42 * np.sqrt(1 - share ** 2 * .96) * Y - 8.4 * Y for share in shares])
    run = np.append(0, np.cumsum(length(np.diff(rim, axis=0))))
    dome = sheet("dome", grid, run / run[-1] * 36, shares * 7)
    return canopy + [shaded(dome, 1 - .45 * ramp(dome.points[:, 1], 62, 36)), o.band("dome_wall", ALL_ROUND, (34.2, 36.2), (34.2, 0), 16)]


def batters_eye(o):
    """A planted bank in centre field."""
    dice, stretch = random.Random(7), (-BATTERS_EYE, BATTERS_EYE)
    bank = field.on_ground(o.band("leaves", stretch, (21, 9), (.35, wall_top)), 5, (X, Z))
    bushes = [shaded(bank, .5)]
    for back, bearing in np.ndindex(6, 8):
        radius = dice.uniform(1.5, 2.2)
        centre = o.at((bearing - 3.5 + back % 2 * .4 + dice.uniform(-.3, .1)) * 1.15, 3 + back * 3, o.park.wall + .1 + back * 1.2)
        bush = blob("leaves", centre, (radius, radius * .9, radius), 9, 5)
        bushes.append(shaded(replace(bush, uv=bush.uv * (3, 1.5)), dice.uniform(.8, 1) * (.4 + .6 * ramp(bush.points[:, 1] - centre[1], -.6, radius))))
    return [join(*bushes)]


def foul_poles(o):
    meshes = []
    for side in -1, 1:
        foot = o.at(side * POLE, .3)
        meshes.append((post("pole", foot, 24, .26, .18), upright("pole_screen", foot - side * unit(np.cross(Y, foot)) * .55 + 15 * Y, .8, 17)))
    return [join(*kind) for kind in zip(*meshes)]


def backstop(o):
    posts = [post("rail", o.at(bearing, .2), NET_HEIGHT, .035) for bearing in BEHIND_PLATE]
    return [join(*posts, o.band("rail", BEHIND_PLATE, (.2, NET_HEIGHT + .03), (.2, NET_HEIGHT - .03))),
            o.band("net", BEHIND_PLATE, (.2, NET_HEIGHT), (.2, wall_top), .8, (0, 10))]


def scoreboard(park):
    half, front = BOARD_WIDTH / 2, np.array([0, 0, BOARD_Z])
    legs = [box("steel", (x - .8, 0, BOARD_Z + .6), (x + .8, BOARD_FOOT, BOARD_Z + 2.2)) for x in (-13, 0, 13)]
    frame = box("steel", (-half, BOARD_FOOT, BOARD_Z + .3), (half, BOARD_TOP, BOARD_Z + 2.5))
    parts, masts = {}, []
    for name, x in ("FLAG_AWAY_01", -half + 1), ("FLAG_HOME_01", half - 1):
        masts.append(post("steel", np.array([x, BOARD_TOP, BOARD_Z + 1]), 7.2, .14))
        run = np.linspace(0, 1, 13)
        cloth = np.array([np.stack([x + run * 5, y + .25 * np.sin(run * 8) * run - .4 * run ** 2, BOARD_Z + 1 + .6 * np.sin(run * 8) * run], -1)
                          for y in (BOARD_TOP + 7, BOARD_TOP + 3.8)])
        parts[name] = [sheet("flag", cloth)]
    face = upright("scoreboard", front + (BOARD_FOOT + BOARD_TOP) / 2 * Y + .2 * Z, BOARD_WIDTH, BOARD_TOP - BOARD_FOOT, -Z)
    return parts | {"SCOREBOARD": [join(frame, *legs, *masts), face],
                    f"{park.club.code}_NN_display_01": [upright("display", front + 23.5 * Y + .1 * Z, 33, 11, -Z)]}


def towers():
    masts = [loft("lattice", [(0, TOWER_HEIGHT, 0, .9), (0, 0, 0, 2)], 4).moved(foot * 1.01) for foot in TOWERS]
    return [join(*(replace(mast, uv=mast.uv * (4, 14)) for mast in masts)), join(*(upright("lamps", foot + TOWER_HEIGHT * Y, 13, 8.4) for foot in TOWERS))]


def glare(material, width, height):
    return [join(*(upright(material, foot * .97 + (TOWER_HEIGHT - .8) * Y, width, height) for foot in TOWERS))]


def bunting(o):
    return [join(*(o.band("bunting", o.span(bearing, 4.4), (18.3, 14.1), (18.3, 11.9)) for bearing in np.r_[10:50:5, 56:304:12, 315:355:5]))]


def sky():
    """The dome and two rings of skyline; their pictures run to and fro, so that no seam shows."""
    turn, rise = np.linspace(-180, 180, 49), np.radians([90, 60, 45, 30, 20, 12, 6, 0, -12])
    def to_and_fro(times, shift):
        return abs((np.linspace(0, times, 49) + shift) % 2 - 1)

    dome = np.array([ray(turn, 620 * np.cos(angle)) + 620 * np.sin(angle) * Y for angle in rise]) + 50 * Z
    rings = [sheet(name, np.array([ray(turn, radius) + 50 * Z + y * Y for y in (height, 0)]), to_and_fro(4, shift))
             for name, radius, height, shift in (("sky_far", 420, 130, .5), ("sky_near", 290, 80, .5))]
    return [sheet("sky", dome, to_and_fro(2, .5), np.clip(1 - np.degrees(rise) / 45, 0, 1)), *rings]


def parts(o):
    all_parts = {"WALL": wall(o), **commercials(o), **dugouts(o), **stands(o), "ROOF": roof(o), "BATTERS_EYE": batters_eye(o),
                 "FOUL_POLES": foul_poles(o), "BACKSTOP": backstop(o), **scoreboard(o.park), "POST_OBJ_01": bunting(o)}
    turn = np.linspace(-180, 180, 49)
    all_parts["STREETS"] = [sheet("streets", np.array([ray(turn, 430) + 50 * Z, o.at(turn)]))]
    if o.park.skyline:
        all_parts |= {"WORLD_SKY_BOX": sky(), "TOWERS": towers(), "LIGHT_RAY": glare("glare", 46, 38)}
    return all_parts


def colliders(o):
    """The surfaces that a ball can hit, by (layer, kind of surface). It only hits the side that faces the field or the sky."""
    def band(*arguments):
        return o.band("", *arguments)

    upper, behind_wall = grandstand_stretch(o), (0, wall_top)
    board = upright("", np.array([0, (BOARD_FOOT + BOARD_TOP) / 2, BOARD_Z]), BOARD_WIDTH, BOARD_TOP - BOARD_FOOT, -Z)
    return {
        ("VisCollision", "FS_Fence"): [band((-DUGOUT[0], DUGOUT[0]), behind_wall, (0, 0))],
        ("VisCollision", "HD_Cement"): [band((DUGOUT[0], 360 - DUGOUT[0]), behind_wall, (0, 0)), band(GALLERY, (21, UPPER_FRONT[1]), LOWER_TOP),
                                        band(upper, ROOF_BACK, UPPER_TOP), board],
        ("VisCollision", "WB_Web"): [band(BEHIND_PLATE, (0, NET_HEIGHT), behind_wall)],
        ("VisCollision", "HD_Stand"): [band(ALL_ROUND, LOWER_TOP, behind_wall), band(upper, UPPER_TOP, UPPER_FRONT), band(upper, ROOF_BACK, ROOF_FRONT)],
        ("InvCollision", "HR_HomerunChecker"): [band(OUTFIELD, (0, 150), behind_wall)],
        ("Floor", "MD_Mound"): [field.mound()],
    }
