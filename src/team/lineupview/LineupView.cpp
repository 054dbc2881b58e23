/*
 * Turns a card and its record into the texts that a read-only lineup shows for one player.
 */
#include "team/lineupview/LineupView.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "cards/rosters/LineupSlot.h"
#include "cards/utility/PlayerUtility.h"

namespace LineupView {
namespace {

std::string PositionName(PlayerPosition position) {
  constexpr StringId kDesignatedHitter{900052};
  constexpr int kPitcher = 900061;
  using enum PlayerPosition;
  if (position == DH) return Manage::Utility::GetString(kDesignatedHitter);
  // The field positions have consecutive string ids from the catcher on: C gives 900053 and the
  // next position 900054. Values outside C to RF fall back to the pitcher's name.
  return Manage::Utility::GetString(position >= C && position <= RF ? 900053 + ToInt(position) - ToInt(C) : kPitcher);
}

}  // namespace

IPlayerInfo BatterInfo(const Ptr<PlayerBase>& card, int index, const BatterRecord* record) {
  std::string name = PositionName(card->batterPosition);
  // Index 0 reads "1 (position)"; players beyond the batting order get the position without a
  // number.
  if (index < kBattingOrderSize) name = Format("{0} ({1})", index + 1, name);
  return {card, Format("[00deff]{0}[-]", name), Format("{0:0.000}", record ? record->AVG() : 0.f)};
}

IPlayerInfo PitcherInfo(const Ptr<PlayerBase>& card, int index, const PitcherRecord* record, int starter) {
  // An index outside the pitcher slots shows "-" instead of a slot name.
  bool hasSlot = index >= 0 && index < kPitcherSlotCount;
  std::string name = hasSlot ? Manage::Utility::GetLineupPositionPitcherName(index) : "-";
  return {card, Format(index == starter ? "[d7ff00]{0}[-]" : "[00deff]{0}[-]", name),
          Format("{0:0.00}", record ? record->ERA() : 0.f), card->staminaRate()};
}

}  // namespace LineupView
