#pragma once

#include "platform/fakes/Fakes.h"
#include "tests/support/GrowthRoad.h"

/// Opens the pages for players' equipment, its exchange and the team's uniforms.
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
