#include "team/badges/production/TeamAbilityRewardMessageUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "team/badges/tree/BadgeLook.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityRewardMessageUI", TeamAbilityRewardMessageUI)

void TeamAbilityRewardMessageUI::Open(const TeamAbilityData& data) {
  // The message is opened under the id of the equip box, because only one of the two is open at a time.
  auto message = MainUI::ActiveUI<TeamAbilityRewardMessageUI>(UI::TeamAbilityEquipBoxUI,
                                                              "TeamManage/TeamAbility/TeamAbilityRewardMessageUI");
  if (!message) return;
  AppSound::PlayUISound(UIEffectSound::TeamAbility_Complete);
  message->teamAbilityUnitUI->Apply(&data);
  UIUtil::SetSprite(message->sprite_Effect, BadgeLook::Of(data.effCategory).ring);
  if (!message->animation->Play()) message->EndEffect();
}

void TeamAbilityRewardMessageUI::Describe(Fields& f) {
  FIELDS(teamAbilityUnitUI, sprite_Effect, animation);
  METHOD(EndEffect);
}

bool TeamAbilityRewardMessageUI::Shuts() {
  EndEffect();
  return true;
}
