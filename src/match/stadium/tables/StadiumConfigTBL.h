#pragma once

#include "app/tables/Table.h"

/// The light in the two halves of an inning: 0 is day and 1 is sunset. From `transInningNo` on, 0 is sunset and 1 is
/// night.
struct StadiumInningBlendingData {
  int InningNo = 0;
  float inningTop = 0, inningBot = 0;
};

struct StadiumConfigData {
  /// Returns the last row for extra innings. For an inning before the first, logs a warning and returns null.
  const StadiumInningBlendingData* GetBlendingInningData(int innNo) const;

  // Where a match is played if its own stadium is missing, for each edition of the game, such as `QSL`.
  int defaultStadiumID_RJV = 200001, defaultStadiumID_QSL = 210019, defaultStadiumID_DHUZ = 220001;
  float blendSpeed = 0.001f;
  int endInningNo = 9;
  /// The first inning of the night.
  int transInningNo = 5;
  Map<int, StadiumInningBlendingData> dicBlending;
};

/// Settings that apply to all stadiums.
class StadiumConfigTBL : public CustomTable<StadiumConfigTBL> {
 public:
  /// Null until the table is loaded.
  static const StadiumConfigData* GetData() { return Inst().configData ? &*Inst().configData : nullptr; }
  static const StadiumInningBlendingData* GetBlendingData(int innNo) {
    return GetData() ? GetData()->GetBlendingInningData(innNo) : nullptr;
  }

  void Destroy() override { configData.reset(); }

 private:
  bool Load() override;

  std::optional<StadiumConfigData> configData;
};
