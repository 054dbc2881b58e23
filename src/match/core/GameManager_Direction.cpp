// The staged moments of a match: camera shots, gestures, fireworks and chants.

#include "app/frame/GameSetting.h"
#include "league/tables/StadiumTBL.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/camera/GameCamera.h"
#include "match/computer/AISituationTBL.h"
#include "match/core/GameManager.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/physics/BallManager.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/audio/GameSoundCheerCasting.h"
#include "match/presentation/audio/SoundDice.h"
#include "match/presentation/effects/EffectManager.h"
#include "match/presentation/tables/IngameDirectionConditionTBL.h"
#include "match/presentation/tables/IngameDirectionConstTBL.h"
#include "match/running/AttackAIManager.h"
#include "match/stadium/StadiumManager.h"

namespace Match {
namespace {

using enum E_PLAYER_POSITION;
using Cue = IngameDirectionConditionData;
using Scene = std::vector<Cue>;

constexpr int kCheerChance = 30;

Ref<Player> GetDirectionTargetPlayer(const GameManager& match, DirectionTarget actor, E_PLAYER_POSITION given) {
  switch (actor) {
    case DirectionTarget::Pitcher:
      return match.playerMgr.GetPlayer(ePP_P);
    case DirectionTarget::Catcher:
      return match.playerMgr.GetPlayer(ePP_C);
    case DirectionTarget::Batter:
      return match.playerMgr.GetPlayer(ePP_BATTER);
    case DirectionTarget::Attacker:
    case DirectionTarget::Defender:
      return match.playerMgr.GetPlayer(given);
    default:
      return {};
  }
}

bool isDirectionCondition(const GameInfo& info, DirectionCondition condition, float value) {
  switch (condition) {
    case DirectionCondition::Always:
      return true;
    case DirectionCondition::DistanceAtLeast:
      return info.impactDistance >= value;
    case DirectionCondition::DistanceAtMost:
      return info.impactDistance <= value;
    case DirectionCondition::AngleAtLeast:
      return info.ball.LRValue >= value;
    case DirectionCondition::AngleAtMost:
      return info.ball.LRValue <= value;
    default:
      Log::Error("not exist direction condition : {0}", condition);
      return false;
  }
}

bool Fits(const GameManager& match, const Cue& cue) {
  const GameInfo& info = match.gameInfo;
  int lead = (info.homeScore() - info.awayScore()) * (info.inningType() == InningType::Bottom ? 1 : -1);
  int standing = ToInt(AISituationTBL::ScoreTypeOf(lead));
  if (cue.situationID > 0 && !match.IsEqualSituation(cue.situationID, standing, lead)) return false;
  for (int i = 0; i < Count(cue.condition); ++i) {
    if (!isDirectionCondition(info, cue.condition[i], cue.conditionValue[i])) return false;
  }
  return true;
}

template <class Motion>
int MotionNumber(const std::string& name) {
  std::optional<Motion> motion = ParseEnum<Motion>(name);
  if (!motion) throw GameError("there is no motion " + name);
  return ToInt(*motion);
}

void PlayDirectionMotion(GameManager& match, const Cue& cue, E_PLAYER_POSITION given) {
  Ref<Player> player = GetDirectionTargetPlayer(match, cue.motionPlayer, given);
  if (!player) return;
  PlayerManager& players = match.playerMgr;
  E_PLAYER_POSITION role = player->playerRole;
  int variant = Random::Int(cue.motionMin, cue.motionMax + 1);
  if (cue.motionPlayer == DirectionTarget::Pitcher) {
    players.SetDefSituation(role, MotionNumber<E_PITCHER_SITUATION>(cue.motion), variant);
  } else if (cue.motionPlayer == DirectionTarget::Catcher) {
    int motion = MotionNumber<E_CATCHER_SITUATION>(cue.motion);
    players.SetDefSituation(role, motion, variant);
    if (motion != ToInt(E_CATCHER_SITUATION::Change)) return;
    // In this scene the catcher has walked out to the mound.
    players.ResetPosition(*players.pitcher());
    player->SetPosition(players.pitcher()->GetPosition(), true);
  } else if (cue.motionPlayer == DirectionTarget::Defender) {
    players.SetDefSituation(role, MotionNumber<E_DEFENDER_SITUATION>(cue.motion), variant);
  } else {
    players.SetAtkSituation(role, MotionNumber<E_BATTER_SITUATION>(cue.motion), variant, true);
  }
}

/// Starts the cameras and motions of a scene, and returns its length in seconds.
float PlayScene(GameManager& match, const Scene& scene, E_PLAYER_POSITION given) {
  float length = 0;
  Ref<Object> subject;
  bool hasPlayer = false, hasShot = false;
  for (const Cue& cue : scene) {
    length = std::max(length, cue.directionTime);
    if (!hasPlayer) {
      Ref<Player> player = GetDirectionTargetPlayer(match, cue.camTarget, given);
      hasPlayer = static_cast<bool>(player);
      subject = player                                   ? player->playerBody
                : cue.camTarget == DirectionTarget::Ball ? match.ballMgr.ballObject
                                                         : nullptr;
    }
    if (cue.camType != CameraType::Max && !std::exchange(hasShot, true)) {
      match.gameCamera.ActiveCamera(cue.camType, false, subject);
    }
    PlayDirectionMotion(match, cue, given);
    if (cue.nextDirection != IngameDirectionType::Max) match.EditInfo().nextDirectionType = cue.nextDirection;
  }
  return length;
}

/// Picks a random scene; the weights say how likely each is. If the weights add up to less than 100, there may be no
/// scene at all.
const Scene* DrawScene(const std::vector<const Scene*>& candidates) {
  if (candidates.empty()) return nullptr;
  int total = 0;
  for (const Scene* scene : candidates) total += scene->front().probability;
  int draw = Random::Int(0, std::max(total, 100));
  for (const Scene* scene : candidates) {
    if ((draw -= scene->front().probability) < 0) return scene;
  }
  return nullptr;
}

/// How the catcher gets rid of the ball after a strikeout.
enum ThrowAround { kPastRightHander = 100, kToThirdBase, kPastLeftHander };

void FinishCatch(const Ref<Player>& catcher, std::optional<ThrowAround> motion) {
  if (!catcher || !catcher->parameter) return;
  catcher->parameter->SetParameterBOOL(E_PARAMETER_DEFENDER::bCatcherCatchEnd, true);
  if (motion) catcher->parameter->SetParameterINT(E_PARAMETER_DEFENDER::nCommonDetailType, *motion);
}

}  // namespace

bool GameManager::PlayDirection(IngameDirectionType type, E_PLAYER_POSITION position) {
  float playTime;
  return PlayDirection(type, playTime, position);
}

bool GameManager::PlayDirection(IngameDirectionType type, float& playTime, E_PLAYER_POSITION position) {
  playTime = 0;
  EditInfo().nextDirectionType = IngameDirectionType::Max;
  const auto* scenes = IngameDirectionConditionTBL::GetData(type);
  if (!scenes) return false;

  const Scene* common = nullptr;
  std::vector<const Scene*> candidates;
  for (const auto& [link, scene] : *scenes) {
    if (scene.front().probability < 1) continue;
    if (!std::ranges::all_of(scene, [&](const Cue& cue) { return Fits(*this, cue); })) continue;
    link < 0 ? void(common = &scene) : candidates.push_back(&scene);
  }
  const Scene* chosen = DrawScene(candidates);
  if (!chosen) return false;
  if (common) PlayScene(*this, *common, position);
  playTime = PlayScene(*this, *chosen, position);
  return true;
}

bool GameManager::IsEqualSituation(int situationID, int scoreType, int scoreUnit) const {
  const AISituationData* row = AISituationTBL::GetData(situationID);
  return row && scoreUnit >= row->scoreUnitMin && scoreUnit <= row->scoreUnitMax &&
         row->Matches(playerMgr.runnerMgr->GetBaseRunnerState(), gameInfo.outCount, gameInfo.ballCount,
                      gameInfo.strikeCount, AIScoreType(scoreType));
}

void GameManager::OnDirectionSO() {
  using enum IngameDirectionType;
  using Rate = eIngameDirectionConst;
  Ref<Player> pitcher = playerMgr.pitcher(), catcher = playerMgr.GetPlayer(ePP_C);
  bool batsLeft = attackTeam->curBatter()->isLeftHand, throwsLeft = pitcher && pitcher->isLeftHand;
  ThrowAround pastBatter = batsLeft ? kPastLeftHander : kPastRightHander;
  int batterViewRate = attackTeam->isMyTeam()
                           ? IngameDirectionConstTBL::GetData(Rate::CAMEREA_VIEWRATE_STRIKEOUT_BATTER_MYTEAM)
                           : 100 - IngameDirectionConstTBL::GetData(Rate::CAMEREA_VIEWRATE_STRIKEOUT_PITCHER_MYTEAM);

  if (isAIGame() || Utility::CheckRandomPer100(batterViewRate)) {
    PlayDirection(ByHand(gameInfo.swing.isSwing ? StrikeOut_L : Looking_StrikeOut_L, batsLeft));
    std::optional<ThrowAround> motion;
    if (playerMgr.IsEmptyRunner()) motion = Random::Int(0, 2) == 0 ? kToThirdBase : pastBatter;
    // After the third out the catcher keeps the ball and walks off.
    FinishCatch(catcher, gameInfo.isThreeOuts() ? std::nullopt : motion);
  } else if (gameInfo.isThreeOuts()) {
    PlayDirection(ByHand(StrikeOut_Change_L, throwsLeft));
  } else {
    PlayDirection(ByHand(StrikeOut_Pitcher_L, throwsLeft));
    FinishCatch(catcher, pastBatter);
  }

  if (pitcher && !gameInfo.isThreeOuts()) {
    int home = gameInfo.homeScore(), away = gameInfo.awayScore();
    auto emotion =
        Utility::GetInningEndEmotionType(home, away, gameInfo.inningScore(), pitcher->isHomeTeam, gameInfo.inning());
    auto [gesture, variant] = Utility::GetPSOMotionType(emotion, home, away, pitcher->isHomeTeam);
    if (gesture != 0) playerMgr.SetDefSituation(ePP_P, gesture, variant);
  }
  if (!isAIGame()) GameSetting::PlayVibrate();
}

void GameManager::PlayHomerunEffect() {
  constexpr int kLastInningByDaylight = 5;
  constexpr size_t kLongestNonPath = 5;
  auto stadium = stadiumMgr.stadiumData;
  if (GameSetting::gQuality == GameSetting::GrapicQuality::Low || !effectMgr || !stadium) return;
  if (!stadium->isDome && gameInfo.inning() > kLastInningByDaylight && stadium->HRFirePath.size() > kLongestNonPath) {
    effectMgr->PlayEffect(EffectType::HomeRun, stadium->HRFirePath);
  }
  if (stadium->HRFlashPath.size() > kLongestNonPath) effectMgr->PlayEffect(EffectType::Flash, stadium->HRFlashPath);
}

// Sounds have their own random numbers, so that what is heard never changes a seeded game.
void GameManager::PlayCheer() {
  if (gameSound.isPlayingCheer() || isAIGame() || !SoundDice::Chance(kCheerChance)) return;
  auto cheers = cheerCasting.GetSoundListBySituation();
  if (!cheers.empty()) gameSound.PlayCheer(cheers[SoundDice::Index(Count(cheers))]);
}

void GameManager::PlayBreakCheer() {
  if (!isAIGame() && SoundDice::Chance(kCheerChance)) gameSound.PlayCheer(CheerSoundType::Charge_06);
}

}  // namespace Match
