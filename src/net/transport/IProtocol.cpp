#include "net/transport/IProtocol.h"

#include "net/global/GlobalProtocol.h"
#include "net/transport/NetworkManager.h"

void IProtocol::Destroy() { NetworkManager::Inst().CallBackRecv(&GlobalProtocol::OnRecvMessage); }

void IProtocol::Listen() { NetworkManager::Inst().CallBackRecv({this, &IProtocol::OnRecvMessage}); }
