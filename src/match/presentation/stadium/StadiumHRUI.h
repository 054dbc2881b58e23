#pragma once

#include "match/presentation/stadium/StadiumScreen.h"

/// Marks the part of the stands at which the batter of the home-run mode is to aim.
class StadiumHRUI : public StadiumScreen {
 public:
  void Describe(Fields& f) override { FIELD(go_CyclingL), FIELD(go_CyclingC), FIELD(go_CyclingR); }
  void Init() override { Set(false, false, false); }
  void Set(bool isL, bool isC, bool isR);

  Ref<Object> go_CyclingL, go_CyclingC, go_CyclingR;
};
