"""Makes the skeleton, everything that is worn on it, the umpires, and the tables that name them."""
import sys
from pathlib import Path

import numpy as np
from athletes import body, catalogue, figures, outfit
from athletes.catalogue import PARTS, Slot, family
from athletes.skeleton import BIND, BONES, PARENTS, full_name
from league import names
from models.gltf import Material, Model
from PIL import Image
from pictures.canvas import Canvas, write_png

QUALITIES = {"01_H": 1, "02_M": 1, "03_L": 2}
SILHOUETTE = {"shadowPart": 1}
CONTACT = {"shader": "Contact", "blend": "Alpha", "flat": True, "order": 7, "_MainTex": "Effect/Texture/glow"}


def skeleton(name):
    return Model(name).skeleton([full_name(bone) for bone in BONES], PARENTS, BIND)


def save_player(out):
    model = skeleton("PlayerCommon")
    for name in "NSShadow", "SHProjector", "low_model":
        model.node(name)
    for name in "NameCard", "BadSprite", "BadSprite2":
        model.node(name, place=np.array([0, 2.2, 0]))
    model.save(out, "Player/Common/PlayerCommon")


def save_umpires(out):
    for letter in "AB":
        mesh, sheet = figures.umpire(behind_plate=letter == "A")
        for quality, shrink in QUALITIES.items():
            model = skeleton(f"Judgment_{letter}")
            model.node("NSShadow", model.joints[0])
            pixels = np.array(Image.fromarray(sheet.pixels).reduce(shrink).convert("RGBA"))
            model.part("Body", [mesh, body.silhouette(1), body.contact()],
                       {"sheet": Material(pixels, .08), "shadow": Material(None), "contact": CONTACT}, extras=SILHOUETTE)
            model.save(out, f"Player/Common/Judgment_{letter}_{quality}")


def save_meshes(out):
    by_mesh = {part.mesh: part for part in PARTS.values()}
    any_jersey = next(part for part in PARTS.values() if part.slot == Slot.body)
    for name, part in (dict.fromkeys(figures.JERSEYS, any_jersey) | by_mesh).items():
        meshes, model = figures.meshes(name, part.paint), skeleton(name)
        shadow = SILHOUETTE if part.slot == Slot.pants else {"castsShadow": name.startswith(("IT_bat", "IT_glove", "IT_mitt"))}
        model.part(name, meshes, {mesh.material: Material(None) for mesh in meshes} | {"contact": CONTACT}, extras=shadow)
        model.save(out, f"Player/Item/{family(part)}/{name}")


def save_textures(out):
    for name, part in {part.texture: part for part in PARTS.values()}.items():
        picture, folder = Image.fromarray(figures.sheet(part.paint).pixels), out / "Texture" / family(part) / "01_texture"
        for quality, shrink in ({"": 1} if part.slot == Slot.face else QUALITIES).items():
            write_png(np.array(picture.reduce(shrink)), folder / quality / f"{name}.png")
    outfit.plasma().save(out, "Texture/Parts/setitem/Eff_Plasma")


def save_lettering(out):
    for digit in range(10):
        outfit.lettering(str(digit), 112, 160, 64, 11).save(out, f"Texture/BackNumber/A/BNMA2100{digit}")
    for name in names.family_names():
        outfit.lettering(name, 256, 64, 232, 1).save(out, f"Texture/BackName/{catalogue.name_plate(name)}")
    Canvas(4, 4, 1).save(out, "Texture/BackName/NONAME")


def main(out):
    save_player(out)
    save_umpires(out)
    save_meshes(out)
    save_textures(out / "Player")
    save_lettering(out / "Player")


if __name__ == "__main__":
    main(Path(sys.argv[1]))
