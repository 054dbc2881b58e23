#pragma once

#include "net/Refuse.h"

// What missions and achievements say about a claim.

/// Over the rewards.
constexpr StringId kMissionReward{952003};

constexpr std::initializer_list<Net::Refusal> kMissionRefusals{{/*received before*/ 1, StringId{952005}},
                                                               {/*not completed*/ 2, StringId{952006}}};
