#pragma once

#include "modes/challenge/ListInfo.h"

namespace Match {
class DataManager;
}

/// The challenges that the server has listed, and how the user wants to take on the next one.
class ChallengeManager : public Singleton<ChallengeManager> {
 public:
  using Entries = std::vector<Ptr<Challenge::ListInfo>>;

  /// What the user has done in one challenge.
  struct Progress {
    int challengeSeason = 0, teamUID = 0, gameIndex = 0, rankType = 0;
    Challenge::ActionType actionType{};
    int myWinCount = 0;
    bool isReward = false;
    int nClearData = 0;
  };

  static Match::DataManager& matchDataMgr();

  void Initialize();
  void Clear();
  /// Takes the season that the server has told; one that is new to the user is announced.
  void SetPlayerPrefs(int season);

  /// Of all three lists, in the order in which they are shown.
  Entries GetListInfos() const;
  /// Of this season's.
  Entries GetListInfosByActionType(Challenge::ActionType actionType) const;

  // Each changes the first entry that fits.
  void SetListInfo(const Progress& progress);
  void SetEventListInfo(const Progress& progress);
  void SetPrevListInfo(const Progress& progress);

  int playRoster = 1;
  Challenge::ActionType playType = Challenge::ActionType::Action;
  /// The season that the user has last seen.
  int challengeSeason = 0;
  /// The terms of the two tables of computer teams.
  int teamSettingSeason = 0, teamChoiceRewardSeason = 0;
  /// It outlasts the list that it was chosen from.
  Ptr<Challenge::ListInfo> selListInfo;
  /// A new season is to be announced.
  bool isActivePopup = false;
  Entries lstEventListInfo, lstListInfo, lstPrevListInfo;
};
