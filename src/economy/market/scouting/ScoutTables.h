#pragma once

#include "app/tables/Table.h"

/// What a search can be confined by.
GAME_ENUM(SCOUTER_OPTION_TYPE, uint8_t, eSOT_PLAYER, eSOT_LEAGUE, eSOT_DIVISION, MAX)
/// How the scouts are paid; the pictures of both kinds of money bear these numbers.
GAME_ENUM(ScoutCostKind, int, None, Gold, Diamond)

struct ScoutPrice {
  /// The sprite of the money.
  std::string icon() const { return Format("CASH_GOLD_00{0}", ToInt(kind)); }
  /// In a sale of so many percent.
  ScoutPrice Reduced(int percent) const { return {kind, amount - TruncToInt(percent / 100.f * amount)}; }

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

/// The options of a search. The toggles of a type stand for its rows in their order, from 1 on; 0 is for no option.
class ManageScoutOptionTBL : public ListTable<ManageScoutOptionTBL, ManageScoutOptionData> {
 public:
  /// Null for no option, or without such a row.
  static const ManageScoutOptionData* GetScoutOptionData(SCOUTER_OPTION_TYPE type, int togIndex);
  static bool IsActiveOptionByType(SCOUTER_OPTION_TYPE type);
  /// The same for every option of the type.
  static ScoutPrice GetOptionCostByType(SCOUTER_OPTION_TYPE type);

 private:
  ManageScoutOptionData ReadRow(const Row& row) override;
};

struct ManageScoutSendData {
  ScoutPrice price() const { return {nCostsKind, nSendCosts}; }

  int nScoutKind = 0;
  ScoutCostKind nCostsKind{};
  int nSendCosts = 0, nOverallMin = 0, nOverallMax = 0;
  /// He finds every kind of card; else those with these icons.
  bool btAllEmblem = false;
  std::vector<std::string> lstCardEmblemName;
};

/// The scouts: what they cost, and whom they find.
class ManageScoutSendTBL : public ListTable<ManageScoutSendTBL, ManageScoutSendData> {
 public:
  /// Null, and logged, without a row.
  static const ManageScoutSendData* GetData(int scoutKind);

 private:
  ManageScoutSendData ReadRow(const Row& row) override;
};
