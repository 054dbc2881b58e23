#include "net/IProtocol.h"

#include "net/NetworkManager.h"

void IProtocol::Destroy() {
  listening = {};
  NetworkManager::Inst().CallBackRecv(betweenScenes);
}

void IProtocol::Listen() {
  listening = this;
  NetworkManager::Inst().CallBackRecv({this, &IProtocol::OnRecvMessage});
}
