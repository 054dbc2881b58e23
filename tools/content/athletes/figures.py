"""The meshes behind the catalogue's names, on their sheets, and the umpires, who come in one piece."""
from functools import cache, partial

from clubs import CLUBS
from pictures.portraits import face_of

from . import body, gear, hair, outfit
from .sheets import Sheet
from .skin import other_side


def sided(name, make):
    return {f"{name}_R": make, f"{name}_L": lambda: [other_side(mesh) for mesh in make()]}


BUILDS = {"N": 0, "F": 1}
JAWS = {"A": -.10, "B": 0, "C": .10}
JERSEYS = {f"IT_uniform_{build}_{cut}": (cut, weight) for build, weight in BUILDS.items() for cut in body.CUTS}
MESHES = {
    **{f"face_{name}": partial(body.face, jaw) for name, jaw in JAWS.items()},
    # Face and long hair are one mesh, so that they are drawn as fast as a face alone.
    **{f"face_{name}_long": lambda jaw=jaw: body.face(jaw) + hair.haircut("long") for name, jaw in JAWS.items()},
    **{f"pants_{build}_{name}": partial(body.pants, name == "B", weight) for build, weight in BUILDS.items() for name in "AB"},
    "sleeves_long": partial(body.undershirt, .55), "sleeves_half": partial(body.undershirt, .40), "spikes": partial(body.shoes, .004),
    **{f"hair_{name}": partial(hair.haircut, name) for name in hair.HAIRCUTS},
    "cap": gear.cap, "cap_flat": partial(gear.cap, .092, .010), "helmet_double": partial(gear.helmet, "LR"),
    # The flap of a helmet protects the ear that the batter turns to the pitcher, so a right-hander has it on the left.
    "helmet_R": partial(gear.helmet, "L"), "helmet_L": partial(gear.helmet, "R"),
    "helmet_guard_R": partial(gear.helmet, "L", True), "helmet_guard_L": partial(gear.helmet, "R", True),
    "mask": gear.catchers_helmet, "chest": gear.chest_protector, "shins": gear.shin_guards, "goggles": gear.goggles, "necklace": gear.necklace,
    **sided("hand", partial(body.hand, "skin")), **sided("grip", partial(body.hand, "grip")), **sided("glove", gear.glove),
    **sided("mitt", gear.mitt), **sided("bat", gear.bat), **sided("elbow_guard", gear.elbow_guard), **sided("ankle_guard", gear.ankle_guard)}


@cache
def sheet(paint):
    return Sheet(getattr(outfit, paint[0])(*paint[1:]))


def meshes(name, paint):
    """The meshes of a part, one for each material."""
    if name in JERSEYS:
        shirt, patches = body.jersey(*JERSEYS[name])
        return [sheet(paint).wrap(shirt), *patches]
    mesh = sheet(paint).wrap(MESHES[name.removeprefix("IT_")]())
    # Every player wears pants, whatever his role is, so they also contain the shadow of the whole man on the ground.
    return [mesh, body.silhouette(BUILDS[name.split("_")[2]]), body.contact()] if name.startswith("IT_pants") else [mesh]


def umpire(behind_plate):
    """The mesh of an umpire, and its sheet."""
    looks = face_of(CLUBS[0], 1)._replace(extra=None, long_hair=False, smile=0)
    looks = looks._replace(skin="E6B48C", hair="8A8684", beard="moustache") if behind_plate else looks._replace(skin="B57C54", hair="2E211C", beard=None)
    weight = 1 if behind_plate else .5
    pieces = body.face(.1) + body.jersey("C", weight)[0] + body.pants(False, weight) + MESHES["hand_L"]() + MESHES["hand_R"]()
    pieces += gear.cap(.04) + gear.mask() + gear.ball_bag() if behind_plate else gear.cap()
    paint = sheet(("umpire", looks, "232B44" if behind_plate else "8FB8E8"))
    return paint.wrap(pieces), paint
