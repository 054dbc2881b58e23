#pragma once

#include "net/Refuse.h"

// The reasons and texts with which missions and achievements refuse to pay a reward.

namespace Net::GProtocol {
/// Why the server refuses the reward of a mission or the gift of a day.
enum class ClaimRefusal : uint8_t { ReceivedBefore = 1, NotCompleted };
}  // namespace Net::GProtocol

/// The title of the boxes that show rewards.
constexpr StringId kMissionReward{952003};

constexpr std::initializer_list<Net::Refusal> kMissionRefusals{
    {Net::GProtocol::ClaimRefusal::ReceivedBefore, StringId{952005}},
    {Net::GProtocol::ClaimRefusal::NotCompleted, StringId{952006}}};
