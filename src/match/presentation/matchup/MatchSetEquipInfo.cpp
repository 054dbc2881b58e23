/*
 * Lists a player's equipment sets and shows by icon and label whether he has any. `Apply` can be
 * repeated for another player, since it rebuilds the list each time from a pool that it keeps.
 */
#include "match/presentation/matchup/MatchSetEquipInfo.h"

#include "app/helpers/GameObjectPool.h"
#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipSetTBL.h"
#include "cards/equipment/widgets/EquipSetDetailInfoItemUI.h"
#include "engine/scene/FieldList.h"
#include "match/actors/Player.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("GamePlay/Item/SetEquipInfo", MatchSetEquipInfo)

void MatchSetEquipInfo::Describe(Fields& f) {
  FIELDS(sprite_ToolTip, sprite_Icon, label_SetEquip, tool_tip, uiGrid, goItem);
  METHOD(OnPress);
  METHOD(OnRelease);
}

void MatchSetEquipInfo::Apply(const Match::Player& player) {
  constexpr StringId kEquipmentSet{910132};
  using namespace CustomColor;
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), goItem, 1, 1);
  // Takes out the entries of the previous call; otherwise the last player's sets would stay in the
  // list beside the new ones.
  goPool->Remove(uiGrid);
  const std::vector<SetEquip>& sets = player.playerBase->equipment->setEquips;
  for (const SetEquip& set : sets)
    goPool->AddChild(uiGrid)->Get<EquipSetDetailInfoItemUI>()->Apply(*player.playerBase, EquipSetTBL::Find(set.setID));

  bool hasSets = !sets.empty();
  UIUtil::SetActive(sprite_ToolTip, hasSets);
  // Without a set, icon and label share one colour and the label is a dash, so the place is not
  // left blank.
  UIUtil::SetColor(sprite_Icon, hasSets ? Color_13 : Color_11);
  UIUtil::SetLabel(label_SetEquip, hasSets ? Text(kEquipmentSet) : "-", hasSets ? Color_07 : Color_11);
  // Puts the control into its released state, whatever state it was in before the player changed.
  OnRelease();
}
