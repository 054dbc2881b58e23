#pragma once

struct AssetFile;

/// The objects of a binary glTF file as a template: one for each node, a `MeshRenderer` for each mesh. Throws on a
/// damaged file. docs/3d.md says what it takes from the file.
Ref<Object> ReadModel(const AssetFile& file);
