/*
 * Holds one row for each rank, with the rank as its key. A row has separate gains for batters,
 * pitches and pitchers, and one further bonus with its type, value and text number.
 */
#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerPitchStat.h"

struct ManageRankUpStatUpData {
  NESTED_ENUM(BonusType, int, Upgrade_Condition = 0, Open_S_Grade_Skill, Open_SS_Grade_Skill, Max)

  uint8_t rank = 0;
  std::array<int, 7> statRankupBatter{};
  PitchSlots statRankupPitch{};
  std::array<int, 3> statRankupPitcher{};
  BonusType rankBonusType = BonusType::Upgrade_Condition;
  uint8_t rankBonusValue = 0;
  int rankBonusStringNo = 0;
};

/// What each rank adds to a card.
class ManageRankUpStatUpTBL
    : public KeyedTable<ManageRankUpStatUpTBL, ManageRankUpStatUpData, &ManageRankUpStatUpData::rank> {
  ManageRankUpStatUpData ReadRow(const Row& row) override;
};
