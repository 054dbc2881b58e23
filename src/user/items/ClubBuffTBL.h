#pragma once

#include "app/tables/Table.h"

GAME_ENUM(ClubBuffType, int, None, Season_WinGold = 10, Season_RewardGold, Season_MVPGold, Season_EXP,
          Versus_WinGold = 20, Versus_RewardGold, Versus_TicketCount, Versus_TicketMax, Versus_EXP,
          TVersus_RewardGold = 30, Homerun_RewardGold = 40, Homerun_TicketCount, Homerun_TicketMax,
          Homerun_BuffSaleGold, Homerun_BuffSaleCash, Skill_Change = 50, Enchant_Success = 60, Enchant_Satfy,
          Enchant_Point, Training_Gold = 70, Training_Time, Training_AddOp = 80, Training_LeagueOp, Training_DivisionOp,
          Auction_Fees = 90, Scout_Discount = 100, Scout_PlayerOp, Scout_LeagueOp, Scout_DivisionOp)

struct ClubBuffData {
  int uID, itemUID;
  ClubBuffType buffType;
  int buffEffType, buffValue, buffLevel, needLevel;
  /// The seconds that the buff lasts, its place in the list, and the link (`AppMove`) to the screen where it helps.
  int remainTime, orderNo, scene, subScene;
};

/// The buffs that a club can buy to help its members for some time; effect type 1 is a percentage, any other a fixed
/// amount.
class ClubBuffTBL : public KeyedTable<ClubBuffTBL, ClubBuffData, &ClubBuffData::uID> {
 public:
  /// The highest club level that any buff requires.
  static int maxLevel();

 private:
  ClubBuffData ReadRow(const Row& row) override;
};
