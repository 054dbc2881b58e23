#pragma once

#include "cards/PlayerEnums.h"
#include "match/core/Bases.h"
#include "match/core/InningEndMotions.h"
#include "match/physics/FieldRays.h"

enum class GameConfigType : int;
enum class GameRuleData : int;
enum class GlobalConstType : int;

namespace Match {
class Player;
}

// The geometry of the field, and the small rules that every part of a match shares.
namespace Match::Utility {

// Where people stand.
/// Where a person stands before a pitch; `bLeft` only matters for the batter.
Vec3 GetDefaultPosition(E_PLAYER_POSITION role, bool bLeft = false);
bool IsHomeDugOut1B();
inline bool Is1BDugOut(bool isHomeTeam) { return IsHomeDugOut1B() == isHomeTeam; }
Vec3 GetDugOutPos(bool bHome);
inline Vec3 GetShadowPos(Vec3 pos) { return {pos.x, 0.9228525f, pos.z}; }
/// Moves a fielder to `pos`, unless that is outside the playing field.
void Move_PlayerPos_Check_Outside(Vec3 pos, Player& player);

// The strike zone, in the plane of the plate.
inline constinit Rect strikeZoneSize{{-0.275f, 0.42f}, {0.275f, 1.02f}};
inline constinit Vec3 strikeZoneCenter{0, 0.72f, 0};
/// Sets the size and the centre of the zone from the configuration table.
void CalcStrikeZone();
/// True if the pitch is in the strike zone; one on the edge is not.
bool CheckStrikeZone(Vec2 hitPos);
/// The cell of the strike zone that the pitch crosses, or the nearest one.
PitchCourse GetPitchCourse(Vec2 pos);

// Points on the ground plane.
/// The point `fExtendDist` beyond `to`, seen from `from`.
Vec3 ExtendVector(Vec3 from, Vec3 to, float fExtendDist);
/// The point at the distance `fDist` from `from`, in the direction of `to`.
Vec3 SetVectorDist(Vec3 from, Vec3 to, float fDist);

// Numbers and chance.
/// Where `pos` lies on the way from `min` (0) to `max` (1). Beyond them the result is below 0 or above 1.
inline float Ratio(float min, float max, float pos) { return (pos - min) / (max - min); }
inline bool CheckRandomPer100(float fValue) { return fValue != 0 && fValue >= Random::Float(0, 100); }
/// Maps a stat onto the range from `worst` to `best`; with `isLimited` the best is reached at a stat of 150.
float CalcStatus(float best, float worst, float statValue, bool isLimited = false);
float CalcStatus(GlobalConstType best, GlobalConstType worst, float statValue, bool isLimited = false);
float CalcStatus(GameConfigType best, GameConfigType worst, float statValue, bool isLimited = false);
float CalcStatus(GameRuleData best, GameRuleData worst, float statValue, bool isLimited = false);
float CalcStatus(float best, float worst, float statValue, float min, float max);
float CalcStatus(GlobalConstType best, GlobalConstType worst, float statValue, float min, float max);

// Seconds until a throw arrives. A negative delay stands for the usual one; if the throw cannot reach the target, the
// result is not a number.
float GetExpectedThrowTime(Vec3 startPos, Vec3 targetPos, float fThrowSpeed, float fThrowDelay);
/// Takes into account that the ball slows down and, unless `bNoMotionTimeCheck`, how long the throwing motion takes.
float GetExpectedThrowTimeNew(Vec3 startPos, Vec3 targetPos, float fThrowSpeed, float fThrowDelay,
                              bool bNoMotionTimeCheck);
float GetRandomStealDelayTime(bool bAI, float stat);
/// Chooses the pitch that the catcher calls for; false if the pitcher has none.
bool CalcCatcherLead(PitchType& pitchType, Vec3& pitchPos);

// Players.
constexpr bool IsInFielder(E_PLAYER_POSITION role) {
  return role >= E_PLAYER_POSITION::ePP_P && role <= E_PLAYER_POSITION::ePP_SS;
}
/// True for a left-handed pitcher (`bThrow`) or batter; a switch hitter counts as batting right.
constexpr bool IsLeftHand(bool bThrow, PlayerHand hand) {
  using enum PlayerHand;
  return bThrow ? hand == LTRH || hand == LTLH || hand == LTBH : hand == LTLH || hand == RTLH;
}
constexpr bool IsLeftPitch(PlayerPitcherHand hand) {
  return hand >= PlayerPitcherHand::L_Over && hand <= PlayerPitcherHand::L_Under;
}
/// The length in seconds of the clip that the player in this role plays under that name, or -1.
float GetPlayerAnimationPlayTime(E_PLAYER_POSITION position, std::string_view aniclip);

// The state of the game.
/// True if the pitcher has let a dangerous runner on base: one who is on second or third, or a fast one on first with
/// second base free.
bool IsTense();
/// True if the team has made as many errors as its defence allows in one game.
bool IsErrorMaxCount(bool isHomeTeam);

}  // namespace Match::Utility
