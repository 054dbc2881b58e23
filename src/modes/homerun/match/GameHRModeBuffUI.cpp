#include "modes/homerun/match/GameHRModeBuffUI.h"

#include "engine/layout/Template.h"
#include "match/core/GameManager.h"
#include "match/modules/homerun/HRModeInfo.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameHRModeBuffUI)

void GameHRModeBuffUI::Item::Set(int buffID) const {
  const HomerunBuffItemData* buff = HomerunBuffItemTBL::GetData(buffID);
  UIUtil::SetActive(sprite_BG, buff);
  if (buff) UIUtil::SetSprite(sprite_Icon, buff->buffIcon);
  SetEnable(hrInfo().FindBuff(BuffItemEffectType(buffID)));
}

void GameHRModeBuffUI::Item::SetEnable(bool isEnabled) const {
  UIUtil::SetAlpha(sprite_Icon, isEnabled ? 1 : 0.5f);
  UIUtil::SetColor(sprite_BG, isEnabled ? CustomColor::Color_07 : CustomColor::Color_04);
}

void GameHRModeBuffUI::Describe(Fields& f) { FIELD(item_Buffs); }

void GameHRModeBuffUI::Init() {
  for (int id = 0; id < Count(item_Buffs); ++id) item_Buffs[id].Set(id);
  gameMgr().gameInterface.AddDelegate(Match::UIEvent::OnShield, this, [this] {
    At(item_Buffs, BuffItemEffectType::Buff_Combo_Shield).SetEnable(hrInfo().shieldCount > 0);
  });
}
