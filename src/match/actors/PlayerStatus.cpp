/*
 * Keeps a player's match numbers and draws pitches from a pitcher's habits. `Init` ties the object
 * to its player and must come first, because most other methods read the card or the role through
 * him. The random methods build on each other: a course is drawn, then a point inside its cell,
 * while a pitch is drawn by slot and returned by id or type. Values set by hand last until the
 * next `RefreshStatus`.
 */
#include "match/actors/PlayerStatus.h"

#include "app/helpers/Debug.h"
#include "cards/PlayerBase.h"
#include "cards/tables/PlayerDefinePositionPenaltyTBL.h"
#include "cards/tables/PlayerReportPitcherTBL.h"
#include "league/GameGlobal.h"
#include "league/tables/GameConfigTBL.h"
#include "match/actors/Player.h"
#include "match/core/Utility.h"

namespace Match {
namespace {

/// Picks a random index: the larger its weight, the likelier it is. Returns -1 if all weights are 0.
int Draw(std::span<const int> weights) {
  int lot = Random::Int(0, std::reduce(weights.begin(), weights.end()));
  for (int index = 0; index < Count(weights); ++index) {
    // With weights 2, 0 and 3, a lot of 3 fails the first test, drops to 1, passes over the zero
    // weight and picks index 2.
    if (weights[index] > 0 && lot < weights[index]) return index;
    lot -= weights[index];
  }
  return -1;
}

}  // namespace

float PlayerStatus::LimitStatus(float value) {
  return std::max(GameGlobal::minStatusLimit(), std::min(value, GameGlobal::maxStatusLimit()));
}

float PlayerStatus::FindStaminaDecRate(float staminaRate) {
  // Counts the bounds that the rate does not exceed: 0.5 is within 0.8 and 0.6, so the step is 2.
  // Rates run from step 0 to step 4, so five stamina constants must stand in a row in
  // `GameConfigType`.
  int step =
      std::ranges::count_if(std::array{0.8f, 0.6f, 0.4f, 0.2f}, [&](float bound) { return staminaRate <= bound; });
  return GameConfigTBL::GetData(GameConfigType(ToInt(GameConfigType::StaminaEffect1st) + step));
}

void PlayerStatus::Init(Player& owner) {
  *this = {};
  // Has to follow the reset, which also empties `source` and so makes the next `RefreshStatus`
  // derive everything.
  player = owner;
  const PlayerBase& card = *owner.playerBase;
  if (card.isMyPlayer || !card.playerData) return;
  reportPitcher = PlayerReportPitcherTBL::Keep(PlayerReportPitcherTBL::GetData(card.playerData->reportPitcherID));
}

void PlayerStatus::SetStatus(PlayerStatusType type, float value) {
  At(statusValue, type) = value;
  // Without a source, the next `RefreshStatus` cannot skip its work and replaces this value.
  source.reset();
}

void PlayerStatus::SetHomerunDerbyStatProbability(float probability) {
  auto scaled = [&](PlayerAddStat stat) {
    // Starts from the card and not from the current status, so repeated calls do not add up: a
    // stat of 70 at 80 percent is 56 each time, within the limits.
    return LimitStatus(player->playerBase->GetStat(stat) * probability * 0.01f);
  };
  SetStatus(PlayerStatusType::B_ContactR, scaled(PlayerAddStat::B_RContact));
  SetStatus(PlayerStatusType::B_ContactL, scaled(PlayerAddStat::B_LContact));
}

// The designated hitter and players on the bench are never out of position.
bool PlayerStatus::isOutOfPosition() const {
  if (player && (player->position() == PlayerPosition::DH || player->position() == PlayerPosition::Max)) return false;
  return GetStatus(PlayerStatusType::D_Position) ==
         PlayerDefinePositionPenaltyTBL::GetData(PositionPenaltyType::PositionStat);
}

float PlayerStatus::GetPositionPenalty(PositionPenaltyType type) const {
  // A table value of 30 leaves a factor of 0.7.
  return isOutOfPosition() ? 1 - PlayerDefinePositionPenaltyTBL::GetData(type) * 0.01f : 1;
}

const PlayerPitchStat* PlayerStatus::GetPitch(int pitchID) const {
  const PlayerPitchStat* pitch = GetPitch(GetPitchTypeByID(pitchID));
  if (!pitch) Debug::LogErrorFormat("Not Exist Pitch : {0}", pitchID);
  return pitch;
}

int PlayerStatus::GetPitchStat(int pitchID, PlayerStatPitcherPitch kind) const {
  const PlayerPitchStat* pitch = GetPitch(pitchID);
  return pitch ? AtOrEmpty(pitch->pitchStat, kind) : 0;
}

PitchType PlayerStatus::GetPitchTypeByID(int id) const {
  // An id that is not found gives the index just past the last slot, for which `GetPitch` returns
  // null.
  return static_cast<PitchType>(std::ranges::find(pitchValue, id, &PlayerPitchStat::pitchID) - pitchValue.begin());
}

PitchType PlayerStatus::GetFirstPitchType() const {
  return static_cast<PitchType>(std::ranges::find_if(pitchValue, &PlayerPitchStat::isValid) - pitchValue.begin());
}

// A user-created pitcher has no habits: all his pitches are equally likely, and so are all parts of the strike zone.
int PlayerStatus::GetRandomPitchID() const {
  std::array<int, kPitchSlotCount> weights{};
  for (int slot = 0; slot < kPitchSlotCount; ++slot) {
    if (pitchValue[slot].isValid())
      weights[slot] = reportPitcher ? reportPitcher->pitchWeight[slot] : player->isMyPlayer();
  }
  int slot = Draw(weights);
  // Without a report, a pitcher who is not user-created has only zero weights, so he falls back on
  // his first pitch.
  return slot < 0 ? GetFirstPitchID() : pitchValue[slot].pitchID;
}

PitchType PlayerStatus::GetRandomPitchType() const {
  int id = GetRandomPitchID();
  return id > 0 ? GetPitchTypeByID(id) : PitchType::Max;
}

PitchCourse PlayerStatus::GetRandomPitchCourse() const {
  if (player->isMyPlayer()) return PitchCourse{Random::Int(0, ToInt(PitchCourse::Max))};
  int course = reportPitcher ? Draw(reportPitcher->courseWeight) : -1;
  return course < 0 ? PitchCourse::Center : PitchCourse{course};
}

Vec2 PlayerStatus::GetRandomPitchPos() const {
  int course = ToInt(GetRandomPitchCourse());
  // Course 5 is column 2 and row 1, counted from the corner with the smallest coordinates; the
  // random part then spreads the point over that cell.
  Vec2 cell{course % 3 + Random::Float(0, 1), 2 - course / 3 + Random::Float(0, 1)};
  return Utility::strikeZoneSize.min + Utility::strikeZoneSize.size() * cell / 3.f;
}

}  // namespace Match
