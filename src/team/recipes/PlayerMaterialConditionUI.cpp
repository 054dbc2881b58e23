/*
 * Turns the requirements in a PlayerMaterial into icons and labels. Apply hands each value to its
 * own setter; those for kind, overall, team and position hide their group if the value is -1.
 * Growth works differently: SetGrowGroup shows at most one of enchant, rank and awakening, chosen
 * by type(), and then calls their setters to fill them in. The setters write to the widgets in
 * playerMaterialConditionInfo and remember nothing else.
 */
#include "team/recipes/PlayerMaterialConditionUI.h"

#include "cards/recipes/PlayerMaterial.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerDefineEmblemTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(Unit::PlayerMaterialConditionUI)

namespace Unit {

namespace {

// Marks a requirement that the recipe leaves open. 0 is not the same: it counts as set and is
// shown.
constexpr int kNotSet = -1;

/// Shows the group if its requirement is set, otherwise hides it; returns whether it is set.
bool ShowIfSet(const Ref<Object>& group, int value) {
  UIUtil::SetActive(group, value != kNotSet);
  return value != kNotSet;
}

}  // namespace

void PlayerMaterialConditionUI::Apply(const PlayerMaterial& material) {
  SetPlayerKind(material.data.kind);
  SetOverall(material.data.overall);
  SetTeamName(material.data.team);
  SetPosition(material.data.position);
  SetGrowGroup(material);
}

void PlayerMaterialConditionUI::SetPlayerKind(int kind) {
  auto& info = playerMaterialConditionInfo;
  if (!ShowIfSet(info.go_PlayerKind, kind)) return;
  // Only a kind found in the table gets an icon and a name; for others the group is shown with
  // both as they were.
  if (const PlayerDefineEmblemData* row = PlayerDefineEmblemTBL::Find(kind)) {
    Card::Utility::SetCardIcon(info.sprite_PlayerKind, row->emblemIcon, true);
    UIUtil::SetLabel(info.label_PlayerKind, PlayerDefineKindTBL::GetKindNameKor(kind));
  }
}

void PlayerMaterialConditionUI::SetOverall(int overall) {
  constexpr StringId kOrMore{940050};
  auto& info = playerMaterialConditionInfo;
  if (!ShowIfSet(info.go_OverAll, overall)) return;
  UIUtil::SetLabel(info.label_Overall, std::to_string(overall));
  // The overall is a minimum, so 80 appears as "80" beside this text.
  UIUtil::SetLabel(info.label_More, kOrMore);
}

void PlayerMaterialConditionUI::SetTeamName(int team) {
  auto& info = playerMaterialConditionInfo;
  if (!ShowIfSet(info.go_Team, team)) return;
  // As with the kind, a team that isn't in the table leaves the label as it was.
  if (const TeamGroupData* row = TeamGroupTBL::Find(team))
    UIUtil::SetLabel(info.label_Team, StringId{row->teamNameShortNo});
}

void PlayerMaterialConditionUI::SetPosition(int position) {
  constexpr StringId kBatter{940053}, kPitcher{940054};
  auto& info = playerMaterialConditionInfo;
  if (!ShowIfSet(info.go_Position, position)) return;
  // These two values accept a whole group of positions. They have texts of their own and must be
  // caught here, before the cast to PlayerPosition below.
  if (position == kAnyBatter || position == kAnyPitcher) {
    UIUtil::SetLabel(info.label_Position, position == kAnyBatter ? kBatter : kPitcher);
  } else {
    UIUtil::SetLabel(info.label_Position, Manage::Utility::GetPositionNameENG(PlayerPosition(position)));
  }
}

void PlayerMaterialConditionUI::SetGrowGroup(const PlayerMaterial& material) {
  using enum PlayerMaterialData::GrowType;
  auto& info = playerMaterialConditionInfo;
  auto type = material.data.type();
  // None hides the group as a whole. For Rank, the three lines after this one pass false, true and
  // false.
  UIUtil::SetActive(info.go_GrowGroup, type != None);
  UIUtil::SetActive(info.go_Enchant, type == Enchant);
  UIUtil::SetActive(info.go_Rank, type == Rank);
  UIUtil::SetActive(info.go_Awakening, type == Awakening);
  // All three setters run whatever the type is, so each has to cope with a value that isn't set.
  SetEnchant(material.data.enchant);
  SetRank(material.data.rank);
  SetAwakening(material.data.isAwakening);
}

void PlayerMaterialConditionUI::SetEnchant(int enchant) {
  using namespace Card::Utility;
  auto& info = playerMaterialConditionInfo;
  // Unlike the other setters, this one carries on after -1: it hides only the label, and still
  // sets the background and the text. Whether go_Enchant is visible is up to SetGrowGroup.
  UIUtil::SetActive(info.label_Enchant, enchant != kNotSet);
  SetCardIcon(info.sprite_Enchant, GetEnchantBG(enchant, Size::Small, false), true);
  UIUtil::SetLabel(info.label_Enchant, GetEnchantText(enchant));
}

void PlayerMaterialConditionUI::SetRank(int rank) {
  auto& info = playerMaterialConditionInfo;
  // This only skips the filling. SetGrowGroup shows or hides go_Rank, so calling SetRank alone
  // doesn't make the rank appear.
  if (rank == kNotSet) return;
  Card::Utility::AllSetPlayerCardIconAtlas(info.go_Rank);
  UnitSub::ShowCommonIcon(info.sprite_Star, "rank_star");
  UIUtil::SetLabel(info.label_Rank, std::to_string(rank));
}

void PlayerMaterialConditionUI::SetAwakening(bool isAwakening) {
  auto& info = playerMaterialConditionInfo;
  if (!isAwakening) return;
  Card::Utility::AllSetPlayerCardIconAtlas(info.go_Awakening);
  UIUtil::SetLabel(info.label_Awakening, "?");
}

}  // namespace Unit
