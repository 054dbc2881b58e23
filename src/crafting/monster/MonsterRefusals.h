#pragma once

#include "net/Refuse.h"

/// The refusals of all answers about monster cards, which use the same numbers.
constexpr std::initializer_list<Net::Refusal> kMonsterRefusals{
    {/*wrong card or slot*/ 1, StringId{823711}},
    {/*something is missing, or already made*/ 2, StringId{823712}},
    {/*the event is over*/ 3, StringId{823710}},
    {/*locked or in a roster*/ 4, StringId{940066}}};
