#pragma once

class Mesh;

/// Divides the large parts of a mesh into sections, whose triangles lie close together, so that sections out of view
/// needn't be drawn. A shader may move the mesh's vertices by up to `room` metres.
void DivideIntoSections(Mesh& mesh, float room = 0);
