/*
 * Fills the workshop page from one MonsterMaterialInfo. Apply always refreshes the card itself,
 * then uses isReward to choose between the material panel and go_Complete, and fills the material
 * panel only when that panel is shown. Clicks leave the page through the two callbacks, so nothing
 * here changes the materials.
 */
#include "crafting/monster/workshop/MonsterManufactureSceneUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/widgets/BackCardItem.h"
#include "cards/widgets/FrontCardItem.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "crafting/monster/MonsterManager.h"
#include "crafting/monster/MosterPlayerListTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recipes/MaterialPlayerItemUIs.h"
#include "ui/controls/ToolTip.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Monster/MonsterManufactureSceneUI", MonsterManufactureSceneUI)

using namespace Manage::Utility;

void MonsterManufactureSceneUI::Describe(Fields& f) {
  FIELDS(frontCard, backCard, toolTip_SpecialFunc, go_SpecialFunc, materialUI, go_Complete, recordUI, playerItems,
         label_Need, btn_Manufacture);
  // The lambda looks the callback up at the moment of the click, so the owner may set or replace
  // it after Describe has run.
  f("OnClickManufacture", this, [this] { onClickManufacture(); });
}

void MonsterManufactureSceneUI::Apply(const MonsterMaterialInfo& info) {
  ApplyPlayerInfoUI(info);
  materialUI->SetActive(!info.isReward);
  go_Complete->SetActive(info.isReward);
  if (!info.isReward) ApplyMaterialUI(info);
}

void MonsterManufactureSceneUI::ApplyPlayerInfoUI(const MonsterMaterialInfo& info) {
  auto* monster = MosterPlayerListTBL::GetData(info.eventType, info.monsterID);
  // A missing table row counts as no special skill, just like the value -1, so the row is read
  // below only when it exists.
  bool hasSkill = monster && monster->specialSkillString.value != -1;
  go_SpecialFunc->SetActive(hasSkill);
  if (hasSkill) toolTip_SpecialFunc->SetString(monster->specialSkillString);
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCardEnchant(info.playerID);
  // Without a card, both sides and the record keep what they showed before, although the special
  // skill has already been updated.
  if (!card) return;
  frontCard->Apply(card);
  backCard->Apply(card);
  recordUI->ShowCareer(*card);
}

void MonsterManufactureSceneUI::ApplyMaterialUI(const MonsterMaterialInfo& info) {
  constexpr StringId kStillNeeded{823701}, kPlayerCards{823702}, kAllThere{823705};
  playerItems->Apply(onClickMaterialCard, info.lstPlayer);
  btn_Manufacture->SetEnabled(info.GetCanRegister());
  // With 5 materials of which 3 are registered, open is 2 and goes into the text; at 0 the label
  // changes both its text and its colour.
  int open = info.GetTotalMaterialCount() - info.GetRegisterCount();
  open > 0 ? UIUtil::SetLabel(label_Need, GetStringFormat(kStillNeeded, GetStringFormat(kPlayerCards, open)),
                              CustomColor::Color_13)
           : UIUtil::SetLabel(label_Need, kAllThere, CustomColor::Color_17);
}
