#pragma once

#include "app/tables/Table.h"

GAME_ENUM(StadiumDayNightState, int, Day, Sunset, Night, total)

struct StadiumLightData {
  Color skyColorData, equatorColorData, groundColorData, lightColorData;
  float lightIntensity = 0, shadowStrength = 0;
  Vec3 vecLightRotation{0};
};

struct StadiumLightConfigData {
  int uID = 0;
  std::optional<StadiumLightData> dayData, sunsetData, nightData;
};

/// The light of each stadium by day, at sunset and at night.
class StadiumLightTBL : public CustomTable<StadiumLightTBL> {
 public:
  /// Null, with a log line, for an unknown stadium.
  static const StadiumLightConfigData* GetData(int stadiumID);

  void Destroy() override { dicData.Clear(); }

 private:
  bool Load() override;

  Map<int, StadiumLightConfigData> dicData;
};
