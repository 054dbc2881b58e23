#pragma once

#include "social/club/ClubBase.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;

namespace Unit {
class ClubBaseUI;
}

/// A club of the ranking.
class ClubTopRankItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Club::ClubBase& ranked);
  void OnEnter();
  void OnMember();

 private:
  Ref<Unit::ClubBaseUI> unit_Club;
  Ref<Label> label_Rank;
  Ref<Button> button_Enter;
  Club::ClubBase club;
};
