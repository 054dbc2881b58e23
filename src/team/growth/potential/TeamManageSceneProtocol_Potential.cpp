#include "team/scene/TeamManageSceneProtocol.h"

// Partial: the tab sends nothing yet.
bool TeamManageSceneProtocol::OnRecvPotential(PROTOCOL_TYPE id, PacketRead& in) { return Dispatch(id, in, {}); }
