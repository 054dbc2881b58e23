#pragma once

#include "modes/challenge/ChallengeTypes.h"
#include "ui/look/UIColor.h"

// Names and colours that several screens of the mode share.
namespace Challenge {

constexpr StringId kTitle{943001}, kMatchTitle{943019}, kEvent{943044};

inline StringId WayOfPlaying(ActionType type) {
  constexpr StringId kAction{943002}, kSimulation{943003};
  return type == ActionType::Action ? kAction : kSimulation;
}
inline StringId KindName(ActionType type) {
  constexpr StringId kActionChallenge{943010}, kSimulationChallenge{943011};
  return type == ActionType::Action ? kActionChallenge : kSimulationChallenge;
}
inline UIColor KindColor(ActionType type) { return UIColor(type == ActionType::Action ? "131B62" : "103C0B"); }

}  // namespace Challenge
