#pragma once

#include "platform/fakes/Fakes.h"
#include "tests/support/GrowthRoad.h"

/// A user on his way to the pages for what cards wear.
class EquipPagesRoad : public GrowthRoad {
 protected:
  enum Page { kPieces, kExchange, kUniforms };

  EquipPagesRoad() { Fakes::Install(); }

  void Open(Page page) {
    SignIn();
    Tap("Btn_TeamManagement");
    Until([&] { return driver.IsShown("Btn_EquipManage"); });
    UntilAnswered();
    Tap("Btn_EquipManage");
    if (page != kPieces) Tap(Format("EquipManageSceneUI/tapList.{0}", int(page)));
  }
};
