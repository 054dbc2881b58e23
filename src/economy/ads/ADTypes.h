#pragma once

/// Where an advert is offered.
GAME_ENUM(ADCategory, int, None = -1, DraftPack, Scout, Item, Hot, Coupon, Uniform, Charge, Mileage, SeasonPlayQuick,
          LiveBattle_Simulation, LiveBattle_Action, SkillChange, EnchantRestore, LegendManufacture,
          PrimeLegendManufacture, Attendance_7Days, Attendance_14Days, Bingo, MailBox, DailyMission, Main, TodayPlayer,
          Max)
/// Placements that close for a while after each view.
GAME_ENUM(ADTIMELIMIT, int, None = -1, Main, MailBox, DailyMission, Max)
/// Placements with a number of views per period.
GAME_ENUM(ADCOUNTLIMIT, int, None = -1, SeasonPlayQuick, LiveBattle, SkillChange, EnchantRestore, LegendManufacture,
          Max)
/// What the server is told about an advert.
GAME_ENUM(ADAction, uint8_t, Offer, Start, Complete)

/// One reward to show after a view.
struct ADRewardItemData {
  NESTED_ENUM(Type, int, None, AD, Bingo, Max)
  NESTED_ENUM(ItemCategory, int, None, Item, Player, Max)

  /// True for the reward of a whole line of the board, false for that of a single slot.
  bool isBingoReward = false;
  Type type = Type::None;
  ItemCategory category = ItemCategory::None;
  /// The id of an item or of a player.
  int itemUID = 0;
  int64_t itemCount = 0;
};
