#pragma once

#include "modes/challenge/ListInfo.h"

namespace Match {
class DataManager;
}

/// The challenges that the server has listed, and how the user wants to take on the next one. A season of challenges
/// lasts one week; events add challenges of their own.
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
  /// Stores the season that the server has sent. A new one also sets `isActivePopup`, so that it is announced.
  void SetPlayerPrefs(int season);

  /// This season's challenges, the events and last season's challenges, in the order in which they are shown.
  Entries GetListInfos() const;
  /// This season's challenges of that kind.
  Entries GetListInfosByActionType(Challenge::ActionType actionType) const;

  // Each finds the first challenge in its list that `progress` is about, and updates it.
  void SetListInfo(const Progress& progress);
  void SetEventListInfo(const Progress& progress);
  void SetPrevListInfo(const Progress& progress);

  int playRoster = 1;
  Challenge::ActionType playType = Challenge::ActionType::Action;
  /// The last season that the user has seen.
  int challengeSeason = 0;
  /// `ChallengeAITeamSettingTBL` and `ChallengeAITeamChoiceRewardTBL` have rows for several terms. These are the terms
  /// that apply now.
  int teamSettingSeason = 0, teamChoiceRewardSeason = 0;
  /// The challenge that was selected last; it stays when its list is replaced.
  Ptr<Challenge::ListInfo> selListInfo;
  /// True if a new season has to be announced.
  bool isActivePopup = false;
  Entries lstEventListInfo, lstListInfo, lstPrevListInfo;
};
