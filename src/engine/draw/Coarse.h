#pragma once

class Mesh;

/// A figure for far away: all that lies in one cell of a few centimetres becomes one point.
Ptr<Mesh> Coarse(const Mesh& mesh);
