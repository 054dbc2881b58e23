/*
 * Draws players and staff for a team page: PreviewCardItemList hands the players of a list to one
 * PreviewCardItem apiece, and PreviewStaffItem pairs a position's name with its card. Cards are
 * reused between lists, so ApplyPlayer() also resets the caption colour that the last player left.
 * Badge colours therefore need a SetAbility() call after ApplyPlayer(), not before it.
 */
#include "team/lineupview/PreviewItems.h"

#include "app/helpers/GameObjectPool.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/LineupNames.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/staff/StaffUtility.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "cards/widgets/SmallCardItem.h"
#include "engine/scene/FieldList.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PreviewCardItem)
COMPONENT(PreviewCardItemList)
COMPONENT(PreviewStaffItem)

namespace {

// Reads the player without a check, so the caller must have one; ApplyPlayer() uses an empty
// caption for an empty place.
std::string PlaceOf(const Ptr<PlayerBase>& player) {
  if (player->isPitcher()) return TeamManage::Utility::GetLineupItemPitcherName(player->pitcherIndex);
  return TeamManage::Utility::GetLineupItemBatterPositionName(player->batterPosition);
}

Color ColorOf(const TeamAbilityData* ability) {
  using enum TEAM_ABILITY_EFFECT_CATEGORY;
  for (auto [shape, color] : {std::pair{Circle, 21}, {Square, 35}, {Hexagon, 16}}) {
    if (ability && ability->effCategory == shape) return ContentsColorTBL::GetColor(color);
  }
  // Reached without a badge, and also for a category other than the three above.
  return Color::Bytes(60, 60, 60);
}

}  // namespace

void PreviewCardItem::Describe(Fields& f) {
  CardItem::Describe(f);
  FIELDS(sprite_position, label_position);
}

void PreviewCardItem::ApplyPlayer(const Ptr<PlayerBase>& player) {
  card->SetActive(bool(player));
  player ? CardItem::ApplyPlayer(player) : Clear();
  UIUtil::SetLabel(label_position, player ? PlaceOf(player) : "");
  SetAbility(nullptr);
}

void PreviewCardItem::SetAbility(const TeamAbilityData* ability) {
  UIUtil::SetColor(sprite_position, ColorOf(ability));
}

void PreviewCardItemList::Describe(Fields& f) { FIELDS(grid, gameObjectPool); }

void PreviewCardItemList::ApplyList(std::span<const Ptr<PlayerBase>> players) {
  // A row of the same length keeps its cards and only changes their players. With 5 cards shown
  // and 9 players, the 5 are removed and the loop below adds 9.
  if (grid->childCount() != Count(players)) Clear();
  for (int index = 0; index < Count(players); ++index) {
    if (index == grid->childCount()) gameObjectPool->AddChild(grid)->name = Format("PreviewCardItem{0:00}", index);
    grid->Child(index)->Get<PreviewCardItem>()->ApplyPlayer(players[index]);
  }
}

void PreviewCardItemList::Clear() { gameObjectPool->Remove(grid); }

void PreviewStaffItem::Describe(Fields& f) { FIELDS(label_Position, card); }

void PreviewStaffItem::Apply(Staff::Position position, const Ptr<StaffBase>& staff) {
  UIUtil::SetLabel(label_Position, Staff::StaffUtility::GetPosition(position));
  // A vacant position still shows its name, but no card.
  card->SetActive(bool(staff));
  if (staff) card->Apply(staff);
}
