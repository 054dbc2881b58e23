"""Writes binary glTF 2.0. glTF is right-handed and the game is not, so x is negated here and again by whoever loads the file."""
import io
import json
import struct
from collections import namedtuple

import numpy as np
from PIL import Image

# With `cutout`, pixels that are more than half transparent are not drawn. Without `lit`, the picture is shown as it is.
# `pixels` may be None.
Material = namedtuple("Material", "pixels gloss cutout lit tiled", defaults=(0, False, True, False))

FLIP, FLIP_TURN = np.array([-1, 1, 1]), np.array([1, -1, -1, 1])
COMPONENTS = {"u1": 5121, "u2": 5123, "f4": 5126}
TYPES = {1: "SCALAR", 2: "VEC2", 3: "VEC3", 4: "VEC4", 16: "MAT4"}
VERTICES, INDICES = 34962, 34963
REPEAT, CLAMP, LINEAR, MIPMAPS = 10497, 33071, 9729, 9987


class Model:
    """One file. Node 0 is the model itself."""

    def __init__(self, name):
        self.data, self.materials, self.joints = bytearray(), {}, []
        self.json = {"asset": {"version": "2.0"}, "scene": 0, "scenes": [{"nodes": [0]}], "nodes": [{"name": name}]}

    def add(self, kind, **fields):
        self.json.setdefault(kind, []).append(fields)
        return len(self.json[kind]) - 1

    def node(self, name, parent=0, place=None, **fields):
        if place is not None:
            fields["translation"] = (place * FLIP).tolist()
        index = self.add("nodes", name=name, **fields)
        self.json["nodes"][parent].setdefault("children", []).append(index)
        return index

    def skeleton(self, names, parents, places):
        """Unturned bones at `places`, each after its parent; -1 is the model. Weights and clips count bones in this order."""
        for name, parent, place in zip(names, parents, places):
            self.joints.append(self.node(name, 0, place) if parent < 0 else self.node(name, self.joints[parent], place - places[parent]))
        unbind = np.tile(np.eye(4), (len(names), 1, 1))
        unbind[:, 3, :3] = -places * FLIP
        self.add("skins", joints=self.joints, inverseBindMatrices=self.accessor(unbind.reshape(-1, 16)))
        return self

    def view(self, data, **fields):
        index = self.add("bufferViews", buffer=0, byteOffset=len(self.data), byteLength=len(data), **fields)
        self.data += data + bytes(-len(data) % 4)
        return index

    def accessor(self, values, kind="f4", bounds=False, normalized=False, **fields):
        values = np.asarray(values).astype("<" + kind).reshape(len(values), -1)
        limits = {"min": values.min(0).tolist(), "max": values.max(0).tolist()} if bounds else {}
        return self.add("accessors", bufferView=self.view(values.tobytes(), **fields), componentType=COMPONENTS[kind], count=len(values),
                        type=TYPES[values.shape[1]], normalized=normalized, **limits)

    def texture(self, pixels, tiled):
        png = io.BytesIO()
        Image.fromarray(pixels).save(png, "PNG", compress_level=3)
        wrap = REPEAT if tiled else CLAMP
        return self.add("textures", source=self.add("images", bufferView=self.view(png.getvalue()), mimeType="image/png"),
                        sampler=self.add("samplers", magFilter=LINEAR, minFilter=MIPMAPS, wrapS=wrap, wrapT=wrap))

    def material(self, name, material):
        """Takes a `Material`, or the attributes of a material file."""
        if name not in self.materials and isinstance(material, dict):
            self.materials[name] = self.add("materials", name=name, doubleSided=True, extras=material)
        elif name not in self.materials:
            surface, clear = {"metallicFactor": 0, "roughnessFactor": 1 - .7 * material.gloss}, False
            if material.pixels is not None:
                surface["baseColorTexture"] = {"index": self.texture(material.pixels, material.tiled)}
                clear = material.pixels[..., 3].min() < 255
            self.materials[name] = self.add("materials", name=name, alphaMode="MASK" if material.cutout else "BLEND" if clear else "OPAQUE",
                                            doubleSided=True, pbrMetallicRoughness=surface,
                                            extras={"shader": "Lit" if material.lit else "Unlit", "_Gloss": f"{material.gloss:.3f}"})
        return self.materials[name]

    def part(self, name, meshes, materials, parent=0, **fields):
        """A node that shows the meshes, one material slot each."""
        primitives = []
        for mesh in meshes:
            attributes = {"POSITION": self.accessor(mesh.points * FLIP, bounds=True, target=VERTICES),
                          "NORMAL": self.accessor(mesh.normals * FLIP, target=VERTICES), "TEXCOORD_0": self.accessor(mesh.uv, target=VERTICES)}
            if mesh.colors is not None:
                attributes["COLOR_0"] = self.accessor(mesh.colors.clip(0, 1) * 255 + .5, "u1", target=VERTICES, normalized=True)
            if mesh.weights is not None:
                joints = np.argsort(-mesh.weights)[:, :4]
                weights, fields["skin"] = np.take_along_axis(mesh.weights, joints, 1), 0
                attributes["JOINTS_0"] = self.accessor(joints * (weights > 0), "u1", target=VERTICES)
                attributes["WEIGHTS_0"] = self.accessor(weights, target=VERTICES)
            primitives.append({"attributes": attributes, "indices": self.accessor(mesh.faces[:, ::-1].ravel(), "u2", target=INDICES),
                               "material": self.material(mesh.material, materials[mesh.material])})
        return self.node(name, parent, mesh=self.add("meshes", name=name, primitives=primitives), **fields)

    def clip(self, name, times, places, turns, **fields):
        """`places` and `turns` map a bone's number to its local position or quaternion at each of the times."""
        tracks = [(bone, "translation", values * FLIP) for bone, values in places.items()]
        tracks += [(bone, "rotation", values * FLIP_TURN) for bone, values in turns.items()]
        times = self.accessor(times, bounds=True)
        self.add("animations", name=name, samplers=[{"input": times, "output": self.accessor(values)} for _, _, values in tracks],
                 channels=[{"sampler": index, "target": {"node": self.joints[bone], "path": path}} for index, (bone, path, _) in enumerate(tracks)],
                 **fields)

    def save(self, out, path):
        text = json.dumps(self.json | {"buffers": [{"byteLength": len(self.data)}]}, separators=(",", ":")).encode()
        text += b" " * (-len(text) % 4)
        chunks = struct.pack("<I4s", len(text), b"JSON") + text + struct.pack("<I4s", len(self.data), b"BIN") + self.data
        file = out / f"{path}.glb"
        file.parent.mkdir(parents=True, exist_ok=True)
        file.write_bytes(struct.pack("<4sII", b"glTF", 2, 12 + len(chunks)) + chunks)
