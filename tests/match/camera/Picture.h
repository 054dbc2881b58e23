#pragma once

#include "engine/draw/SceneCamera.h"
#include "match/camera/GameCamera.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"

// Checks of what the camera of the running match shows.

/// The height of a standing man's chest, in metres.
constexpr float kChest = 1.3f;

inline bool IsSeen(Vec3 place) {
  Vec3 spot = Match::Instance::gameMgr->gameCamera.camera()->WorldToViewport(place);
  return spot.x > 0 && spot.x < 1 && spot.y > 0 && spot.y < 1;
}

/// True while the camera shows a player's face, as it does at the end of a play. Only then is it lower than two metres.
inline bool IsClosingShot() {
  constexpr float kOfAMan = 2;
  return Match::Instance::gameMgr->gameCamera.goCamera->position().y < kOfAMan;
}
