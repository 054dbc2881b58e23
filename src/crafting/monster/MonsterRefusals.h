#pragma once

#include "net/Refuse.h"

namespace Net::GProtocol {
/// The server's reasons to refuse a request about monster cards.
enum class MonsterRefusal : uint8_t { WrongCard = 1, CardMissing, EventIsOver, CardNotSpare };
}  // namespace Net::GProtocol

constexpr std::initializer_list<Net::Refusal> kMonsterRefusals{
    {Net::GProtocol::MonsterRefusal::WrongCard, StringId{823711}},
    {Net::GProtocol::MonsterRefusal::CardMissing, StringId{823712}},
    {Net::GProtocol::MonsterRefusal::EventIsOver, StringId{823710}},
    {Net::GProtocol::MonsterRefusal::CardNotSpare, StringId{940066}}};
