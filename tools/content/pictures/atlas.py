"""Packs sprites into PATH.png and lists them in PATH.atlas."""
import numpy as np

from .canvas import Canvas, write_png

SCALE = 2
PADDING = 2


class Atlas:
    def __init__(self):
        self.sprites = {}
        self.aliases = {}

    def add(self, name, width, height=None, border=0):
        """Gives the new sprite's canvas. The border, in units, is one for all sides or (left, top, right, bottom)."""
        assert name not in self.sprites, name
        canvas = Canvas(width, height or width, SCALE)
        self.sprites[name] = canvas, border if isinstance(border, tuple) else (border,) * 4
        return canvas

    def alias(self, name, original):
        self.aliases[name] = original

    def save(self, out, path):
        tiles = {name: np.pad(canvas.pixels(), ((PADDING,) * 2, (PADDING,) * 2, (0, 0)), "edge")
                 for name, (canvas, _) in self.sprites.items()}
        area = sum(tile.shape[0] * tile.shape[1] for tile in tiles.values())
        width = 2048 if area > 1024 * 1024 else 1024
        places, x, y, bottom = {}, 0, 0, 0
        for name in sorted(tiles, key=lambda name: -tiles[name].shape[0]):
            down, across, _ = tiles[name].shape
            if x + across > width:
                x, y = 0, bottom
            places[name] = x, y
            x, bottom = x + across, max(bottom, y + down)

        sheet = np.zeros((bottom, width, 4), np.uint8)
        entries = {}
        for name, (x, y) in places.items():
            down, across, _ = tiles[name].shape
            sheet[y:y + down, x:x + across] = tiles[name]
            borders = [round(side * SCALE) for side in self.sprites[name][1]]
            entries[name] = [x + PADDING, y + PADDING, across - 2 * PADDING, down - 2 * PADDING, *borders]
        entries |= {name: entries[original] for name, original in self.aliases.items()}
        write_png(sheet, out / f"{path}.png")
        lines = [f"scale {SCALE}", *(" ".join(map(str, [name, *entry])) for name, entry in sorted(entries.items()))]
        (out / f"{path}.atlas").write_text("\n".join(lines) + "\n")
