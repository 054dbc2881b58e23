#include "net/GServer.h"

#include "net/NetworkManager.h"
#include "net/Packet.h"

namespace Net::GServer {

void OnDefault() {
  isLogin = false;
  loadDataCount = 0;
}

void OnLogin(bool value) {
  LOG("Login : {0} > {1}", isLogin, value);
  isLogin = value;
}

void OnLoadDataCount(int value) {
  LOG("LoadDataCount : {0} > {1}", loadDataCount, value);
  loadDataCount = static_cast<uint8_t>(value);
}

uint8_t OnAddLoadDataCount(int count) {
  OnLoadDataCount(loadDataCount + count);
  return loadDataCount;
}

void AwaitLoadEvents() { Packet::Lock(PROTOCOL_TYPE::E_LOAD_GAMEINFO); }

void KeepTicket(int tokenKey) {
  NetworkManager& net = NetworkManager::Inst();
  net.UpdateTicket(SERVER_TYPE::GSERVER, net.FindToken(SERVER_TYPE::GSERVER), tokenKey);
}

}  // namespace Net::GServer
