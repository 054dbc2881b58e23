#pragma once

/// The placements: where an advert is offered.
GAME_ENUM(ADCategory, int, None = -1, DraftPack, Scout, Item, Hot, Coupon, Uniform, Charge, Mileage, SeasonPlayQuick,
          LiveBattle_Simulation, LiveBattle_Action, SkillChange, EnchantRestore, LegendManufacture,
          PrimeLegendManufacture, Attendance_7Days, Attendance_14Days, Bingo, MailBox, DailyMission, Main, TodayPlayer,
          Max)
/// For these placements, the server only says whether an advert is offered, and how long the user has to wait for it.
GAME_ENUM(ADTIMELIMIT, int, None = -1, Main, MailBox, DailyMission, Max)
/// Placements that offer a limited number of views per period.
GAME_ENUM(ADCOUNTLIMIT, int, None = -1, SeasonPlayQuick, LiveBattle, SkillChange, EnchantRestore, LegendManufacture,
          Max)
/// What the client reports to the server: that it offers an advert, starts it, or has shown it to the end.
GAME_ENUM(ADAction, uint8_t, Offer, Start, Complete)

/// A reward for watching adverts, as the reward boxes show it. Adverts also complete the slots of a bingo board, and a
/// full line of slots earns a reward of its own.
struct ADRewardItemData {
  NESTED_ENUM(Type, int, None, AD, Bingo, Max)
  NESTED_ENUM(ItemCategory, int, None, Item, Player, Max)

  /// True for the reward of a full line of the bingo board, false for that of a single slot.
  bool isBingoReward = false;
  Type type = Type::None;
  ItemCategory category = ItemCategory::None;
  /// The id of an item or of a player.
  int itemUID = 0;
  int64_t itemCount = 0;
};
