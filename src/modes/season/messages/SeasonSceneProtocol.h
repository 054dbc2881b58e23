#pragma once

#include "modes/season/messages/MatchStartRequest.h"
#include "net/IProtocol.h"
#include "net/Result.h"

class SeasonScene;
struct SeasonSetInfo;
enum class SeasonSeries : int;

/// The season screens' door to the game server. An answer that nobody waits for is dropped, and a load step or a report
/// that fails makes the scene give up, so that the next entry loads the season anew.
class SeasonSceneProtocol : public SceneProtocol<SeasonScene> {
 public:
  void Destroy() override;
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  // Finding, creating and loading a season.
  void OnSend_R_SEASON_INFO();
  void OnSend_R_SEASON_LIST();
  void OnSend_R_SEASON_START(const SeasonSetInfo& setInfo);
  void OnSend_R_SEASON_RECORD_I();
  void OnSend_R_SEASON_RECORD_AI();

  // What the home screen asks.
  void OnSend_R_SEASON_ROUND();
  void OnSend_R_SEASON_MISSION_LIST();
  /// `itemID` is the item's unique id.
  void OnSend_R_SEASON_CONDITION(int itemID, const std::vector<int>& uniqueIDs);
  void OnSend_R_SEASON_STAMINA(int itemID, const std::vector<int>& uniqueIDs);

  // The pennant race.
  void OnSend_R_SEASON_MATCHSTART(const Season::MatchStartRequest& request);
  void OnSend_R_SEASON_ONGAME_LOAD();
  void OnSend_R_SEASON_MATCHEND();
  void OnSend_R_SEASON_BREAKTIME();
  /// The lines of the computer's games in one league, or for 0 in all; it follows either report of a round.
  void OnSend_N_SEASON_MATCHEND(int league);
  void OnSend_R_SEASON_REWARD();

  // The post-season.
  void OnSend_R_SEASON_POSTSEASON_INFO();
  void OnSend_R_SEASON_POSTSEASON_SIMULATION(SeasonSeries seriesType, int sendStartRoundIndex);
  void OnSend_R_SEASON_POSTSEASON_MATCHSTART(const Season::MatchStartRequest& request);
  void OnSend_R_SEASON_POSTSEASON_MATCHEND();
  void OnSend_R_SEASON_POSTSEASON_REWARD();

  void OnSend_R_SEASON_END();
  void OnSend_R_SEASON_EXIT();

  // The home run derby and the all-star game.
  void OnSend_R_SEASON_HRDERBY_INFO();
  void OnSend_R_SEASON_HRDERBY_LOAD();
  void OnSend_R_SEASON_HRDERBY_MATCHSTART();
  void OnSend_R_SEASON_HRDERBY_MATCHEND();
  void OnSend_R_SEASON_HRDERBY_END();
  void OnSend_R_SEASON_ALLSTAR_START(const Season::MatchStartRequest& request);
  void OnSend_R_SEASON_ALLSTAR_END();
  void OnSend_N_SEASON_ALLSTAR_SKIP();

 private:
  using Handler = void (SeasonSceneProtocol::*)(PacketRead&);
  /// Null for a message that is not the season's.
  static Handler HandlerOf(PROTOCOL_TYPE id);
  /// For a request without whose answer the scene cannot go on.
  static void Insist(Net::Result sent);
  /// Gives up unless the result is a success.
  static bool Succeeded(Net::Result answer);
  /// Starts the game, or says why not.
  void OnStartAnswered(Net::Result result);

  void OnRecv_A_SEASON_INFO(PacketRead& in);
  void OnRecv_A_SEASON_LIST(PacketRead& in);
  void OnRecv_A_SEASON_START(PacketRead& in);
  void OnRecv_A_SEASON_RECORD_I(PacketRead& in);
  void OnRecv_A_SEASON_RECORD_AI(PacketRead& in);
  void OnRecv_A_SEASON_ROUND(PacketRead& in);
  void OnRecv_A_SEASON_MISSION_LIST(PacketRead& in);
  void OnRecv_A_SEASON_CONDITION(PacketRead& in);
  void OnRecv_A_SEASON_STAMINA(PacketRead& in);
  void OnRecv_A_SEASON_MATCHSTART(PacketRead& in);
  void OnRecv_A_SEASON_ONGAME_LOAD(PacketRead& in);
  void OnRecv_A_SEASON_MATCHEND(PacketRead& in);
  void OnRecv_A_SEASON_BREAKTIME(PacketRead& in);
  void OnRecv_A_SEASON_REWARD(PacketRead& in);
  void OnRecv_A_SEASON_POSTSEASON_INFO(PacketRead& in);
  void OnRecv_A_SEASON_POSTSEASON_SIMULATION(PacketRead& in);
  void OnRecv_A_SEASON_POSTSEASON_MATCHSTART(PacketRead& in);
  void OnRecv_A_SEASON_POSTSEASON_MATCHEND(PacketRead& in);
  void OnRecv_A_SEASON_POSTSEASON_REWARD(PacketRead& in);
  void OnRecv_A_SEASON_END(PacketRead& in);
  void OnRecv_A_SEASON_EXIT(PacketRead& in);
  void OnRecv_A_SEASON_HRDERBY_INFO(PacketRead& in);
  void OnRecv_A_SEASON_HRDERBY_START(PacketRead& in);
  void OnRecv_A_SEASON_HRDERBY_MATCHSTART(PacketRead& in);
  void OnRecv_A_SEASON_HRDERBY_LOAD(PacketRead& in);
  void OnRecv_A_SEASON_HRDERBY_MATCHEND(PacketRead& in);
  void OnRecv_A_SEASON_HRDERBY_END(PacketRead& in);
  void OnRecv_A_SEASON_ALLSTAR_START(PacketRead& in);
  void OnRecv_A_SEASON_ALLSTAR_END(PacketRead& in);
};
