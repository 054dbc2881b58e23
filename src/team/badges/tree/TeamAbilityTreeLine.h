#pragma once

#include "ui/screens/UIBase.h"

struct TeamAbilityLineData;

/// One piece of a line in the badge tree; it lights up once the badge that it comes from is owned.
class TeamAbilityTreeLine : public UIBase {
 public:
  void Describe(Fields& f) override;

  /// Puts the piece between two neighbouring cells of the grid; its parent has to stand in the grid's top left corner.
  void Apply(const TeamAbilityLineData& data, Vec2 cellSize);
  void Refresh();

 private:
  Ref<Object> eff_On, eff_Off;
  float thickness = 0;
  int teamAbilityID = 0;
};
