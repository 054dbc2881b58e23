#pragma once

class Mesh;

/// Orders the triangles of a mesh's large parts by place and notes the stretches that lie together, so that those out
/// of view can be left out. A shader may move its vertices by up to `room` metres.
void DivideIntoSections(Mesh& mesh, float room = 0);
