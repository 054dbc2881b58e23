#include "match/actors/SpecialMotion.h"

#include "engine/anim/Animator.h"
#include "engine/anim/AnimatorController.h"

namespace {

/// A star's own motion is a list of clips. One whose name contains `mark` takes the place of the shared clips in
/// `replaces`.
struct Purpose {
  std::string_view mark;
  std::vector<std::string_view> replaces;
};

bool Has(const MotionClip& clip, std::string_view mark) { return clip.name.find(mark) != std::string::npos; }

/// Replaces shared clips by those of `motion`: each clip serves the first purpose whose mark is in its name. Clips
/// whose name contains `unless` are left out.
void Replace(const AnimatorController& motion, Animator& animator, const std::vector<Purpose>& purposes,
             std::string_view unless = {}) {
  for (const MotionClip& clip : motion.clips) {
    auto* purpose = FindIf(purposes, [&](const Purpose& purpose) { return Has(clip, purpose.mark); });
    if (!purpose || (!unless.empty() && Has(clip, unless))) continue;
    for (std::string_view name : purpose->replaces) animator.OverrideClip(name, clip);
  }
}

/// Returns 1 or 2 if `motion` has only one of the clips "throw_1" and "throw_2", and 0 if it has both or neither.
int OnlyDelivery(const AnimatorController& motion) {
  int only = FindIf(motion.clips, [](const MotionClip& clip) { return Has(clip, "throw_1"); }) ? 1 : 0;
  for (const MotionClip& clip : motion.clips) {
    if (Has(clip, "throw_2")) only = only == 1 ? 0 : 2;
  }
  return only;
}

std::string_view OtherSide(bool isLeftHand) { return isLeftHand ? "_R_" : "_L_"; }

}  // namespace

void SpecialMotion::ShowPitching(const AnimatorController& motion, Animator& animator) {
  if (int only = OnlyDelivery(motion)) {
    Replace(motion, animator,
            {{only == 1 ? "throw_1" : "throw_2", {"P_throw_1", "P_throw_2"}},
             {only == 1 ? "wait_1" : "wait_2", {"P_wait_1", "P_wait_2"}}});
  } else {
    Replace(
        motion, animator,
        {{"throw_1", {"P_throw_1"}}, {"throw_2", {"P_throw_2"}}, {"wait_1", {"P_wait_1"}}, {"wait_2", {"P_wait_2"}}});
  }
  Replace(motion, animator, {{"throw_end", {"P_throw_end"}}});
}

std::string_view SpecialMotion::UsualDelivery(PlayerPitcherHand hand) {
  constexpr std::array<std::string_view, 6> kByHand{"",           "Common/P11000001", "Common/P11000002",
                                                    "Common/P_L", "Common/P11000004", "Common/P11000005"};
  return AtOrEmpty(kByHand, hand);
}

void SpecialMotion::ApplyToPitcher(const AnimatorController& motion, Animator& animator) {
  ShowPitching(motion, animator);
  Replace(motion, animator, {{"return", {"P_return"}}}, "throw_end");
}

void SpecialMotion::ApplyToBatter(const AnimatorController& motion, Animator& animator, bool isLeftHand) {
  Replace(motion, animator,
          {{"wait", {isLeftHand ? "B_L_wait" : "B_wait"}},
           {"ready", {isLeftHand ? "B_L_ready" : "B_ready"}},
           {"hit", {isLeftHand ? "B_L_hit" : "B_hit"}}},
          OtherSide(isLeftHand));
}

void SpecialMotion::ShowBatting(const AnimatorController& motion, Animator& animator, bool isLeftHand) {
  Replace(motion, animator,
          {{"wait", {"B_wait"}}, {"ready", {"B_ready"}}, {"hit", {"B_hit"}}, {"end", {"MYP_B_R_end"}}},
          OtherSide(isLeftHand));
}

void SpecialMotion::ShowIdle(const AnimatorController& motion, Animator& animator, MOTIONTYPE type, bool isPitcher,
                             bool isLeftHand) {
  auto suits = [&](const MotionClip& clip) {
    if (Has(clip, isLeftHand ? "_R" : "_L")) return false;
    if (type == MOTIONTYPE::MOTIONIDEL)
      return Has(clip, isPitcher ? "_P_" : "_B_") && Has(clip, isPitcher ? "P_wait" : "B_wait");
    return !Has(clip, "_P_") && !Has(clip, "_B_") &&
           Has(clip, type == MOTIONTYPE::COMMONIDEL ? "wait_001" : "wait_002");
  };
  for (const MotionClip& clip : motion.clips) {
    if (suits(clip)) animator.OverrideClip("MYP_wait_001_R", clip);
  }
}
