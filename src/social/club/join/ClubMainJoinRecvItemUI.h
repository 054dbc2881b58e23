#pragma once

#include "social/club/house/ClubMyInfoListUI.h"

class Label;

namespace Unit {
class ClubBaseUI;
}

/// One of the cards on the club's main screen: how many users want to join. Only members who may accept them see it.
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
