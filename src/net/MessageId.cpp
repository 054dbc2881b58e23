#include "net/MessageId.h"

namespace {

auto AsMember(MessageId id, auto use) {
  if (id >= PROTOCOL_TYPE_CX::PROTOCOL_BEGIN) return use(PROTOCOL_TYPE_CX(id.value));
  if (id >= PROTOCOL_TYPE_AX::PROTOCOL_BEGIN) return use(PROTOCOL_TYPE_AX(id.value));
  if (id >= PROTOCOL_TYPE::PROTOCOL_BEGIN) return use(PROTOCOL_TYPE(id.value));
  return use(PROTOCOL_SYSTEM(id.value));
}

}  // namespace

std::string MessageId::name() const {
  return AsMember(*this, [](auto member) { return NameOf(member); });
}

bool MessageId::isKnown() const {
  return AsMember(*this, [](auto member) { return IsDefined(member); });
}
