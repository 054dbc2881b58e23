/*
 * Handles the two server answers of the club war while the club scene is there. The standing is
 * stored first, then the box may open, and a waiting reward is claimed at once, which leads to the
 * second answer.
 */
#include "social/club/ClubRefusals.h"
#include "social/club/house/ClubMainScene.h"
#include "social/club/scene/ClubScene.h"
#include "social/club/war/ClubWarBoxUI.h"
#include "social/club/war/WarMessages.h"

namespace GProtocol = Net::GProtocol;

static constexpr Club::Reason kOutOfOrder{GProtocol::WarRefusal::OutOfOrder, StringId{990001}};

SCENE_ANSWER(ClubScene, A_CLUB_BATTLE_INFO) {
  bool canClaim = false;
  Net::Result result = GProtocol::OnRecv_A_CLUB_BATTLE_INFO(in, canClaim);
  if (result == GProtocol::WarRefusal::NothingNew) return;
  if (!result.isOK()) return Club::Refuse(result, {kOutOfOrder});
  // The box opens only over the club's main screen, but the claim below doesn't depend on which
  // screen is shown.
  if (scene->Shown<ClubMainScene>()) ClubWarBoxUI::Open();
  if (canClaim) GProtocol::OnSend_R_CLUB_BATTLE_REWARD();
}

SCENE_ANSWER(ClubScene, A_CLUB_BATTLE_REWARD) {
  using enum GProtocol::WarRefusal;
  constexpr StringId kNotPaid{970555};
  Net::Result result = GProtocol::OnRecv_A_CLUB_BATTLE_REWARD(in);
  // The client claims the rewards by itself and the mailbox shows them, so say nothing here.
  if (result.isOK() || result == NothingNew || result == ClaimedBefore) return;
  // The second reason is built from the received code itself, so it fits whichever refusal has
  // arrived.
  Club::Refuse(result, {kOutOfOrder, {result.server(), kNotPaid, result.server()}});
}
