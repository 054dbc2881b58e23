#pragma once

#include "modes/homerun/HomerunRecords.h"

class PlayerBase;
enum class E_GAME_MONEY : int;
namespace Match {
class DataManager;
class HRDerby;
}  // namespace Match

/// The state of the home run race across scene loads. Sets up the match from the user's choices, such as the buffs that
/// they buy for one game, and reads its result.
class HomerunManager : public Singleton<HomerunManager> {
 public:
  void Initialize() { Cleanup(); }
  void Cleanup();

  /// Free tickets, and those in the user's inventory.
  int ticketCount() const;
  /// Removes the ticket that a game costs, a free one first, as the server does.
  void SpendTicket();
  /// Null if the user has chosen none, or has parted with the card.
  Ptr<PlayerBase> batter() const;
  /// The price of all chosen buffs.
  int GetBuffItemCost(E_GAME_MONEY moneyType) const;
  /// True if the user can pay `price` on top of the buffs that are already chosen.
  bool CheckBuffCostEnough(E_GAME_MONEY moneyType, int price) const;
  void SetSpecialBallGroupID(int specialBallGroupID);

  /// Sets up the match that the game-play scene is to play.
  bool MatchStart();
  /// The last game as the client has counted it; empty before the first one.
  std::optional<Homerun::ResultInfo> GetResult() const;

  Homerun::HomerunState sceneState = Homerun::HomerunState::Main;
  Homerun::BaseInfo baseInfo;
  Homerun::RankListInfo rankInfo;
  Homerun::GameSetInfo gameSetInfo;
  // The last game as the server has confirmed it, and what it has paid.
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
