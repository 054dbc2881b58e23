#pragma once

struct AssetFile;

/// Reads a binary glTF file as a template: one object for each node, with a `MeshRenderer` if the node has a mesh.
/// Throws if the file is damaged. docs/3d.md lists the extra values that a node or a material may have.
Ref<Object> ReadModel(const AssetFile& file);
