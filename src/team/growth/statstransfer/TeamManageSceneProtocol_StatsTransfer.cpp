#include "team/scene/TeamManageSceneProtocol.h"

// Partial: the tab sends nothing yet.
bool TeamManageSceneProtocol::OnRecvStatsTransfer(PROTOCOL_TYPE id, PacketRead& in) { return Dispatch(id, in, {}); }
