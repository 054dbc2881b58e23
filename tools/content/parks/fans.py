"""The people on the stands: players' bodies in plain clothes, drawn from all sides and in a few poses onto one sheet."""
from functools import cache

import numpy as np
from athletes import body, gear, hair, outfit
from athletes.skeleton import INDEX, world
from athletes.skin import on_head, other_side, posed
from models.shapes import blob, loft, sheet as flat
from models.space import Y, about, apply, ramp, unit
from motions.keys import Take, at, both, key
from motions.poses import STAND
from motions.solver import solve
from pictures.canvas import Canvas
from pictures.palette import WHITE, dark
from pictures.portraits import HAIRS, SKINS, Face

# Colours that the game replaces: that of the fan's own shirt, and that of the club.
OWN, CLUB = "FF00FF", "00FF00"
# The angles of the pictures: from the front round the fan's right side to his back, and from eye level to above.
AROUND, ABOVE = (0, 45, 90, 135, 180), (4, 34, 62)
# The size of a picture in pixels, and in metres around a fan who sits; one who stands needs this many times the room.
CELL, WIDE, HIGH, STANDING = (72, 120), .84, 1.4, 1.6
FINER, SAMPLES = 2, 70000

SEATED = dict(STAND, hips=(0, .54, -.06), turn=(0, -8), chest=(0, 4), look=(0, 4), lf=(-.13, 0, .40, -12), rf=(.13, 0, .40, 12))
ON_FEET = dict(STAND, hips=(0, .96, 0), chest=(0, -3), look=(0, -6))
POSES = [
    dict(SEATED, rh=at(.17, .66, .33), re=(1, -.4, -.4), rw=(70, 10, .2), lh=at(-.12, .72, .28), le=(1, -.5, -.3), lw=(60, 10, .3)),
    dict(SEATED, **both(rh=(-.16, -.16, .33), re=(.8, -1, 0), rw=(0, 10, .05)), chest=(0, 8)),
    dict(ON_FEET, **both(rh=(.08, .46, .10), re=(1, 0, .1), rw=(20, 0, .2))),
]

# For each fan: tone of skin, colour of hair, whether he wears a cap, haircut, beard, weight, and shirt.
PEOPLE = [(0, 3, True, "cropped", None, 0, "jersey"), (1, 4, False, "long", None, 0, "star"), (4, 0, True, "cropped", "full", 1, "band"),
          (2, 1, False, "short", "stubble", 0, "jersey"), (3, 0, True, "ponytail", None, 0, "jersey"), (5, 0, False, "curly", "goatee", .5, "plain"),
          (0, 2, False, "ponytail", None, 0, "jersey"), (2, 0, True, "cropped", "moustache", 1, "jersey")]


def crown():
    """The hair that a cap would cover."""
    return on_head(loft("hair", [(0, 1.858, 0, 0), (0, 1.854, 0, .036, .048, .038), (0, 1.842, 0, .064, .080, .068), (0, 1.822, 0, .083, .096, .092),
                                 (0, 1.795, 0, .092, .102, .105), (0, 1.765, 0, .093, .085, .108)], 18, square=2.15).smoothed())


def shirt(kind):
    """A fan's shirt. It has no words, because half of the fans are mirrored."""
    c = outfit.shirt(OWN, CLUB if kind == "jersey" else OWN, None, dark(OWN, .5))
    if kind == "jersey":
        return c.line((28, 9), (28, 52)).stroke(CLUB, 1.2).text("8", 84, 26, 22).fill(WHITE).circle(36, 17, 2.6).fill(WHITE)
    if kind == "band":
        return c.rect(0, 20, 112, 7).fill(WHITE)
    return c.star(28, 21, 6).fill(WHITE) if kind == "star" else c


@cache
def dressed(number, club):
    """The meshes of a fan, and their pictures by material; with a `club`, of one of its players."""
    tone, dye, has_cap, cut, beard, weight, kind = PEOPLE[number]
    looks = Face(SKINS[tone], HAIRS[dye], 35, 187, 10, 2, beard, 2, None, cut in ("long", "ponytail"), 0)
    meshes = body.face(0) + body.jersey("C", weight)[0] + body.pants(False, weight) + body.hand("skin")
    meshes += [*map(other_side, body.hand("skin")), *hair.haircut(cut), *(gear.cap() if has_cap else crown())]
    legs = ("3A4A6E", "C8B48A", "2A3042", "5A6E94")[number % 4]
    paints = outfit.face(looks) | {"jersey": shirt(kind), "sleeve": outfit.sleeve(OWN, CLUB if kind == "jersey" else OWN, None, OWN),
                                   "hair": outfit.plain(looks.hair), "pants": outfit.trousers(legs, legs, None), "belt": outfit.belt("2A2020", legs),
                                   "cap": outfit.plain(CLUB), "brim": outfit.plain(dark(CLUB, .3))} | outfit.shoes("DDE2EA", "8A94A8")
    if club:
        # One picture is enough for home and away, because the coloured shirts go with either uniform.
        paints |= outfit.jersey(club, False) | outfit.pants(club, True) | outfit.cap(club)
    return meshes, {name: paint.pixels()[..., :3] for name, paint in paints.items()}


def held_up(number, places):
    """A thing that some fans wave, a foam hand or a scarf, and its picture."""
    left, right = (places[INDEX[f"{side} Finger1"]] for side in "LR")
    if number % 4 == 0:
        return [blob("foam", right + .12 * Y, (.08, .17, .05), 12, 8)], [[CLUB]]
    if number % 4 == 2:
        beyond = .35 * (right - left)
        rows = np.array([[left - beyond + y * Y, right + beyond + y * Y] for y in (.11, -.11)])
        return [flat("scarf", rows), flat("scarf", rows[:, ::-1])], [[CLUB, WHITE, CLUB, CLUB, WHITE, CLUB]]
    return [], [[WHITE]]


def areas(mesh):
    a, b, c = mesh.points[mesh.faces.T]
    return np.linalg.norm(np.cross(b - a, c - a), axis=1)


def scattered(mesh, count):
    """Points spread evenly over a mesh: the corners of the triangle that each is on, and its weights there."""
    passed = np.cumsum(areas(mesh))
    face = np.searchsorted(passed, (np.arange(count) + .5) / count * passed[-1])
    # Each point falls into the widest gap between the earlier ones.
    u, v = (np.arange(count)[:, None] * (.7548776662, .5698402910) % 1).T
    over = u + v > 1
    u, v = np.where(over, 1 - u, u), np.where(over, 1 - v, v)
    return mesh.faces[face], np.stack([1 - u - v, u, v], -1)


def surface(number, pose, club=None):
    """Points all over a fan in one of the poses, with their normals and their colours, lit from above."""
    clip = solve(Take("runner", [key(0, POSES[pose])], {"": (0, 0)}), np.zeros(1))
    bones = world(clip.rotations[0], clip.pelvis[0])
    meshes, paints = dressed(number, club)
    meshes = [posed(mesh, *bones) for mesh in meshes]
    if POSES[pose] is POSES[-1]:
        held, picture = held_up(number, bones[1])
        meshes = meshes + held
        paints = paints | {mesh.material: np.array([[list(bytes.fromhex(color)) for color in row] for row in picture], np.uint8) for mesh in held}
    whole, found = sum(areas(mesh).sum() for mesh in meshes), []
    for mesh in meshes:
        corners, weights = scattered(mesh, int(SAMPLES * areas(mesh).sum() / whole) + 50)
        points, normals, uv = (np.einsum("nk,nkj->nj", weights, values[corners]) for values in (mesh.points, mesh.normals, mesh.uv))
        paint = paints[mesh.material]
        x, y = (uv.clip(0, .999) * paint.shape[1::-1]).astype(int).T
        found.append((points, unit(normals), paint[y, x] / 255))
    points, normals, colors = map(np.concatenate, zip(*found))
    light = .62 + .38 * ramp(normals @ unit(np.array([0, .8, .5])), -.7, .9)
    # Only little light reaches the space between the rows.
    return points, normals, colors * (light * (.55 + .45 * ramp(points[:, 1], .1, .85)))[:, None]


def view(points, normals, colors, around, above, room):
    """The picture of a fan from one side; its colours are not multiplied by alpha."""
    wide, high = np.multiply(CELL, FINER)
    to_eye = apply(about(Y, around), np.array([0, np.sin(np.radians(above)), np.cos(np.radians(above))]))
    right = unit(np.cross(Y, -to_eye))
    seen = normals @ to_eye > -.05
    points, colors = points[seen] / room - (0, HIGH / 2, 0), colors[seen]
    x = ((points @ right / WIDE + .5) * wide).astype(int)
    y = ((.5 - points @ np.cross(-to_eye, right) / HIGH) * high).astype(int)
    near = points @ to_eye
    order = np.argsort(near)
    order = order[(x[order] >= 0) & (x[order] < wide) & (y[order] >= 0) & (y[order] < high)]
    cell = np.full((high, wide, 5), (0, 0, 0, 0, -9.))
    # If several points cover the same pixel, the last one stays, and that is the nearest.
    cell[y[order], x[order]] = np.c_[colors, np.ones(len(near)), near][order]
    # Closes the gaps between the points, through which the far side of the fan would be visible.
    for axis in 0, 1:
        beside = np.take(cell, np.arange(cell.shape[axis]) - 1, axis, mode="clip")
        cell = np.where(beside[..., 4:] > cell[..., 4:] + .02, beside, cell)
    cell = cell[..., :4].reshape(CELL[1], FINER, CELL[0], FINER, 4).sum((1, 3))
    return np.dstack([cell[..., :3] / cell[..., 3:].clip(1), cell[..., 3] / FINER ** 2])


def on_the_bench(number, club):
    """The picture of a player who sits on the bench, from the front."""
    cell = view(*surface(number, number % 2, club), 0, ABOVE[0], 1)
    c = Canvas(WIDE, HIGH, CELL[1] / HIGH)
    pixels = np.ndarray(cell.shape, np.uint8, c.surface.get_data())
    pixels[..., :3], pixels[..., 3] = cell[..., 2::-1] * cell[..., 3:] * 255, cell[..., 3] * 255
    c.surface.mark_dirty()
    return c


def sheet():
    """A column for each fan in each pose, and a row for each side."""
    columns = []
    for number in range(len(PEOPLE)):
        for pose in range(len(POSES)):
            figure, room = surface(number, pose), STANDING if pose == 2 else 1
            columns.append(np.vstack([view(*figure, around, above, room) for above in ABOVE for around in AROUND]))
    return (np.hstack(columns) * 255).astype(np.uint8)
