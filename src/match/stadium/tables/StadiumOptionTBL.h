#pragma once

#include "app/frame/GameSetting.h"
#include "app/tables/Table.h"

struct StadiumTexture {
  Color color;
  Vec2 ptTiling{1}, ptOffset{0};
  std::string szTexture;
};

struct StadiumMaterial {
  static constexpr std::string_view kNone = "Default-Material";

  std::string szMaterial, szShader;
  /// The values of the shader's properties, in the order in which `ShaderTBL` names them.
  std::vector<float> fValue;
  std::vector<StadiumTexture> textures;
};

struct StadiumObject {
  std::string szObject;
  std::vector<StadiumMaterial> materials;
};

struct StadiumOption {
  static int MakeKey(int stadiumID, GameSetting::GrapicQuality level) { return ToInt(level) | stadiumID << 8; }
  int uniqueKey() const { return MakeKey(nTeamNO, eLevel); }

  /// The stadium's id.
  int nTeamNO = 0;
  GameSetting::GrapicQuality eLevel{};
  std::vector<StadiumObject> objects;
};

/// The materials of each stadium's parts at each graphic quality.
class StadiumOptionTBL : public KeyedTable<StadiumOptionTBL, StadiumOption, &StadiumOption::uniqueKey> {
 public:
  /// Null, with a log line, for an unknown stadium.
  static const StadiumOption* GetData(int nTeamID, GameSetting::GrapicQuality eLevel);

 private:
  StadiumOption ReadRow(const Row& row) override;
};
