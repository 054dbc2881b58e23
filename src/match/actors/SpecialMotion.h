#pragma once

#include "cards/PlayerEnums.h"

class Animator;
class AnimatorController;

/// A star's own delivery or stance: a list of clips that replace the shared ones of the same purpose.
namespace SpecialMotion {

/// What a user-created player does when a menu shows him: stands about (in two variants), waits for his next pitch, or
/// throws or hits it.
GAME_ENUM(MOTIONTYPE, int, NONE, COMMONIDEL, ACTIONIDEL, MOTIONIDEL, PLAYMOTION, MAX)

/// The path of the clips for a pitching hand; empty for a right-hander who throws overhand, as he keeps the shared
/// clips.
std::string_view UsualDelivery(PlayerPitcherHand hand);

void ApplyToPitcher(const AnimatorController& motion, Animator& animator);
void ApplyToBatter(const AnimatorController& motion, Animator& animator, bool isLeftHand);

// These show a motion on the model of a user-created player in a menu. The model's clips are named for a right-hander;
// a left-hander's clips replace them under the same names.
void ShowIdle(const AnimatorController& motion, Animator& animator, MOTIONTYPE type, bool isPitcher, bool isLeftHand);
void ShowPitching(const AnimatorController& motion, Animator& animator);
void ShowBatting(const AnimatorController& motion, Animator& animator, bool isLeftHand);

}  // namespace SpecialMotion
