#pragma once

class Mesh;

/// The same figure for far away: all that lies in one cell, of so many metres, becomes one point.
Ptr<Mesh> Coarse(const Mesh& mesh, float cell);
/// Gives it a coarse mesh, that one a coarser one, and so on; each has cells of twice the size.
void AddCoarse(Mesh& mesh);
