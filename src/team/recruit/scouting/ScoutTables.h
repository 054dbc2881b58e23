#pragma once

#include "app/tables/Table.h"

/// The types of options that narrow a scout's search.
GAME_ENUM(SCOUTER_OPTION_TYPE, uint8_t, eSOT_PLAYER, eSOT_LEAGUE, eSOT_DIVISION, MAX)
/// The money in which scouts are paid. Each number is part of the name of the money's sprite.
GAME_ENUM(ScoutCostKind, int, None, Gold, Diamond)

struct ScoutPrice {
  /// The sprite of the money.
  std::string icon() const { return Format("CASH_GOLD_00{0}", ToInt(kind)); }
  /// The price with a discount of that many percent.
  ScoutPrice Reduced(int percent) const { return {kind, amount - static_cast<int>(int64_t{amount} * percent / 100)}; }

  ScoutCostKind kind = ScoutCostKind::None;
  int amount = 0;
};

struct ManageScoutOptionData {
  int scoutOptionID = 0;
  SCOUTER_OPTION_TYPE scoutOptionType{};
  StringId scoutOptionStringID;
  /// The option's number within its type.
  int scoutOptionValue = 0;
  bool scoutOptionUseCheck = false;
  int scoutOptionCostGameMoney = 0, scoutOptionCostCash = 0;
  StringId scoutOptionToolTipStringID;
};

/// The options that narrow a search. On the screen, a type has one toggle for each of its rows, numbered from 1 in the
/// order of the table; toggle 0 means no option.
class ManageScoutOptionTBL : public ListTable<ManageScoutOptionTBL, ManageScoutOptionData> {
 public:
  /// Null for toggle 0, or if there is no such row.
  static const ManageScoutOptionData* GetScoutOptionData(SCOUTER_OPTION_TYPE type, int togIndex);
  static bool IsActiveOptionByType(SCOUTER_OPTION_TYPE type);
  /// The price of any option of that type; they all cost the same.
  static ScoutPrice GetOptionCostByType(SCOUTER_OPTION_TYPE type);

 private:
  ManageScoutOptionData ReadRow(const Row& row) override;
};

struct ManageScoutSendData {
  ScoutPrice price() const { return {nCostsKind, nSendCosts}; }

  int nScoutKind = 0;
  ScoutCostKind nCostsKind{};
  int nSendCosts = 0, nOverallMin = 0, nOverallMax = 0;
  /// True if the scout finds every kind of card; otherwise he finds those with the icons below.
  bool btAllEmblem = false;
  std::vector<std::string> lstCardEmblemName;
};

/// What each scout costs, and which players he finds.
class ManageScoutSendTBL : public ListTable<ManageScoutSendTBL, ManageScoutSendData> {
 public:
  /// Null for an unknown kind, which is logged.
  static const ManageScoutSendData* GetData(int scoutKind);

 private:
  ManageScoutSendData ReadRow(const Row& row) override;
};
