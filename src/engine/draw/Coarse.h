#pragma once

class Mesh;

/// A simpler copy of the mesh for far away: all points within a cell, `cell` metres wide, become one.
Ptr<Mesh> Coarse(const Mesh& mesh, float cell);
/// Gives the mesh a simpler copy, `coarse`, and that copy a still simpler one, with cells twice as wide.
void AddCoarse(Mesh& mesh);
