#pragma once

#include "match/stadium/StadiumScreen.h"

/// In the home run race, lights up the parts of the stands that the batter has already hit. Once he has hit all three,
/// lights up the one at which he is to aim.
class StadiumHRUI : public StadiumScreen {
 public:
  void Describe(Fields& f) override { FIELD(go_CyclingL), FIELD(go_CyclingC), FIELD(go_CyclingR); }
  void Init() override { Set(false, false, false); }
  void Set(bool isL, bool isC, bool isR);

  Ref<Object> go_CyclingL, go_CyclingC, go_CyclingR;
};
