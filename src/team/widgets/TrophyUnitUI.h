#pragma once

#include "cards/widgets/UnitSub.h"
#include "ui/screens/UIBase.h"

enum class TrophyDefineType : int;
struct TrophyTBLData;

namespace Unit {

/// A trophy, and how often it was won.
class TrophyUnitUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int trophyID, int count);
  void Apply(TrophyDefineType trophyType, int count);

 private:
  void Show(const TrophyTBLData* row, int count);

  UnitSub::TrophyInfo trophyInfo;
};

}  // namespace Unit
