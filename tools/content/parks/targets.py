"""The round boards over the outfield stands that the homerun mode adds to a park."""
import numpy as np
from models.gltf import Model
from models.shapes import join, sheet
from models.space import Y, unit
from pictures.palette import DANGER, GOLD, WHITE

from . import materials
from .building import post

# The boards that bring points when a ball hits them. For each id in HomerunCrashPointTBL: bearing, distance behind the
# wall, height, radius and colour.
TARGETS = {1: (35, 9, 12, 4.6, DANGER), 2: (14, 8, 11, 4.2, "2E8BFF"), 3: (24.5, 9, 15, 3, GOLD)}
RINGS = 5


def ring(material, centre, inner, outer):
    """A ring that faces home plate."""
    side, turn = unit(np.cross(Y, centre)), np.radians(np.linspace(0, 360, 33))[:, None]
    return sheet(material, np.array([centre + (side * np.sin(turn) + Y * np.cos(turn)) * radius for radius in (outer, inner)]))


def model(outline, layer):
    made = Model("targets")
    for target_id, (bearing, back, height, radius, color) in TARGETS.items():
        centres, edges = [outline.at(side * bearing, back, height) for side in (-1, 1)], np.linspace(radius, .01, RINGS + 1)
        rings = [join(*(ring(name, centre, edges[step + 1], edges[step]) for centre in centres for step in range(first, RINGS, 2)))
                 for first, name in enumerate((f"paint_{target_id}", "white"))]
        masts = join(*(post("mast", centre * (1.004, 0, 1.004), height, .25) for centre in centres))
        made.part(f"TARGET_{target_id}", [*rings, masts], {f"paint_{target_id}": materials.surface(color=color, shader="Unlit"),
                  "white": materials.surface(color=WHITE, shader="Unlit"), "mast": materials.surface(color="39456E")})
        made.part(f"TG_Target_{target_id}", [join(*(ring("", centre, .01, radius) for centre in centres))], {"": {}}, extras={
            "layer": layer, "collider": True, "components": {"Attribute": {"m_MeshAttrib": "TG_Target", "targetID": target_id}}})
    return made
