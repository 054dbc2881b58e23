#pragma once

#include "modes/homerun/HomerunRecords.h"

class PlayerBase;
enum class E_GAME_MONEY : int;
namespace Match {
class DataManager;
class HRDerby;
}  // namespace Match

/// What the homerun mode knows, across scene loads; turns the user's choices into a match, and that into a result.
class HomerunManager : public Singleton<HomerunManager> {
 public:
  void Initialize() { Cleanup(); }
  void Cleanup();

  /// The free ones and those that he owns.
  int ticketCount() const;
  /// As the server does when it lets a game start: a free one first.
  void SpendTicket();
  /// Empty when none is chosen, or the card is gone.
  Ptr<PlayerBase> batter() const;
  /// Of all buffs that are on.
  int GetBuffItemCost(E_GAME_MONEY moneyType) const;
  /// Whether his money reaches for that price on top of the buffs that are on.
  bool CheckBuffCostEnough(E_GAME_MONEY moneyType, int price) const;
  void SetSpecialBallGroupID(int specialBallGroupID);

  /// Sets up the match that the game-play scene is to play.
  bool MatchStart();
  /// As the client has counted it; empty before the first game.
  std::optional<Homerun::ResultInfo> GetResult() const;

  Homerun::HomerunState sceneState = Homerun::HomerunState::Main;
  Homerun::BaseInfo baseInfo;
  Homerun::RankListInfo rankInfo;
  Homerun::GameSetInfo gameSetInfo;
  // Of the last game, as the server has confirmed and paid it.
  Homerun::ResultInfo resultInfo;
  Homerun::RewardInfo rewardInfo;
  Homerun::WeeklyRewardInfo weeklyRewardInfo;
  Homerun::SpecialBallEventInfo specialBallInfo;
  Ptr<Match::DataManager> matchDataMgr;

 private:
  std::vector<HomerunBuffItemData> chosenBuffs() const;
  Ptr<Match::HRDerby> MakeContest(const PlayerBase& card) const;
  bool FieldTeams(const Match::HRDerby& contest) const;
};
