/*
 * Passes the messages of three protocol families to `DataGlobalProtocol`. CX messages go first to
 * the listening scene, and move on only if there is none or its `Take` returns false.
 */
#include "shell/global/GlobalProtocol.h"

#include "net/IProtocol.h"
#include "shell/global/DataGlobalProtocol.h"

namespace GlobalProtocol {

void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) { DataGlobalProtocol::Inst().OnRecvMessage(id, in); }
void OnRecvMessageAx(PROTOCOL_TYPE_AX id, PacketRead& in) { DataGlobalProtocol::Inst().OnRecvMessageAx(id, in); }
void OnRecvMessageCX(PROTOCOL_TYPE_CX id, PacketRead& in) {
  Ref<IProtocol> scene = IProtocol::listening;
  if (!scene || !scene->Take(id, in)) DataGlobalProtocol::Inst().OnRecvMessageCx(id, in);
}

}  // namespace GlobalProtocol
