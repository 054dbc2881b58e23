#pragma once

#include "match/core/ChangeData.h"
#include "match/core/MatchTypes.h"

class PacketRead;

namespace Match {

/// The messages of a live match.
// Partial: sends and handles nothing.
class MatchProtocol {
 public:
  bool OnRecvMessageAx(int /*id*/, PacketRead&) { return false; }

  void OnSend_N_MATCH_STATUS(MatchStatus) {}
  void OnSend_N_MATCH_PAUSE(bool /*pause*/, bool /*decrease*/) {}
  void OnSend_N_MATCH_PLAYER_CHANGE(bool /*isAway*/, const ChangeList&) {}
  void OnSend_R_VERSUS_INGAME_PLAYER_CHANGE(bool /*isAway*/, const ChangeList&) {}
  void OnSend_N_MATCH_SWITCH_DEFFORM() {}
  void OnSend_N_MATCH_EMOTICON(int /*ID*/, bool /*isAttackTeam*/) {}
  void OnSend_N_MATCH_BALL_COUNT(bool /*decreaseStamina*/) {}
  void OnSend_N_MATCH_PREPARE2THROW_PITCHER_COMPLETE() {}
  void OnSend_N_MATCH_PREPARE2THROW_BATTER_COMPLETE() {}
  void OnSend_N_MATCH_LEAD(float /*first*/, float /*second*/, float /*third*/) {}
  void OnSend_N_MATCH_TAG(auto&&...) {}
  void OnSend_N_MATCH_BUNT() {}
  void OnSend_N_MATCH_SWING() {}
  void OnSend_N_MATCH_ATTACKER_BASE_REACH(Player&) {}
  void OnSend_N_MATCH_DEFENDER_ERROR(MatchId) {}
  void OnSend_N_MATCH_DEFENDER_BASE_REACH(E_PLAYER_POSITION /*role*/, E_PLAYER_POSITION /*errorPlayer*/,
                                          bool /*bOut*/) {}
  void OnSend_N_MATCH_DEFENDER_BASE_TAG(E_PLAYER_POSITION /*role*/, E_PLAYER_POSITION /*errorPlayer*/, bool /*bOut*/) {}
  // What the fielders and runners tell the other phone.
  void OnSend_N_MATCH_ATTACKER_CHANGE_TOBASE(auto&&...) {}
  void OnSend_N_MATCH_DEFENDER_RUN_TO_BASE(auto&&...) {}
  void OnSend_N_MATCH_DEFENDER_THROW(auto&&...) {}
};

}  // namespace Match
