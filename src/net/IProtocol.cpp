#include "net/IProtocol.h"

#include "net/NetworkManager.h"

void IProtocol::Destroy() { NetworkManager::Inst().CallBackRecv(betweenScenes); }

void IProtocol::Listen() { NetworkManager::Inst().CallBackRecv({this, &IProtocol::OnRecvMessage}); }
