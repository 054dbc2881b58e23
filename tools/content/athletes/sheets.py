"""Puts the pictures of a part side by side, so that the whole part is drawn in one call."""
from dataclasses import replace

import numpy as np
from models.shapes import join

MARGIN = 4


class Sheet:
    """A picture for a whole part. The places on it only depend on the sizes of the pictures, so one mesh can wear the
    sheets of all clubs."""

    def __init__(self, pictures):
        padded = {name: np.pad(c.pixels()[..., :3], ((MARGIN,), (MARGIN,), (0,)), "edge") for name, c in pictures.items()}
        width = max(pixels.shape[1] for pixels in padded.values())
        x = y = bottom = 0
        self.places = {}
        for name, pixels in sorted(padded.items(), key=lambda item: -item[1].shape[0]):
            if x + pixels.shape[1] > width:
                x, y = 0, bottom
            self.places[name] = np.array([x, y]), np.array(pixels.shape[1::-1])
            x, bottom = x + pixels.shape[1], max(bottom, y + pixels.shape[0])
        self.pixels = np.zeros((bottom, width, 3), np.uint8)
        for name, ((x, y), (wide, high)) in self.places.items():
            # Each picture is extended to the edge of the sheet, and the next ones cover most of that. So no black is
            # left that would show at the borders when the sheet is drawn small.
            self.pixels[y:, x:] = np.pad(padded[name], ((0, bottom - y - high), (0, width - x - wide), (0, 0)), "edge")

    def wrap(self, meshes):
        """Joins the meshes into one, each with its own picture."""
        def moved(mesh):
            corner, size = self.places[mesh.material]
            return replace(mesh, material="sheet", uv=(corner + MARGIN + mesh.uv.clip(0, 1) * (size - 2 * MARGIN)) / self.pixels.shape[1::-1])

        return join(*map(moved, meshes))
