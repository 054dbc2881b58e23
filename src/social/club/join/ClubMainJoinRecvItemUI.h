#pragma once

#include "social/club/house/ClubMyInfoListUI.h"

class Label;

namespace Unit {
class ClubBaseUI;
}

/// How many want to join, as a card of the club house for those who may take them in.
class ClubMainJoinRecvItemUI : public ClubMyInfoListUI::IMenu {
 public:
  void Describe(Fields& f) override;
  bool IsShow() const override;
  void Apply() override;

 private:
  void OnJoinRecv();

  Ref<Unit::ClubBaseUI> uiClub;
  Ref<Label> label_Count;
};
