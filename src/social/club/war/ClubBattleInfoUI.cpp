#include "social/club/war/ClubBattleInfoUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubManager.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/House/BattleInfoUI", ClubBattleInfoUI)

void ClubBattleInfoUI::Describe(Fields& f) { FIELDS(goBattleActive, sprite_BattleIcon); }

void ClubBattleInfoUI::Apply() {
  constexpr int kOpenColor = 7, kClosedColor = 3;
  bool isOpen = ClubManager::Inst().clubWarInfo.isOpenedClubWar();
  UIUtil::SetActive(goBattleActive, isOpen);
  UIUtil::SetColor(sprite_BattleIcon, ContentsColorTBL::GetColor(isOpen ? kOpenColor : kClosedColor));
}
