"""Makes the ten ball parks with their pictures, materials and tables, the lens flares and the ball in OUT."""
import sys
from pathlib import Path

import numpy as np
from models.gltf import Model
from models.shapes import blob, join
from models.space import Y, length
from PIL import Image

from parks import building, field, materials, paint, seating, skies, tables, targets
from parks.plans import PARKS, Outline, ray
from table_file import save_tables

LAYERS = {"Floor": 10, "InvCollision": 12, "VisCollision": 13}
SLIDE_SHOW = {"ScrollUVAnimator": {"m_VerticalCount": 4, "m_fWaitTIme": 20, "m_fScrollTime": 1}}
COMPONENTS = {"ribbon_led_01": {"UVanimator": {"m_ScrollSpeed": .06}}, **{f"SLIDE_C_0{number}": SLIDE_SHOW for number in (1, 2, 3)}}
BALL_RADIUS = .037


def write(out, path, text):
    (out / path).parent.mkdir(parents=True, exist_ok=True)
    (out / path).write_text(text, encoding="utf-8")


def save_picture(out, path, picture):
    """As a JPEG when it has no alpha."""
    pixels = picture if isinstance(picture, np.ndarray) else picture.pixels()
    (out / path).parent.mkdir(parents=True, exist_ok=True)
    if pixels.shape[2] == 3 or pixels[..., 3].min() == 255:
        Image.fromarray(pixels[..., :3]).save(out / f"{path}.jpg", quality=92, subsampling=0)
    else:
        Image.fromarray(pixels).save(out / f"{path}.png", compress_level=1)


def make_park(out, park):
    code, outline, surfaces = park.club.code, Outline(park), materials.of_park(park)
    model = Model(f"stadium_{code}")
    for name, meshes in (field.parts(outline) | building.parts(outline)).items():
        model.part(name, meshes, surfaces, extras={"components": COMPONENTS.get(name, {})})
    # Empty values are dropped when a model is read, so a component without fields is written as True instead of {}.
    crowd = model.node("CROWD", extras={"components": {"StadiumCrowd": True}})
    for name, meshes in seating.crowd(outline).items():
        model.part(name, meshes, surfaces, crowd)
    for (layer, kind), meshes in building.colliders(outline).items():
        mesh = join(*meshes)
        model.part(kind, [mesh], {mesh.material: {}}, extras={"layer": LAYERS[layer], "collider": True, "components": {"Attribute": {"m_MeshAttrib": kind}}})
    model.save(out, f"Stadium/{code}/Prefab/stadium_{code}")
    targets.model(outline, LAYERS["VisCollision"]).save(out, f"Stadium/{code}/Prefab/targets")

    for name, picture in paint.of_park(park, length(outline.at(building.MARKED_BEARINGS))[:, 0]).items():
        save_picture(out, materials.own_folder(park) + name, picture)
    for name, picture in skies.pictures(park).items() if park.skyline else ():
        save_picture(out, f"Stadium/{code}/Texture/SKYBOX/{code}_{name}", picture)


def make_prop(out, path, meshes, material, **extras):
    model = Model(Path(path).name)
    model.part("Model", meshes, {meshes[0].material: material}, extras=extras)
    model.save(out, path)


def main(out):
    for path, picture in paint.shared().items():
        save_picture(out, path, picture)
    for park in PARKS:
        make_park(out, park)
    for path, attributes in materials.files().items():
        text = " ".join(f'{name}="{str(value).lower() if isinstance(value, bool) else value}"' for name, value in attributes.items())
        write(out, f"{path}.mat", f"<Material {text}/>\n")
    save_tables(out, tables.tables())

    glow, streak = (materials.EFFECTS + name for name in ("glow", "streak"))
    make_prop(out, "Stadium/A_Common/Prefab/LensFlare_Day", [building.upright("sun", ray(142, 330) + 260 * Y, 330, 380)],
              materials.surface(glow, "FFF2CC", "Unlit", blend="Add"))
    make_prop(out, "Stadium/A_Common/Prefab/LensFlare_Night", building.glare("streak", 70, 50), materials.surface(streak, "B8D0FFC0", "Unlit", blend="Add"))
    make_prop(out, "Match/BallModel", [blob("ball", 0, [BALL_RADIUS] * 3, 16, 10)], materials.surface(materials.EFFECTS + "ball", shader="Ball"),
              components={"MeshRenderer": {"leastSize": .032}})


if __name__ == "__main__":
    main(Path(sys.argv[1]))
