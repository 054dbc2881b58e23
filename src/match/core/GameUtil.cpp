#include "match/core/GameUtil.h"

#include "cards/tables/PlayerDefinePitchTBL.h"
#include "engine/draw/SceneCamera.h"
#include "engine/scene/Object.h"
#include "engine/ui/Screen.h"
#include "league/tables/GameConfigTBL.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/physics/BallManager.h"
#include "match/physics/tables/BallDataTBL.h"

namespace Match::GameUtil {

static Vec2 Pixels() { return Screen::pixelSize(); }

float resolutionWidth() { return Pixels().x / Screen::designSize.x; }
float resolutionHeight() { return Pixels().y / Screen::designSize.y; }

Vec2 GameWorldToScreen(Vec3 position) { return Vec2(SceneCamera::Main()->WorldToViewport(position)) * Pixels(); }

Vec3 ScreenToGameWorld(Vec3 position) { return SceneCamera::Main()->ViewportToWorld(position / Vec3(Pixels(), 1)); }

Vec2 UIWorldToScreen(Vec3 position) { return Vec2(position) * Screen::pixelsPerUnit() + Pixels() / 2.f; }

Vec3 ScreenToUIWorld(Vec3 position) { return {(Vec2(position) - Pixels() / 2.f) / Screen::pixelsPerUnit(), 0}; }

Vec3 WorldToUIWorld(Vec3 position) { return ScreenToUIWorld({GameWorldToScreen(position), 0}); }

Vec3 UIWorldToWorld(Vec3 position) {
  return ScreenToGameWorld({UIWorldToScreen(position), SceneCamera::Main()->WorldToViewport(Vec3(0)).z});
}

Rect GetStrikeZoneSize() {
  const Rect& zone = Utility::strikeZoneSize;
  Vec2 center = WorldToUIWorld(Utility::strikeZoneCenter);
  // If the camera looks from the mound, the zone's left edge is on the right of the screen.
  Vec2 half = glm::abs(WorldToUIWorld({zone.max, 0}) - WorldToUIWorld({zone.min, 0})) / 2.f;
  return {center - half, center + half};
}

bool IsStrike(Vec3 pos) {
  Utility::CalcStrikeZone();
  const auto& [min, max] = Utility::strikeZoneSize;
  return pos.x >= min.x && pos.x < max.x && pos.y >= min.y && pos.y < max.y;
}

std::optional<Vec3> GetBallPickingPosition(Vec2 start, Vec2 end) {
  const BallManager& ball = Instance::gameMgr->ballMgr;
  Vec3 plate{ball.splineZeroPos, 0}, position = ball.GetBallPos();
  float left = Distance(plate, position), half = Distance(plate, ball.splineBall.FindPosition(0.5f));
  if (position.z < 0 || left > half) return std::nullopt;
  return Vec3(glm::mix(start, end, 1 - left / half), 0);
}

SwingTiming ConvertTiming(float timing) {
  static constexpr std::array kBounds{0.05f, 0.4f, 0.6f, 0.95f};
  return static_cast<SwingTiming>(std::ranges::upper_bound(kBounds, timing) - kBounds.begin());
}

int CalcPitchSpeedForUI(float ballSpeed) {
  const GameManager& game = *Instance::gameMgr;
  const BallData* pitch = BallDataTBL::GetBallData(game.gameInfo.pitch.pitchID, game.defenseTeam->isAI());
  if (!pitch || ballSpeed <= 0) return 0;
  return RoundToInt(GameConfigTBL::GetData(GameConfigType::ThrowDistance) / (ballSpeed / 3.6f) *
                    pitch->throwViewThrowRatio);
}

void GetPitchDirIndicatorsData(PitchType pitchType, uint8_t& btTurn, uint8_t& btCount) {
  btTurn = btCount = 0;
  const PlayerPitchStat* pitch = Instance::gameMgr->defenseTeam->pitcher()->playerStatus->GetPitch(pitchType);
  const PlayerDefinePitch* row = pitch ? PlayerDefinePitchTBL::GetData(pitch->pitchID) : nullptr;
  if (!row) return;
  static constexpr std::array kBounds{56, 71, 86, 101, 121};
  std::array counts{row->pitchTurnCount4055,  row->pitchTurnCount5670,   row->pitchTurnCount7185,
                    row->pitchTurnCount86100, row->pitchTurnCount101120, row->pitchTurnCount121150};
  btTurn = row->pitchTurn;
  btCount = counts[std::ranges::upper_bound(kBounds, pitch->Average()) - kBounds.begin()];
}

}  // namespace Match::GameUtil
