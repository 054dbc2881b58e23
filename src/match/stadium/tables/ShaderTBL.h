#pragma once

#include "app/tables/Table.h"

/// The names of a shader's properties.
struct ShaderData {
  std::string name;
  int textureCount = 0;
  std::string textureColorName;
  std::array<std::string, 4> textureName;
  int valueCount = 0;
  std::array<std::string, 3> valueName;
  /// True if the shader has the property "_Blend", which changes its look from day to night.
  bool useBlendColor = false;
};

/// The shaders that stadiums use.
class ShaderTBL : public KeyedTable<ShaderTBL, ShaderData, &ShaderData::name> {
 public:
  /// Null, with a log line, for an unknown shader.
  static const ShaderData* GetData(const std::string& shaderName);

 private:
  ShaderData ReadRow(const Row& row) override;
};
