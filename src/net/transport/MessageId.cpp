#include "net/transport/MessageId.h"

std::string MessageId::name() const {
  if (value >= ToInt(PROTOCOL_TYPE_CX::PROTOCOL_BEGIN)) return NameOf(PROTOCOL_TYPE_CX(value));
  if (value >= ToInt(PROTOCOL_TYPE_AX::PROTOCOL_BEGIN)) return NameOf(PROTOCOL_TYPE_AX(value));
  if (value >= ToInt(PROTOCOL_TYPE::PROTOCOL_BEGIN)) return NameOf(PROTOCOL_TYPE(value));
  return NameOf(PROTOCOL_SYSTEM(value));
}
