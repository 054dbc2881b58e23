#pragma once

#include "economy/market/scouting/ScoutTables.h"
#include "economy/market/scouting/Scouter.h"

GAME_ENUM(SCOUT_STATE, int, eSTS_NONE, eSTS_SCOUT_SEND, eSTS_SCOUT_REPORT)

/// The money that sending a scout takes.
struct ScoutCost {
  void Add(ScoutPrice price);

  int64_t gold = 0, cash = 0;
};

/// The scouts whom the user has sent out, and what he has chosen on their screens. There are four, of kinds 1 to 4.
class ScoutManager : public Singleton<ScoutManager> {
 public:
  static constexpr int kKinds = 4;

  void Initialize() { Destroy(); }
  void Destroy();

  // Empty for another kind.
  static std::string NameOf(int scoutKind);
  static std::string IconOf(int scoutKind);
  /// "40-100"; empty without a row.
  static std::string OverallOf(int scoutKind);

  /// Null while that one is at home.
  const Scouter* GetScouterByKind(int scoutKind) const;
  const Scouter* selectedScouter() const { return GetScouterByKind(selectedScouterIndex); }
  const ScouterPlayer* GetSelectedScoutPlayer() const;
  /// The players whom he has found; he may have come home meanwhile.
  void SetReport(int scoutKind, std::vector<ScouterPlayer> players);
  /// In place of the one of his kind.
  void AddScouterInfo(Scouter scouter);
  /// After the user has recruited one of his players, or once his time is over.
  void SetScoutListBreak(int scoutKind);
  /// All who are out now. Reports that were read stay, and scouts whom this version does not know are passed over.
  void SetScouters(std::vector<Scouter> scouters);

  /// Whether an advert sends him out now.
  bool IsScoutFreeADEvent(int scoutKind) const;
  bool IsActiveFreeADEventByAllKind() const;
  void SetScoutFreeADEvent(int scoutKind, ScoutFreeADEvent freeEvent);
  void InitScoutFreeAD() { scoutEventInfo.lstFreeADEvent = {}; }

  bool isSale() const { return scoutEventInfo.scoutDispatchSalePer > 0 || scoutEventInfo.scoutOptionSalePer > 0; }
  void ResetSelectedScouterOptionState() { selectedScouterOptionState = {}; }
  ScoutPrice DispatchPrice(int scoutKind) const;
  ScoutPrice OptionPrice(SCOUTER_OPTION_TYPE type) const;
  /// For the chosen scout with the chosen options: before the sales, and as it will be charged.
  ScoutCost OriginCost() const;
  ScoutCost Cost() const;

  /// The kind, or 0.
  int selectedScouterIndex = 0;
  /// His number in the report, or 0.
  int selectedPlayerIndex = 0;
  /// The chosen row of each option type; 0 for none.
  std::array<int, ToInt(SCOUTER_OPTION_TYPE::MAX)> selectedScouterOptionState{};
  SCOUT_STATE sceneState = SCOUT_STATE::eSTS_NONE;
  ScoutEventInfo scoutEventInfo;
  std::vector<Scouter> lstScouter;
  /// The server has described the scouts since the login.
  bool isLoaded_ScoutPacket = false;
};

inline ScoutManager& Scouts() { return ScoutManager::Inst(); }
