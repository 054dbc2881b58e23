#pragma once

#include "modes/challenge/ChallengeTypes.h"
#include "ui/look/UIColor.h"

// What several of the mode's screens say and show alike.
namespace Challenge {

constexpr StringId kTitle{943001}, kMatchTitle{943019}, kEvent{943044};

inline StringId WayOfPlaying(ActionType type) { return {type == ActionType::Action ? 943002 : 943003}; }
inline StringId KindName(ActionType type) { return {type == ActionType::Action ? 943010 : 943011}; }
inline UIColor KindColor(ActionType type) { return UIColor(type == ActionType::Action ? "131B62" : "103C0B"); }

}  // namespace Challenge
