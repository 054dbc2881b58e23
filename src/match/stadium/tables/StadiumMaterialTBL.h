#pragma once

#include "app/tables/Table.h"

GAME_ENUM(StadiumMaterialType, int, none, skybox, common, stadiumOnly)

struct StadiumMaterialData {
  std::string name, shader;
  StadiumMaterialType type{};
  std::string materialPath;
  int textureCount = 0;
  std::array<std::string, 4> texturePath;
};

/// Where the developers' tools find the files of a stadium's material.
class StadiumMaterialTBL : public ListTable<StadiumMaterialTBL, StadiumMaterialData> {
 public:
  /// The first row whose name is part of `matName`; null, with a log line, if there is none.
  static const StadiumMaterialData* GetData(std::string_view matName, std::string_view shaderName,
                                            StadiumMaterialType type);

 private:
  StadiumMaterialData ReadRow(const Row& row) override;
};
