"""A player and his clothes, each a list of skinned meshes. Limbs are modelled for the right side and mirrored."""
from dataclasses import replace

import numpy as np
from models.shapes import blob, decal, join, loft, melt, sheet
from models.space import X, Y, Z, about, ramp

from .skeleton import BIND, INDEX
from .skin import bone, chain, on_arm, on_hand, on_head, on_leg, on_trunk, pair

ARM = [(0, -.15, 0, .054, .058), (0, -.21, 0, .054, .061, .056), (0, -.26, 0, .048, .050), (0, -.30, 0, .047, .044, .048),
       (0, -.34, 0, .050, .053), (0, -.39, 0, .049, .054), (0, -.46, 0, .038, .043), (0, -.548, 0, .028, .035), (0, -.572, 0, .014, .02)]
# For each of the five cuts of jersey: the length of the sleeves, and whether there is also a number on the front.
CUTS = {"A": (.205, False), "B": (.205, True), "C": (.235, False), "D": (.235, True), "E": (.18, False)}


def face(jaw):
    """The head, with the neck and the arms, which have the same skin. `jaw` widens or narrows the lower half of the face."""
    skull = loft("face", [
        (0, 1.845, 0, 0), (0, 1.825, 0, .056, .060, .066), (0, 1.785, 0, .083, .091, .096), (0, 1.745, 0, .087, .101, .102),
        (0, 1.720, 0, .087, .096, .101), (0, 1.692, 0, .087, .101, .094), (0, 1.665, 0, .083, .104, .080), (0, 1.640, 0, .078, .104, .062),
        (0, 1.618, .015, .066, .087, .055), (0, 1.600, .045, .045, .055, .050), (0, 1.592, .06, .026, .028), (0, 1.590, .06, 0)],
        24, square=2.3)
    skull.points[:, 0] *= 1 + jaw * ramp(skull.points[:, 1], 1.71, 1.62)
    nose = loft("skin", [(0, 1.735, .090, .006), (0, 1.712, .094, .009, .012), (0, 1.688, .098, .014, .025), (0, 1.678, .098, .019, .025),
                         (0, 1.670, .098, .012, .008)], 6, arc=(-110, 110))
    ear = blob("skin", 0, (.008, .028, .017), 6, 4).moved((.090, 1.705, -.006), about(Y, -25) @ about(X, -12))
    neck = loft("neck", [(0, 1.68, -.018, .068, .06), (0, 1.62, -.018, .067, .064), (0, 1.57, -.02, .068, .066), (0, 1.50, -.015, .085, .082, .075)], 12)
    neck = neck.bound(chain(neck.points[:, 1], (1.52, "Spine2"), (1.58, "Neck"), (1.66, "Head")))
    return on_head(skull.smoothed(), nose, ear, ear.mirrored()) + [neck, pair(on_arm(loft("arm", ARM, 10)))]


def undershirt(length):
    sections = [(x, y, z, *np.add(radii, .003)) for x, y, z, *radii in ARM if -y <= length]
    return [pair(on_arm(loft("undershirt", sections, 10)))]


def hand(material):
    palm = loft(material, [(0, .030, 0, .028, .034), (0, .004, 0, .030, .037), (0, -.025, 0, .025, .042), (0, -.065, 0, .021, .048),
                           (0, -.102, 0, .015, .047), (0, -.110, 0, 0, .035)], 8, square=2.6)
    palm.uv[:, 1] *= .5
    pieces = [on_hand(palm, chain(-palm.points[:, 1], (-.015, "R Wrist"), (.02, "R Hand")))]
    for z, tip in (.035, .190), (.012, .197), (-.012, .192), (-.034, .177):
        finger = loft(material, [(0, -.085, z, .0135), (0, -.108, z, .014), (0, -.143, z, .013), (0, .01 - tip, z, .0115), (0, -tip, z, 0)], 5)
        pieces.append(on_hand(finger, chain(-finger.points[:, 1], (.085, "R Hand"), (.111, "R Finger1"), (.133, "R Finger1"), (.153, "R Finger11"))))
    thumb = loft(material, [(-.006, -.012, .016, .018), (-.014, -.045, .044, .019), (-.022, -.078, .062, .015), (-.028, -.104, .068, .013),
                            (-.030, -.114, .069, 0)], 6, up=None)
    pieces.append(on_hand(thumb, chain(-thumb.points[:, 1], (.012, "R Hand"), (.05, "R Finger0"))))
    for digit in pieces[1:]:
        digit.uv[:, 1] = .6 + .4 * digit.uv[:, 1]
    return pieces


def heavier(mesh, weight):
    """Thickens the waist, and the belly most."""
    x, y, z = mesh.points.T
    girth = weight * ramp(y, .62, 1.02) * ramp(y, 1.56, 1.18)
    return replace(mesh, points=np.stack([x * (1 + .15 * girth), y, z * (1 + np.where(z > 0, .34, .12) * girth)], -1)).smoothed()


def jersey(cut, weight=0):
    """The meshes of a jersey: the shirt, then the patches for the name and each digit."""
    length, numbered_front = CUTS[cut]
    torso = loft("jersey", [
        (0, 1.592, -.025, .070, .066, .068), (0, 1.572, -.022, .094, .079, .081), (0, 1.540, -.018, .152, .096, .098),
        (0, 1.492, -.012, .200, .116, .114), (0, 1.425, -.008, .202, .135, .124), (0, 1.360, -.005, .192, .141, .124),
        (0, 1.295, 0, .182, .134, .118), (0, 1.230, 0, .172, .126, .111), (0, 1.165, 0, .166, .122, .106),
        (0, 1.110, 0, .168, .124, .110), (0, 1.080, 0, .163, .120, .109), (0, 1.055, 0, .145, .102, .094)], 24, arc=(-90, 270), square=2.4)
    torso.points[:, 1] -= .045 * ramp(torso.points[:, 1], 1.50, 1.592) * ramp(torso.points[:, 2], -.03, .05)
    torso = on_trunk(heavier(torso, weight))
    sleeve = pair(on_arm(loft("sleeve", [
        (-.03, .058, 0, 0), (-.022, .047, 0, .040, .050), (-.014, .020, 0, .061, .072), (-.006, -.02, 0, .069, .078), (-.002, -.075, 0, .072, .076),
        (0, -.135, 0, .070, .074), (0, -length, 0, .066, .071), (0, -length - .001, 0, .04)], 14)))

    def digits(name, middle, top, width, height):
        # The two patches overlap, so that a single digit can stand in the middle.
        return [decal(f"{name} {side}", torso, middle - width * share, top, middle + width * (1 - share), top + height)
                for side, share in (("left", .85), ("right", .15))]

    patches = [decal("name", torso, .60, .15, .90, .31)] + digits("back", .75, .31, .165, .47)
    return [melt(torso, sleeve, .07), melt(sleeve, torso, .07)], patches + digits("front", .33, .54, .062, .18) * numbered_front


def pants(short, weight=0):
    """The pants, with the belt, the socks and the shoes."""
    # The upper sections reach past the middle of the body and are cut off there, so that the two legs meet in a seam.
    thigh = [(.005, 1.065, 0, .156, .112, .104), (.005, 1.01, 0, .174, .117, .118), (.01, .95, 0, .184, .120, .128),
             (.025, .89, 0, .176, .118, .125), (.062, .83, 0, .144, .114, .116), (.104, .76, 0, .101, .111, .107),
             (.103, .67, 0, .092, .100, .094), (.10, .585, 0, .081, .086, .080), (.10, .52, 0, .075, .081, .070), (.10, .46, 0, .073, .074, .076)]
    cuff = [(.10, .40, -.004, .074, .072, .081), (.10, .365, -.004, .067, .064, .074), (.10, .358, -.004, .045)]
    shin = [(.10, .36, -.004, .070, .068, .079), (.10, .16, -.002, .058, .060, .064), (.10, .095, 0, .056, .070, .070)]
    leg = loft("pants", thigh + (cuff if short else shin), 16, square=2.3, steps=2)
    leg.uv[:, 1] = (1.065 - leg.points[:, 1]) / .97
    leg.points[:, 0] = np.maximum(leg.points[:, 0], 0)
    leg = on_leg(leg)
    belt = loft("belt", [(0, 1.078, 0, .150, .108, .10), (0, 1.076, 0, .164, .120, .112), (0, 1.040, 0, .170, .122, .119),
                         (0, 1.038, 0, .15, .105, .10)], 20, square=2.6)
    sock = loft("sock", [(.10, .40, -.006, .055, .052, .064), (.10, .33, -.006, .056, .050, .066), (.10, .24, -.004, .045, .043, .051),
                         (.10, .15, 0, .035, .038, .040), (.10, .10, 0, .036, .044, .042), (.10, .05, 0, .033, .05, .045)], 10)
    legs = pair(leg.only(leg.points[leg.faces, 0].max(1) > 0))
    return [heavier(legs, weight), on_trunk(heavier(belt, weight))] + shoes() + [pair(on_leg(sock))] * short


def shoes(room=0):
    """A pair of shoes; with `room` they fit over those of the uniform."""
    # The sections of the shoe from toe to heel: z, half the width, and the height.
    last = [(.226, 0, .028), (.216, .026, .042), (.185, .044, .054), (.14, .052, .064), (.09, .050, .088), (.045, .046, .122), (-.01, .045, .118),
            (-.052, .041, .128), (-.072, .028, .10), (-.077, 0, .07)]
    shoe = loft("shoe", [(.10, .02, z + room * np.sign(z), wide + room * (wide > 0), high - .02 + room, .024 + room) for z, wide, high in last],
                12, square=2.7, front=Y, up=Z)
    shoe.points[:, 1] = np.maximum(shoe.points[:, 1], -room / 2)
    shoe.uv = np.stack([(shoe.points[:, 2] + .08) / .31, 1 - shoe.points[:, 1] / .13], -1)
    return [pair(shoe.smoothed().bound(chain(shoe.points[:, 2], (.11, "R Foot"), (.16, "R Toe0"))))]


def silhouette(weight):
    """The whole player in few triangles, which casts his shadow."""
    def tube(sections, sides=6, **options):
        return loft("shadow", sections, sides, **options)

    head = tube([(0, 1.87, 0, 0), (0, 1.845, 0, .075, .085), (0, 1.77, 0, .104, .118), (0, 1.65, 0, .085, .105, .07), (0, 1.59, .04, 0)], 8)
    brim = tube([(0, 1.78, .08, 0), (0, 1.772, .08, .095, .11), (0, 1.76, .08, 0)])
    trunk = tube([(0, 1.66, -.02, .068), (0, 1.575, -.02, .08), (0, 1.50, -.012, .205, .116), (0, 1.36, 0, .198, .143, .127), (0, 1.18, 0, .172, .125, .11),
                  (0, 1.04, 0, .174, .124, .118), (0, .92, 0, .19, .12, .13)], 8)
    arm = tube([(-.02, .05, 0, 0), (0, 0, 0, .072), (0, -.2, 0, .07), (0, -.3, 0, .05), (0, -.39, 0, .054), (0, -.55, 0, .034), (-.02, -.67, 0, .056),
                (-.04, -.73, 0, 0)])
    leg = tube([(.08, .96, 0, .115, .13), (.104, .76, 0, .108, .118), (.10, .60, 0, .09), (.10, .52, 0, .082), (.10, .44, 0, .08), (.10, .15, 0, .052),
                (.10, .05, 0, .046)])
    shoe = tube([(.10, .03, .225, 0), (.10, .03, .16, .056, .03), (.10, .055, -.04, .05, .06), (.10, .05, -.08, 0)], front=Y, up=Z)
    man = join(*on_head(head, brim), on_trunk(heavier(trunk, weight)), pair(on_arm(arm)), pair(on_leg(leg)),
               pair(shoe.bound(chain(shoe.points[:, 2], (.11, "R Foot"), (.2, "R Toe0")))))
    # The silhouette has no texture, so its points can share coordinates and be merged when it is drawn far away.
    return replace(man, uv=np.zeros_like(man.uv))


def contact():
    """Marks below the player's feet and hips that darken the ground in any light. The red value of each is a height,
    where 1 stands for 2.5 metres."""
    def mark(name, wide, deep, strength, highest, ahead=0):
        middle = BIND[INDEX[name]] + ahead * Z
        quad = sheet("contact", middle + np.array([[(x, 0, z) for x in (-wide, wide)] for z in (deep, -deep)]))
        return replace(quad.bound(bone(name)), colors=np.tile((highest / 2.5, 0, 0, strength), (4, 1)))

    return join(*(mark(f"{side} Foot", .3, .42, 1, .5, .05) for side in "LR"), mark("Pelvis", .95, .95, .85, 2))
