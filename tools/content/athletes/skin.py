"""Ties meshes to the skeleton."""
from dataclasses import replace

import numpy as np
from models.shapes import join
from models.space import Y, apply, ramp, unit

from .skeleton import BIND, BONES, INDEX, OPPOSITE, SHOULDER, SPREAD, WRIST


def bone(name):
    return np.eye(len(BONES))[INDEX[name]]


def chain(values, *stops):
    """Weights that pass from bone to bone as a value rises. A stop is (value, bone name or weights)."""
    places, weights = zip(*((at, bone(to) if isinstance(to, str) else to) for at, to in stops))
    result = weights[0]
    for low, high, following in zip(places, places[1:], weights[1:]):
        result = result + (following - result) * np.clip((values - low) / (high - low), 0, 1)[:, None]
    return result


def other_side(mesh):
    return replace(mesh.mirrored(), weights=mesh.weights[:, OPPOSITE])


def pair(mesh):
    return join(mesh, other_side(mesh))


def posed(mesh, turns, places):
    turn = np.einsum("pb,bij->pij", mesh.weights, turns)
    points = apply(turn, mesh.points) + mesh.weights @ (places - apply(turns, BIND))
    return replace(mesh, points=points, normals=unit(apply(turn, mesh.normals)))


def on_head(*meshes):
    return [mesh.bound(bone("Head")) for mesh in meshes]


def on_trunk(mesh):
    x, y, _ = mesh.points.T
    spine = chain(y, (1.03, "Pelvis"), (1.13, "Spine"), (1.24, "Spine1"), (1.37, "Spine2"))
    shoulders = chain(x, (-.25, "L Shoulder"), (-.16, "L Clavicle"), (-.05, "Spine2"), (.05, "Spine2"), (.16, "R Clavicle"), (.25, "R Shoulder"))
    return mesh.bound(chain(y, (1.32, spine), (1.46, shoulders)))


def on_arm(mesh):
    """Binds a mesh made on the hanging right arm and spreads it."""
    weights = chain(-mesh.points[:, 1], (-.10, "R Clavicle"), (-.02, "R Shoulder"), (.09, "R UpperArm"), (.25, "R UpperArm"), (.30, "R Elbow"),
                    (.35, "R Forearm"), (.53, "R Wrist"), (.555, "R Wrist"), (.59, "R Hand"))
    return mesh.bound(weights).moved(SHOULDER, SPREAD)


def on_hand(mesh, weights):
    """Does the same for a mesh whose origin is the wrist."""
    return mesh.bound(weights).moved(-WRIST * Y).moved(SHOULDER, SPREAD)


def on_leg(mesh):
    x, y, z = mesh.points.T
    # The crease of the hip is higher in front and at the side than under the seat.
    height = y - .25 * z - .3 * (x - .10)
    leg = chain(height, (.06, "R Foot"), (.14, "R Calf"), (.45, "R Calf"), (.52, "R Knee"), (.60, "R Thigh"), (.83, "R Thigh"), (.94, "R Hip"),
                (1.04, "Pelvis"))
    middle = chain(height, (.78, .5 * (bone("L Hip") + bone("R Hip"))), (1.0, "Pelvis"))
    return mesh.bound(chain(x + .09 * ramp(y, .82, .74), (0, middle), (.09, leg)))
