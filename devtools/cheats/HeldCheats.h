/*
 * Declares settings as public fields with their defaults, which the inspector reaches through
 * `Describe`; an edit changes the field and goes no further.
 */
#pragma once

// Two pages of settings that have no effect: the match reads none of them.

#include "devtools/cheats/CheatManager.h"
#include "league/GameGlobal.h"

// The member names are also the texts that the inspector shows for this setting.
GAME_ENUM(DEFENSE_PLAY_TEST_TYPE, int, None, FAST_THROW_2B_TO_1B, SPIN_THROW_2B_TO_1B, SIDE_THROW_2B_TO_1B,
          SIDE_SLIDE_CATCH_2B, TURN_JUMP_THROW_SS_TO_1B, BACK_STEP_FLY_CATCH_2B, DIVING_TURN_THROW_SS_TO_1B,
          SLOW_THROW_1B_TO_P, CF_SLIDING_FLY_CATCH, LF_SLIDING_FLY_CATCH, SS_JUMP_CATCH, TOSS_DOUBLE_PLAY,
          SS_HAND_CATCH, TURNING_2B_DOUBLE_PLAY, SS_STEP_BASE_DOUBLE_PLAY)

class cheat_defenser : public cheatBase {
 public:
  void Describe(Fields& f) override;

  bool FumbleError = false, MufError = false, ThrowError = false, TunnelError = false, JuggleError = false;
  bool DefensePlayTest = false;
  DEFENSE_PLAY_TEST_TYPE DefenseTestType = DEFENSE_PLAY_TEST_TYPE::None;
  bool FenceCatchTry = false, FeneCatchcFail = false, FenceCatchGiveup = false;
};

class cheat_camera : public cheatBase {
 public:
  void Describe(Fields& f) override;

  bool active = false;
  int shakeCount = 2;
  float shakeIntensity = 20;
  // These start as copies of the game's values, so an edit here leaves `GameGlobal` as it is.
  float limitAngleX = GameGlobal::limitAngleX, moveCameraY = GameGlobal::moveCameraY;
  float fovSpeedMin = GameGlobal::fovSpeedMin, fovSpeedMax = GameGlobal::fovSpeedMax;
  // In both pairs, x holds the minimum and y the maximum.
  Vec2 fovAttack{GameGlobal::fovAttackMin, GameGlobal::fovAttackMax};
  Vec2 fovDefense{GameGlobal::fovDefenseMin, GameGlobal::fovDefenseMax};
};
