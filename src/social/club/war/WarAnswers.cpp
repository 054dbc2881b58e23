#include "social/club/ClubRefusals.h"
#include "social/club/house/ClubMainScene.h"
#include "social/club/scene/ClubScene.h"
#include "social/club/war/ClubWarBoxUI.h"
#include "social/club/war/WarMessages.h"

namespace GProtocol = Net::GProtocol;

static constexpr Club::Reason kOutOfOrder{255, StringId{990001}};

SCENE_ANSWER(ClubScene, A_CLUB_BATTLE_INFO) {
  constexpr int kNothingNew = 1;
  bool canClaim = false;
  Net::Result result = GProtocol::OnRecv_A_CLUB_BATTLE_INFO(in, canClaim);
  if (result.server() == kNothingNew) return;
  if (!result.isOK()) return Club::Refuse(result, {kOutOfOrder});
  if (scene->Shown<ClubMainScene>()) ClubWarBoxUI::Open();
  if (canClaim) GProtocol::OnSend_R_CLUB_BATTLE_REWARD();
}

SCENE_ANSWER(ClubScene, A_CLUB_BATTLE_REWARD) {
  constexpr int kNothingToClaim = 1, kClaimedBefore = 2;
  constexpr StringId kNotPaid{970555};
  Net::Result result = GProtocol::OnRecv_A_CLUB_BATTLE_REWARD(in);
  int code = result.server();
  // The user has asked for nothing, and the mailbox tells him of his rewards.
  if (result.isOK() || code == kNothingToClaim || code == kClaimedBefore) return;
  Club::Refuse(result, {kOutOfOrder, {code, kNotPaid, code}});
}
