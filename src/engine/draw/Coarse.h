#pragma once

class Mesh;

/// A simpler copy of the mesh for far away: all points within a cell, `cell` metres wide, become one.
Ptr<Mesh> Coarse(const Mesh& mesh, float cell);
/// Gives the mesh a coarse copy, that one a coarser one, and so on; each has cells of twice the size.
void AddCoarse(Mesh& mesh);
