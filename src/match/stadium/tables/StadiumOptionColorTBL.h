#pragma once

#include "app/frame/GameSetting.h"
#include "app/tables/Table.h"

/// The colour of one material of one part.
struct BlendColor {
  std::string szGo, szMtrl;
  Color day, sunset, night;
};

struct StadiumColor {
  int stadiumID = 0;
  GameSetting::GrapicQuality graphic{};
  std::vector<BlendColor> colorData;
};

/// How the parts of each stadium are tinted as the day goes by. The file is in blocks: a line each for the stadium,
/// the quality and the number of colours, then a line for each colour.
class StadiumOptionColorTBL : public CustomTable<StadiumOptionColorTBL> {
 public:
  /// Null for an unknown stadium, which is logged unless the table is empty.
  static const StadiumColor* GetData(int stadiumID, GameSetting::GrapicQuality graphicLevel);
  static const Map<int, StadiumColor>& GetDicData() { return Inst().dicData; }

  std::string ToString() const override { return Format("{0}({1})", name(), dicData.size()); }
  void Destroy() override { dicData.Clear(); }

 private:
  bool Load() override;

  Map<int, StadiumColor> dicData;
};
