#pragma once

#include "social/club/house/ClubMyInfoListUI.h"

class ClubOnlineUI;

namespace Unit {
class ClubBaseUI;
}

/// One of the panels on the club's main screen: shows which members are online.
class ClubMainOnlineItemUI : public ClubMyInfoListUI::IMenu {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply() override;

 private:
  Ref<Unit::ClubBaseUI> uiClub;
  Ref<ClubOnlineUI> uiOnline;
};
