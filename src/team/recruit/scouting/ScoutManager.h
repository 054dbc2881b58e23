#pragma once

#include "team/recruit/scouting/ScoutTables.h"
#include "team/recruit/scouting/Scouter.h"

GAME_ENUM(SCOUT_STATE, int, eSTS_NONE, eSTS_SCOUT_SEND, eSTS_SCOUT_REPORT)

/// What it costs to send a scout out.
struct ScoutCost {
  void Add(ScoutPrice price);

  int64_t gold = 0, cash = 0;
};

/// The scouts whom the user has sent out, and the user's choices on the scouts' screens. There are four scouts, of
/// kinds 1 to 4.
class ScoutManager : public Singleton<ScoutManager> {
 public:
  static constexpr int kKinds = 4;

  void Initialize() { Destroy(); }
  void Destroy();

  // Both are empty for an unknown kind.
  static std::string NameOf(int scoutKind);
  static std::string IconOf(int scoutKind);
  /// The overall of the players whom the scout finds, like "40-100"; empty for an unknown kind.
  static std::string OverallOf(int scoutKind);

  /// Null if that scout is at home.
  const Scouter* GetScouterByKind(int scoutKind) const;
  const Scouter* selectedScouter() const { return GetScouterByKind(selectedScouterIndex); }
  const ScouterPlayer* GetSelectedScoutPlayer() const;
  /// Keeps the players whom the scout has found, unless he has come home meanwhile.
  void SetReport(int scoutKind, std::vector<ScouterPlayer> players);
  /// Adds a scout who is out, or replaces the one of the same kind.
  void AddScouterInfo(Scouter scouter);
  /// Brings a scout home, after the user has recruited one of his players, or when his time is over.
  void SetScoutListBreak(int scoutKind);
  /// Replaces the list of scouts who are out. Players whom a scout has already reported are kept, and scouts whom this
  /// version doesn't know are ignored.
  void SetScouters(std::vector<Scouter> scouters);

  /// True if the user can send the scout out by watching an advert.
  bool IsScoutFreeADEvent(int scoutKind) const;
  bool IsActiveFreeADEventByAllKind() const;
  void SetScoutFreeADEvent(int scoutKind, ScoutFreeADEvent freeEvent);
  void InitScoutFreeAD() { scoutEventInfo.lstFreeADEvent = {}; }

  bool isSale() const { return scoutEventInfo.scoutDispatchSalePer > 0 || scoutEventInfo.scoutOptionSalePer > 0; }
  void ResetSelectedScouterOptionState() { selectedScouterOptionState = {}; }
  ScoutPrice DispatchPrice(int scoutKind) const;
  ScoutPrice OptionPrice(SCOUTER_OPTION_TYPE type) const;
  /// The price for the chosen scout and options: `OriginCost` without discounts, `Cost` as it will be charged.
  ScoutCost OriginCost() const;
  ScoutCost Cost() const;

  /// The kind of the chosen scout; 0 for none.
  int selectedScouterIndex = 0;
  /// The chosen player's number in the report; 0 for none.
  int selectedPlayerIndex = 0;
  /// The id of the chosen option of each type; 0 for none.
  std::array<int, ToInt(SCOUTER_OPTION_TYPE::MAX)> selectedScouterOptionState{};
  SCOUT_STATE sceneState = SCOUT_STATE::eSTS_NONE;
  ScoutEventInfo scoutEventInfo;
  std::vector<Scouter> lstScouter;
  /// True if the server has described the scouts since the login.
  bool isLoaded_ScoutPacket = false;
};

inline ScoutManager& Scouts() { return ScoutManager::Inst(); }
