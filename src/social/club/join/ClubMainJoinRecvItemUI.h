#pragma once

#include "social/club/house/ClubMyInfoListUI.h"

class Label;

namespace Unit {
class ClubBaseUI;
}

/// The card of the club house with the number of users who want to join; only members who may accept them see it.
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
