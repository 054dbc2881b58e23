#include "net/GlobalProtocol.h"

#include "net/IProtocol.h"

static void Take(MessageId id, PacketRead& in) {
  if (!Net::AnswerBase::TakeAnywhere(id, in)) Net::AnswerBase::TakeLate(id, in);
}

namespace GlobalProtocol {

void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) { Take(id, in); }
void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in) { Take(id, in); }
void OnRecvMessageCX(PROTOCOL_TYPE_CX id, PacketRead& in) {
  Ref<IProtocol> scene = IProtocol::listening;
  if (!scene || !scene->Take(id, in)) Take(id, in);
}

}  // namespace GlobalProtocol
