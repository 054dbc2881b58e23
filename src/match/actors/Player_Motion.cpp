#include "cards/PlayerBase.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "engine/anim/Animator.h"
#include "engine/anim/AnimatorController.h"
#include "match/actors/Player.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/actors/SpecialMotion.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"

namespace Match {
namespace {

/// The path of the player's own delivery or batting stance. It is empty if he has none, and `nullopt` if his card has
/// no row in `PlayerPartsTBL`.
std::optional<std::string> OwnMotionPath(const Player& player, bool isMyPlayer) {
  bool batsLeft = player.isBatter() && player.isLeftHand;
  if (isMyPlayer) {
    if (!player.myPlayerBase) return "";
    return batsLeft && !player.myPlayerBase->isLeft ? player.myPlayerBase->mirrorMotionPath
                                                    : player.myPlayerBase->playerMotionPath;
  }
  const auto& card = player.playerBase->playerData;
  const PlayerPartsData* parts = card ? PlayerPartsTBL::Find(card->partsID) : nullptr;
  if (!parts) return {};
  return batsLeft ? parts->szMotion_B_L : player.isBatter() ? parts->szMotion_B_R : parts->szMotion_P;
}

}  // namespace

void Player::_SetSpecialMotion(bool isMyPlayer) {
  if (!animator || !playerBase || !(isPitcher() || isBatter())) return;
  std::optional<std::string> path = OwnMotionPath(*this, isMyPlayer);
  if (!path) return;
  // A motion of the wrong kind is dropped: the name of a pitching motion contains a P, that of a batting motion a B.
  if (path->find(isBatter() ? 'P' : 'B', path->rfind('/') + 1) != std::string::npos) path->clear();
  if (path->empty() && isPitcher()) path = SpecialMotion::UsualDelivery(playerBase->pitcherHand());

  Ptr<AnimatorController> motion =
      Instance::gameMgr ? Instance::gameMgr->resourceCacheMgr.GetSpecialMotion(*path) : nullptr;
  if (motion && isPitcher()) SpecialMotion::ApplyToPitcher(*motion, *animator);
  if (motion && isBatter()) SpecialMotion::ApplyToBatter(*motion, *animator, isLeftHand);
}

void Player::_SetMakingMotion_MyPlayer(const ResourceCacheManager& cache, std::string_view szMotion,
                                       SpecialMotion::MOTIONTYPE motionType) {
  using enum SpecialMotion::MOTIONTYPE;
  Ptr<AnimatorController> motion = cache.GetSpecialMotion(szMotion);
  if (!motion || !animator) return;
  if (motionType == COMMONIDEL || motionType == ACTIONIDEL || motionType == MOTIONIDEL) {
    SpecialMotion::ShowIdle(*motion, *animator, motionType, isPitcher(), isLeftHand);
  } else if (isPitcher()) {
    SpecialMotion::ShowPitching(*motion, *animator);
  } else if (isBatter()) {
    SpecialMotion::ShowBatting(*motion, *animator, isLeftHand);
  }
}

}  // namespace Match
