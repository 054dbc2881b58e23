#pragma once

#include "cards/PlayerEnums.h"

class Animator;
class AnimatorController;

/// A star's own delivery or stance: a list of clips that replace the shared ones of the same purpose.
namespace SpecialMotion {

/// What the view of a user-created player shows.
GAME_ENUM(MOTIONTYPE, int, NONE, COMMONIDEL, ACTIONIDEL, MOTIONIDEL, PLAYMOTION, MAX)

/// The clips for a pitching hand; empty for a right-hander who throws overhand, as he keeps the shared clips.
std::string_view UsualDelivery(PlayerPitcherHand hand);

void ApplyToPitcher(const AnimatorController& motion, Animator& animator);
void ApplyToBatter(const AnimatorController& motion, Animator& animator, bool isLeftHand);

// These do the same in the view of a user-created player, whose controller has the right-handed names for both hands.
void ShowIdle(const AnimatorController& motion, Animator& animator, MOTIONTYPE type, bool isPitcher, bool isLeftHand);
void ShowPitching(const AnimatorController& motion, Animator& animator);
void ShowBatting(const AnimatorController& motion, Animator& animator, bool isLeftHand);

}  // namespace SpecialMotion
