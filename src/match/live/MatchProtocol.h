#pragma once

#include "match/core/ChangeData.h"
#include "match/core/UIEvent.h"
#include "net/MessageId.h"

class PacketRead;
struct RunToBaseOrder;
struct ThrowOrder;
enum class BASE_TAG_TYPE : int;
enum class DEFENSE_ACTION_BASE : int;
enum class E_RUN_STATE : int;

namespace Match {

namespace UIEvent {
/// Sent when the server has delivered the play-by-play of a simulated match.
inline constexpr EventKey<> OnRefreshSituation{"OnRefreshSituation"};
}  // namespace UIEvent

/// Connects the running match with the live-match server. Both phones play the whole match. Each decision is made on
/// the phone that controls the side in question and is sent to the other; the server keeps the score.
class MatchProtocol {
 public:
  using Role = E_PLAYER_POSITION;

  /// Handles a message from the server, or ignores it if its body is invalid; false if it is not about a match.
  bool OnRecvMessageAx(PROTOCOL_TYPE_AX pType, PacketRead& reader);

  // True if this phone makes the decisions for that side.
  static bool isAttackControl();
  static bool isDefenseControl();

  void OnSend_N_PLAYER_STATUS(MatchPlayerStatus status);
  void OnSend_N_MATCH_STATUS(MatchStatus status);
  /// Calls or ends a time-out. `bDecease` uses up one of the user's time-outs.
  void OnSend_N_MATCH_PAUSE(bool pause, bool bDecease = false);
  void OnSend_N_MATCH_PLAYER_CHANGE(bool bAway, const ChangeList& changeList);
  void OnSend_N_MATCH_EMOTICON(int emoticonID, bool isAttackTeam);

  // Only the phone that controls the batting side sends these; on the other they do nothing.
  void OnSend_N_MATCH_PREPARE2THROW_BATTER_COMPLETE();
  void OnSend_N_MATCH_LEAD(float dist1B, float dist2B, float dist3B);
  void OnSend_N_MATCH_BUNT();
  void OnSend_N_MATCH_SWING();
  void OnSend_N_MATCH_HIT();
  void OnSend_N_MATCH_THROWEND();
  void OnSend_N_MATCH_ATTACKER_CHANGE_TOBASE(Role role, E_RUN_STATE runState);

  // Only the phone that controls the fielding side sends these; on the other they do nothing.
  void OnSend_N_MATCH_SWITCH_DEFFORM();
  void OnSend_N_MATCH_BALL_COUNT(bool decreaseStamina);
  void OnSend_N_MATCH_PREPARE2THROW_PITCHER_COMPLETE();
  void OnSend_N_MATCH_ATTACKER_BASE_REACH(Player& player);
  void OnSend_N_MATCH_DEFENDER_RUN_TO_BASE(const RunToBaseOrder& order);
  void OnSend_N_MATCH_DEFENDER_THROW(const ThrowOrder& order);
  void OnSend_N_MATCH_DEFENDER_BASE_REACH(Role role, Role throwErrorPlayer, bool bOut);
  void OnSend_N_MATCH_DEFENDER_BASE_TAG(Role role, Role throwErrorPlayer, bool bOut);
  void OnSend_N_MATCH_TAG(Role tagPlayer, DEFENSE_ACTION_BASE tagBase, BASE_TAG_TYPE tagType);
  void OnSend_N_MATCH_DEFENDER_ERROR(int errorPlayerID);
  void OnSend_N_MATCH_SITUATION();

  // The reports of a simulated match.
  void OnSend_N_VERSUS_INGAME_TURNEND();
  void OnSend_R_VERSUS_INGAME_INNING_CHANGE();
  void OnSend_R_VERSUS_INGAME_PLAYER_CHANGE(bool isAway, const ChangeList& changeList);

 private:
  bool OnRecvBookEvent(PROTOCOL_TYPE_AX pType, PacketRead& in);
  bool OnRecvPlayEvent(PROTOCOL_TYPE_AX pType, PacketRead& in);
};

}  // namespace Match
