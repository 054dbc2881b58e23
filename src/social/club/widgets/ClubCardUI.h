#pragma once

#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;

namespace Club {
struct ClubBase;
}
namespace Unit {
class ClubBaseUI;
}

/// One club at a glance: emblem, figures, place in the ranking, and how far it is to the next level.
class ClubCardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Club::ClubBase& clubBase);

 private:
  void ShowLevel(const Club::ClubBase& clubBase);

  Ref<Unit::ClubBaseUI> unit_ClubBase;
  Ref<ProgressBar> pb_ClubLevel;
  Ref<Label> label_ClubLevel, label_ClubExp, label_Ranking;
};
